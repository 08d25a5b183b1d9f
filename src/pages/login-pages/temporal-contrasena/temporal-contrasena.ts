import { Component, Input, OnInit, ViewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { LogoRegistroComponent } from 'src/components/logos/logos';
import { OpcionesCodigo, PasoCodigoComponent } from 'src/components/paso-codigo/paso-codigo';
import { PaginaBase } from 'src/services/pagina-base';
import { Dispositivo } from 'src/services/registros';

/** Second step of the PIN recovery: a code that the back end has sent already. */
@Component({
  selector: 'page-temporal-contrasena',
  imports: [IonButton, IonContent, LogoRegistroComponent, PasoCodigoComponent],
  templateUrl: './temporal-contrasena.html',
})
export class TemporalContrasenaPage extends PaginaBase implements OnInit {
  static readonly necesita = ['infoBilletera'];
  @ViewChild(PasoCodigoComponent) private pasoCodigo!: PasoCodigoComponent;

  @Input() infoBilletera!: Dispositivo;

  codigo!: OpcionesCodigo;

  ngOnInit(): void {
    this.codigo = {
      tipoRegistro: 'RCO',
      dispositivo: this.infoBilletera,
      texto: 121,
      enUnCampo: true,
      enviado: {
        titulo: 'Generación de Código Exitosa',
        mensaje: 'Se enviará un nuevo código al número ingresado.',
      },
    };
  }

  funConfirmarCodigoVerificacion(): void {
    if (this.pasoCodigo.valor.length < 4) return;
    void this.unaVez(async () => {
      if (!(await this.pasoCodigo.comprobar())) return;
      void this.navCtrl.push('NuevaRecuperarContrasenaPage', {
        numBilletera: this.infoBilletera.numero,
      });
    });
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }
}
