/*
 * Checks the PIN against the wallet's current number, logs in with that same number, and then
 * requests the move to the new one. The requests run strictly one after another, and a rejected
 * PIN stops the chain before a token is requested. The move has its own failure handling, separate
 * from the check and the log-in.
 */
import { Component, inject, Input, ViewChild } from '@angular/core';
import { PantallaClaveComponent } from 'src/components/pantalla-clave/pantalla-clave';
import { conexiones } from 'src/nucleo/conexiones';
import { guardarFicha } from 'src/nucleo/sesion';
import { nombresPlataforma } from 'src/plataforma/telefono';
import { GeorreferenciacionProvider } from 'src/services/georreferenciacion';
import { AdmonContrasenaProvider } from 'src/services/login/admon-contrasena';
import { Ingreso } from 'src/services/login/ingreso';
import { LoginProvider } from 'src/services/login/login';
import { PaginaBase } from 'src/services/pagina-base';

interface CambioBilletera {
  /** The mobile number that the wallet belongs to now. */
  numeroAnterior: string;
  /**
   * Used only in the last request. The PIN check, the log-in and the recovery still work with
   * `numeroAnterior`.
   */
  numeroNuevo: string;
  identificadorFisico: string;
  plataforma: string;
}

/** Moves a wallet to a new mobile number, after the customer has entered the wallet's PIN. */
@Component({
  selector: 'page-confirmar-contrasena',
  imports: [PantallaClaveComponent],
  templateUrl: './confirmar-contrasena.html',
})
export class ConfirmarContrasenaPage extends PaginaBase {
  static readonly necesita = ['objConfirmarContrasena'];
  private readonly admonContrasenaProvider = inject(AdmonContrasenaProvider);
  private readonly georreferenciacionProvider = inject(GeorreferenciacionProvider);
  private readonly ingreso = inject(Ingreso);
  private readonly loginProvider = inject(LoginProvider);

  /**
   * Angular sets this once the view exists, so it can't be used in the constructor. Here only
   * `confirmar` reads it, after a PIN has been entered.
   */
  @ViewChild(PantallaClaveComponent) private pantalla!: PantallaClaveComponent;

  @Input('objConfirmarContrasena') ingresarNumero!: CambioBilletera;

  funValidarLogin(pin: string): void {
    void this.paso(() => this.confirmar(this.admonContrasenaProvider.getContrasena(pin)));
  }

  funAbrirRecuperarContrasena(): void {
    const { numeroAnterior: numero, identificadorFisico } = this.ingresarNumero;
    const infoBilletera = { numero, identificadorFisico, plataforma: nombresPlataforma() };
    void this.unaVez(() => this.ingreso.abrirRecuperacion(this, infoBilletera));
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  private async confirmar(clave: string): Promise<void> {
    const { numeroAnterior: numero, identificadorFisico, plataforma } = this.ingresarNumero;
    const respuesta = await this.loginProvider.funValidarLogin({ numero, clave });
    // A rejected PIN comes back as a normal answer and not as an exception, so it must be tested
    // here. Without the return, the code below would go on to request a token.
    if (!respuesta.loginExitoso) {
      this.pantalla.rechazar();
      this.ingreso.avisarBloqueo(this, respuesta);
      return;
    }
    const { jwt } = await this.loginProvider.funAutenticarUsuario({
      numero,
      clave,
      plataforma,
      identificadorFisico,
      versionFrontEnd: conexiones.APP.VERSION,
      ...(await this.georreferenciacionProvider.obtenerGeorreferenciacion()),
    });
    guardarFicha(jwt);
    await this.cambiarBilletera();
  }

  private async cambiarBilletera(): Promise<void> {
    const { numeroNuevo, identificadorFisico } = this.ingresarNumero;
    // A request that fails may still have been carried out, so this failure isn't treated like a
    // rejected PIN.
    try {
      await this.loginProvider.funCambiarBilletera({ numeroNuevo, identificadorFisico });
      void this.navCtrl.setRoot('TabsPage');
    } catch (fallo) {
      // The token is already stored at this point. `IngresarNumeroPage` forgets the session when
      // it is created, unless it finds a payment to show, so the customer begins again from the
      // number.
      this.ingreso.contarFallo(this, fallo, 'tu cuenta pasó al número nuevo', {
        alAvisar: () => this.navCtrl.setRoot('IngresarNumeroPage'),
      });
    }
  }
}
