import { Component, inject, Input, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { EntradaEnmascaradaComponent } from '../../../components/entrada-enmascarada/entrada-enmascarada';
import { LogoRegistroComponent } from '../../../components/logos/logos';
import { CODIGO_CADUCADO, CODIGO_INCORRECTO } from '../../../components/paso-codigo/paso-codigo';
import { Codigos } from '../../../services/codigos';
import { MensajesParametrizables } from '../../../services/mensajes-parametrizables';
import { PaginaBase } from '../../../services/pagina-base';
import { Dispositivo } from '../../../services/registros';

const TIPO_REGISTRO = 'RCO';

/** Second step of the PIN recovery: a code that the back end has sent already. */
@Component({
  selector: 'page-temporal-contrasena',
  imports: [EntradaEnmascaradaComponent, IonButton, IonContent, LogoRegistroComponent],
  templateUrl: './temporal-contrasena.html',
})
export class TemporalContrasenaPage extends PaginaBase implements OnInit {
  static readonly necesita = ['infoBilletera'];
  private readonly codigos = inject(Codigos);
  private readonly mensajes = inject(MensajesParametrizables);

  @Input() infoBilletera!: Dispositivo;

  label = '';
  claveHiden = '';

  async ngOnInit(): Promise<void> {
    const { label } = await this.mensajes.textosOpcionales({ label: 121 });
    this.label = label.mensaje;
  }

  funNuevoCodigoValidacion(): void {
    void this.unaVez(async () => {
      try {
        await this.codigos.enviar(TIPO_REGISTRO, undefined, this.infoBilletera);
        this.avisarYLimpiar(
          'Generación de Código Exitosa',
          'Se enviará un nuevo código al número ingresado.',
        );
      } catch (fallo) {
        this.mostrarFallo(fallo);
      }
    });
  }

  funConfirmarCodigoVerificacion(): void {
    if (this.claveHiden.length === 4) void this.unaVez(() => this.comprobar());
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  private async comprobar(): Promise<void> {
    const { infoBilletera, claveHiden } = this;
    try {
      const resultado = await this.codigos.comprobar(TIPO_REGISTRO, claveHiden, infoBilletera);
      if (resultado === 'agotado') {
        this.avisarYLimpiar('¡Código de verificación ha caducado!', CODIGO_CADUCADO);
        return;
      }
      void this.navCtrl.push('NuevaRecuperarContrasenaPage', {
        numBilletera: infoBilletera.numero,
      });
    } catch (fallo) {
      this.claveHiden = '';
      this.mostrarFallo(fallo, {
        titulo: '¡Código Incorrecto!',
        texto: CODIGO_INCORRECTO,
      });
    }
  }

  private avisarYLimpiar(titulo: string, mensaje: string): void {
    void this.alertaProvider.informacion({ titulo, mensaje }).then(() => (this.claveHiden = ''));
  }
}
