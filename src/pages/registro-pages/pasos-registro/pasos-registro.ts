import { Component, inject } from '@angular/core';
import { NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { constantesProviders } from 'src/nucleo/constantes';
import { haySesion } from 'src/nucleo/sesion';
import { Ingreso } from 'src/services/login/ingreso';
import { PaginaBase } from 'src/services/pagina-base';

/** Explains the sign-up and starts it. Menus of the back end and typed addresses open this page. */
@Component({
  selector: 'page-pasos-registro',
  imports: [FORMULARIO, IonButton, IonContent],
  templateUrl: './pasos-registro.html',
})
export class PasosRegistroPage extends PaginaBase {
  private readonly ingreso = inject(Ingreso);

  varNumero = '';

  funAbrirCodigoActivacion(formulario: NgForm): void {
    if (formulario.valid) void this.paso(() => this.abrirCodigo());
  }

  /** A logged-in customer stays logged in until the new number has been confirmed with its code. */
  private async abrirCodigo(): Promise<void> {
    const numero = this.varNumero;
    const conSesion = haySesion();
    if (!conSesion) await this.ingreso.empezarRegistro(numero);
    void this.navCtrl.push('ConfirmarCodigoActivacionPage', {
      objetoActivacion: {
        tipoRegistro: constantesProviders.BILLETERA,
        destino: 'RegistroUsuarioPage',
        numero: conSesion ? numero : undefined,
      },
    });
  }
}
