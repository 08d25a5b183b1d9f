import { Component, inject } from '@angular/core';
import { FormsModule, NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { constantesProviders } from '../../../app/constantes';
import { haySesion } from '../../../app/sesion';
import { CampoTextoComponent } from '../../../components/campo-texto/campo-texto';
import { Ingreso } from '../../../services/login/ingreso';
import { PaginaBase } from '../../../services/pagina-base';

/** Explains the sign-up and starts it; menus and addresses lead here. */
@Component({
  selector: 'page-pasos-registro',
  imports: [CampoTextoComponent, FormsModule, IonButton, IonContent],
  templateUrl: './pasos-registro.html',
})
export class PasosRegistroPage extends PaginaBase {
  private readonly ingreso = inject(Ingreso);

  varNumero = '';

  funAbrirCodigoActivacion(formulario: NgForm): void {
    if (formulario.valid) void this.paso(() => this.abrirCodigo());
  }

  /** Who is logged in stays so until the new number has answered with its code. */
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
