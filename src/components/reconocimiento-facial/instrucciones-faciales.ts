/*
 * Loads the parameters of the face check when the page opens, and starts the check when the
 * customer asks for it. The start goes through a fixed order: parameters, block, camera permission
 * on a phone, and then the page that takes the photo. The loaded parameters are kept in a field
 * for later starts, while the timeouts and the counts of failed photos go through `contex`.
 */
import { Component, EventEmitter, inject, Input, OnInit, Output } from '@angular/core';
import { LogopagesComponent } from 'src/components/logos/logos';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { contex, write } from 'src/nucleo/contex';
import { hayPuente } from 'src/plataforma/telefono';
import { CommonVxclientProvider, ParametrosBiometria } from 'src/services/common-vxclient';
import { PaginaBase } from 'src/services/pagina-base';
import { PermisosProvider } from 'src/services/permisos';
import { CaminoFacial, Encargo } from 'src/services/reconocimiento-facial/caminos';
import { DatosEnrolamiento, empezar } from 'src/services/reconocimiento-facial/persistir';

/**
 * The start page of a face check.
 *
 *   <kx-instrucciones-faciales [camino]="camino" [dataEnrolamientoUsuario]="objDatos" (cancelar)="…" />
 */
@Component({
  selector: 'kx-instrucciones-faciales',
  imports: [LogopagesComponent, PaginaComponent],
  templateUrl: './instrucciones-faciales.html',
  host: { class: 'con-pie' },
})
export class InstruccionesFacialesComponent extends PaginaBase implements OnInit {
  private readonly commonVxClient = inject(CommonVxclientProvider);
  private readonly permisosProvider = inject(PermisosProvider);

  @Input({ required: true }) camino!: CaminoFacial;
  @Input({ required: true }) dataEnrolamientoUsuario!: DatosEnrolamiento;
  @Input() encargo?: Encargo;
  @Output() readonly cancelar = new EventEmitter<void>();

  /**
   * The pages for the photos share this object. They set `bloqueoAccesoAmazon` in it when too many photos
   * fail.
   */
  private parametrosIniciales?: ParametrosBiometria;

  /**
   * Loading at once shows a block before the customer presses anything.
   */
  ngOnInit(): void {
    void this.intentar(() => this.pedirParametros(), { aviso: this.camino.aviso });
  }

  funEmpezar(): void {
    void this.paso(
      async () => {
        // The field is still empty if the first request failed or hasn't been answered yet. The
        // parameters are then requested here.
        const parametros = this.parametrosIniciales ?? (await this.pedirParametros());
        if (parametros.bloqueoAccesoAmazon) return this.avisarBloqueo();
        if (hayPuente()) {
          // Asked before the next page opens, so after a refusal the customer stays here and reads
          // the reason.
          const { concedido, mensaje } = await this.permisosProvider.validarCamara();
          if (!concedido) return void this.alertaProvider.informacion({ mensaje });
        }
        const { captura } = this.camino;
        const { dataEnrolamientoUsuario, encargo } = this;
        // `persistir` is built anew at each start, with the counts of failed photos that the
        // checking page has written to `contex`.
        await this.navCtrl.push(hayPuente() ? captura.telefono : captura.navegador, {
          persistir: empezar(parametros, dataEnrolamientoUsuario, contex.fotosFallidas),
          dataEnrolamientoUsuario,
          encargo,
        });
      },
      { aviso: this.camino.aviso },
    );
  }

  private async pedirParametros(): Promise<ParametrosBiometria> {
    const parametros = await this.commonVxClient.funObtenerParametrosBiometriaFacial();
    const { accessKeyId, secretAccessKey, regionAmazon, bloqueoAccesoAmazon } = parametros;
    // Without these keys every photo would fail, and after a few failed photos the customer would be blocked.
    if (!bloqueoAccesoAmazon && !(accessKeyId && secretAccessKey && regionAmazon)) {
      // A blocked customer doesn't get this far, because no photo will be taken and the keys
      // aren't needed.
      throw new Error('The answer lacks the access to the face service');
    }
    // Stored only after the check above, so an incomplete answer isn't kept and the next start
    // asks again.
    this.parametrosIniciales = parametros;
    write('timeoutAmazon', parametros.timeout);
    write('connectTimeoutAmazon', parametros.connectTimeout);
    if (parametros.bloqueoAccesoAmazon) this.avisarBloqueo();
    return parametros;
  }

  private avisarBloqueo(): void {
    void this.alertaProvider.alerta({
      mensaje: 'Has sido bloqueado unos minutos por intentos fallidos al tomar la foto.',
      alIrse: () => void this.navCtrl.setRoot('InicioPage'),
    });
  }
}
