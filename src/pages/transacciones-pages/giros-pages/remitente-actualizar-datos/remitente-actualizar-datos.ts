/*
 * Sends the sender's new contact data to the back end and then continues with the sender's next
 * step. The page works on the tercero inside the giro that it receives, so later pages see the
 * changes in the same object.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Traspaso } from 'src/services/giros/camino-remitente';
import { seguirConRemitente } from 'src/services/giros/paso-remitente';
import { RemitenteActualizarDatosProvider } from 'src/services/giros/remitente-actualizar-datos';
import { solicitudActualizacion } from 'src/services/giros/solicitud-giro';
import { TerceroRegistrado } from 'src/services/giros/transacciones-giros';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { funExtraerLinks } from 'src/services/textos-html';

/** Updates the sender's mobile number and e-mail address in the back end. */
@Component({
  selector: 'page-remitente-actualizar-datos',
  imports: [FORMULARIO],
  templateUrl: './remitente-actualizar-datos.html',
})
export class RemitenteActualizarDatosPage extends PaginaBase implements OnInit {
  static readonly necesita = ['objActualizarRemitente'];
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly remitenteActualizarDatosProvider = inject(RemitenteActualizarDatosProvider);

  @Input() objActualizarRemitente!: Traspaso;
  @Input() retira?: boolean;

  aceptaPoliticaTratamientoDatos = false;
  politica: string[] = [];

  /**
   * The opening response must already be in the giro, because the assertion would hide a missing
   * one until tercero is read.
   */
  get tercero(): TerceroRegistrado {
    return this.giro.cargaPantallaGirosResponse!.tercero;
  }

  ngOnInit(): void {
    void this.intentar(async () => {
      const { politica } = await this.mensajes.textosGiros({ politica: 27 });
      this.politica = funExtraerLinks(politica.mensaje);
    });
  }

  funContinuar(): void {
    const { objActualizarRemitente: actualizar, giro, tercero, retira } = this;
    void this.paso(async () => {
      await this.remitenteActualizarDatosProvider.funActualizarTercero(
        solicitudActualizacion(giro, tercero),
      );
      // These lines run only after the back end has accepted the update. If the request fails, the
      // old values stay in place. A missing new value is stored as an empty string.
      tercero.email = tercero.emailNuevo ?? '';
      tercero.celular = tercero.celularNuevo ?? '';
      // The configuration from the opening decides whether the PEP questions still have to follow.
      const debePeps = actualizar.objDatosConfiguracion.listarPeps;
      await seguirConRemitente(this, actualizar, { debePeps, retira });
    });
  }

  funGoBack(): void {
    void this.navCtrl.setRoot('InicioPage');
  }

  private get giro() {
    return this.objActualizarRemitente.objTransaccion.objgiroDto;
  }
}
