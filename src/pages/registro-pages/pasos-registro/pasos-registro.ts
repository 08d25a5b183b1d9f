import { Component, inject } from '@angular/core';
import { NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { constantesProviders } from 'src/nucleo/constantes';
import { write } from 'src/nucleo/contex';
import { haySesion } from 'src/nucleo/sesion';
import { Ingreso } from 'src/services/login/ingreso';
import { PaginaBase } from 'src/services/pagina-base';
import { dispositivoActual } from 'src/services/registros';

/** Explains the sign-up and starts it; menus and addresses lead here. */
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

  private async abrirCodigo(): Promise<void> {
    if (!haySesion()) await this.prepararRegistro();
    void this.navCtrl.push('ConfirmarCodigoActivacionPage', {
      objetoActivacion: {
        tipoRegistro: constantesProviders.BILLETERA,
        destino: 'RegistroUsuarioPage',
      },
    });
  }

  /** The code goes to the typed number; who is logged in keeps the session. */
  private async prepararRegistro(): Promise<void> {
    sessionStorage.setItem('numero', this.varNumero);
    write('numero', this.varNumero);
    await this.ingreso.pedirFichaTemporal(dispositivoActual());
  }
}
