/*
 * Logs in with the PIN in two requests and then picks the next page by whether the device is
 * registered. The first request checks the PIN, and only after a success does the second one fetch
 * the token, with the same data. A registered device goes to the home page. For another device the
 * token is stored together with an activation, and the customer continues on the page for the
 * activation code.
 */
import { Component, inject, Input, ViewChild } from '@angular/core';
import { PantallaClaveComponent } from 'src/components/pantalla-clave/pantalla-clave';
import { conexiones } from 'src/nucleo/conexiones';
import { constantesProviders } from 'src/nucleo/constantes';
import { write } from 'src/nucleo/contex';
import { Activacion, guardarFicha } from 'src/nucleo/sesion';
import { GeorreferenciacionProvider } from 'src/services/georreferenciacion';
import { AdmonContrasenaProvider } from 'src/services/login/admon-contrasena';
import { Ingreso } from 'src/services/login/ingreso';
import { LoginProvider } from 'src/services/login/login';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { dispositivoActual } from 'src/services/registros';

/** Logs in a customer who has a wallet, with the PIN. */
@Component({
  selector: 'page-ingresar-contrasena',
  imports: [PantallaClaveComponent],
  templateUrl: './ingresar-contrasena.html',
})
export class IngresarContrasenaPage extends PaginaBase {
  static readonly necesita = ['ingresarNumero'];
  private readonly admonContrasenaProvider = inject(AdmonContrasenaProvider);
  private readonly georreferenciacionProvider = inject(GeorreferenciacionProvider);
  private readonly ingreso = inject(Ingreso);
  private readonly loginProvider = inject(LoginProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  /**
   * Read once, when the page is created, so the log-in and the PIN recovery describe the same
   * device.
   */
  private readonly dispositivo = dispositivoActual();

  @ViewChild(PantallaClaveComponent) private pantalla!: PantallaClaveComponent;

  /** `destino` is the page to open after a new device has been confirmed. */
  @Input() ingresarNumero!: { destino: string };

  funLogin(pin: string): void {
    void this.paso(() => this.entrar(pin));
  }

  funAbrirRecuperarContrasena(): void {
    void this.unaVez(() => this.ingreso.abrirRecuperacion(this, this.dispositivo));
  }

  funGoBack(): void {
    void this.navCtrl.setRoot('IngresarNumeroPage');
  }

  private async entrar(pin: string): Promise<void> {
    // Built once for both requests, so that they carry the same PIN, device and location. The
    // log-in waits here until the location call has finished. Its fields are spread last and would
    // replace an earlier field of the same name.
    const solicitud = {
      ...this.dispositivo,
      clave: this.admonContrasenaProvider.getContrasena(pin),
      versionFrontEnd: conexiones.APP.VERSION,
      ...(await this.georreferenciacionProvider.obtenerGeorreferenciacion()),
    };
    const respuesta = await this.loginProvider.funLogin(solicitud);
    // A rejected PIN is a normal answer, not an exception. The customer stays on this page, and no
    // token is requested.
    if (!respuesta.loginExitoso) {
      this.pantalla.rechazar();
      this.ingreso.avisarBloqueo(this, respuesta);
      return;
    }
    const { jwt, clienteTimeOut } = await this.loginProvider.funAutenticarUsuario(solicitud);
    // Without this value the session keeps the default time.
    if (clienteTimeOut) write('timeOut', 1000 * clienteTimeOut);
    // This flag comes from the first answer, while the token comes from the second, so both
    // answers are needed from here on.
    if (respuesta.dispositivoRegistrado) {
      guardarFicha(jwt);
      await this.ingreso.abrirDestino(this, 'InicioPage');
      return;
    }
    const { destino } = this.ingresarNumero;
    // The same object is stored with the token and handed to the code page, so the two can't
    // disagree about the type or the destination.
    const activacion = { tipoRegistro: constantesProviders.DISPOSITIVO, destino };
    guardarFicha(jwt, activacion);
    void this.confirmarDispositivo(activacion);
  }

  /** The notice only announces the next page, so the log-in continues without it if its text is missing. */
  private async confirmarDispositivo(objetoActivacion: Activacion): Promise<void> {
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: 120 });
    // When there is a text, the code page opens only after the promise of this notice has
    // resolved.
    if (aviso.mensaje) await this.alertaProvider.informacion({ mensaje: aviso.mensaje });
    void this.navCtrl.push('ConfirmarCodigoActivacionPage', { objetoActivacion });
  }
}
