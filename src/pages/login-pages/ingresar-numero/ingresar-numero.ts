import { Component, inject, OnInit } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { InfoDevComponent } from 'src/components/info-dev/info-dev';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { conexiones } from 'src/nucleo/conexiones';
import { contex, write } from 'src/nucleo/contex';
import { estaPagando, volverDePagar } from 'src/nucleo/pagos';
import { olvidarSesion } from 'src/nucleo/sesion';
import { identificadorDispositivo } from 'src/plataforma/dispositivo';
import { hayPuente } from 'src/plataforma/telefono';
import { Ingreso } from 'src/services/login/ingreso';
import { LoginProvider } from 'src/services/login/login';
import { PaginaBase } from 'src/services/pagina-base';
import { resumenDelPago } from 'src/services/pasarelas/pasarelas';
import { dispositivoActual } from 'src/services/registros';

const ESPERA_CARGA = 5000;

/** The first page of the app. It asks for the mobile number and continues with the log-in or the sign-up. */
@Component({
  selector: 'page-ingresar-numero',
  imports: [EnlacePoliticaComponent, FORMULARIO, InfoDevComponent, IngresoComponent, IonSpinner],
  templateUrl: './ingresar-numero.html',
})
export class IngresarNumeroPage extends PaginaBase implements OnInit {
  private readonly ingreso = inject(Ingreso);
  private readonly loginProvider = inject(LoginProvider);

  readonly varVersion = conexiones.APP.RELEASE;
  numero = '';
  /** Shows a loading screen instead of the form. */
  isPasarelaPago = false;
  /** Counts the taps on the instructions. The tenth tap opens the panel for support staff. */
  contador = 0;
  isFocused = false;

  /**
   * Shows the loading screen after the return from some payment gateways, and each time the app starts on a
   * phone.
   */
  override puedeEntrar(): boolean {
    const recarga = sessionStorage.getItem('reloadPage');
    this.isPasarelaPago =
      (recarga === 'true' && estaPagando()) || (recarga === null && hayPuente());
    if (this.isPasarelaPago) setTimeout(() => (this.isPasarelaPago = false), ESPERA_CARGA);
    if (this.isPasarelaPago || recarga === null) sessionStorage.setItem('reloadPage', 'false');
    return true;
  }

  ngOnInit(): void {
    // Without a number, no session has been restored, so no payment may be shown.
    const pago = contex.numero ? volverDePagar() : undefined;
    if (pago) void this.navCtrl.setRoot(resumenDelPago(pago), { pago });
    else olvidarSesion();
    this.numero = sessionStorage.getItem('numero') ?? '';
  }

  /** On a phone, the version number is hidden while the keyboard is open, because there is no room for it. */
  funFocus(conFoco: boolean): void {
    this.isFocused = conFoco && hayPuente();
  }

  funValidarBilletera(): void {
    void this.paso(() => this.buscarBilletera());
  }

  private async buscarBilletera(): Promise<void> {
    olvidarSesion();
    sessionStorage.setItem('numero', this.numero);
    write('numero', this.numero);
    const { existeBilletera } = await this.loginProvider.funValidarBilletera({
      numero: this.numero,
      identificadorFisico: await identificadorDispositivo(),
      esNativo: hayPuente(),
    });
    if (existeBilletera) {
      void this.navCtrl.push('IngresarContrasenaPage', {
        ingresarNumero: { destino: 'InicioPage' },
      });
      return;
    }
    await this.ingreso.pedirFichaTemporal(dispositivoActual());
    void this.navCtrl.push('IngresarCorreoPage', { numeroCel: this.numero });
  }
}
