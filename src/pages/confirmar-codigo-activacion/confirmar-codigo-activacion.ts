/*
 * Sends the customer on to `destino` once the one-time code has been accepted. `comprobar` checks
 * the code, starts the registration if a number was handed over, deletes the pending activation
 * and then opens the page. A failure in the first two steps stops it before the deletion, so the
 * stored activation stays. The check and the request for a new code both go through `unaVez`.
 */
import { Component, inject, OnInit } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { CaptchaComponent } from 'src/components/captcha/captcha';
import { EntradaEnmascaradaComponent } from 'src/components/entrada-enmascarada/entrada-enmascarada';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex } from 'src/nucleo/contex';
import { Activacion, olvidarActivacion } from 'src/nucleo/sesion';
import { PaginaConCodigo } from 'src/services/codigos/pagina-con-codigo';
import { Ingreso } from 'src/services/login/ingreso';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { Dispositivo, dispositivoActual } from 'src/services/registros';

/** Confirms a new device or a new mobile number with a one-time code, and then opens `destino`. */
@Component({
  selector: 'page-confirmar-codigo-activacion',
  imports: [CaptchaComponent, EntradaEnmascaradaComponent, FormsModule, IngresoComponent],
  templateUrl: './confirmar-codigo-activacion.html',
})
export class ConfirmarCodigoActivacionPage extends PaginaConCodigo<Activacion> implements OnInit {
  static readonly necesita = ['objetoActivacion'];
  private readonly ingreso = inject(Ingreso);
  private readonly mensajes = inject(MensajesParametrizables);

  label = '';
  psdEnviar = '';

  ngOnInit(): void {
    void this.consultarLabel();
  }

  funGenerarNuevoCodigoActivacion(): void {
    void this.unaVez(async () => {
      // Emptied even if `pedirOtro` then refuses, so the code has to be typed again in either
      // case.
      this.psdEnviar = '';
      if (!this.puerta.pedirOtro() || !(await this.enviar())) return;
      void this.alertaProvider.informacion({
        titulo: 'Generación de código exitosa',
        mensaje: 'Se enviará un nuevo código al número y/o correo ingresados.',
      });
    });
  }

  funAbrirPaginaDestino(): void {
    void this.unaVez(() => this.comprobar());
  }

  async funGoBack(): Promise<void> {
    // Going back gives up the activation. If it stayed in sessionStorage, `activacionPendiente`
    // would still return it.
    olvidarActivacion();
    await this.navCtrl.pop();
    // A flag left at 'true' would make the next visit show the wallet's label even when a device
    // is confirmed.
    sessionStorage.setItem('labelRegistar', 'false');
  }

  protected override dispositivo(): Dispositivo {
    const actual = dispositivoActual();
    // The number to confirm takes the place of the current one: with `numero` '3001234567' the
    // code concerns that number, while the other data still describe this device. Without `numero`
    // the current number stays.
    return { ...actual, numero: this.objetoActivacion.numero ?? actual.numero };
  }

  /** The back end also sends the code to the e-mail address entered during the sign-up. */
  protected override correo(): string | undefined {
    return contex.email;
  }

  private async consultarLabel(): Promise<void> {
    const { dispositivo, billetera } = await this.mensajes.textosOpcionales({
      dispositivo: 121,
      billetera: 141,
    });
    // Either sign is enough: the flag 'true' selects the wallet's text even if `tipoRegistro`
    // names something else.
    const esBilletera =
      sessionStorage.getItem('labelRegistar') === 'true' ||
      this.objetoActivacion.tipoRegistro === constantesProviders.BILLETERA;
    this.label = (esBilletera ? billetera : dispositivo).mensaje;
  }

  private async comprobar(): Promise<void> {
    const { tipoRegistro, destino, numero } = this.objetoActivacion;
    try {
      const dispositivo = this.dispositivo();
      // Uses the device with the number to confirm, as built above. 'agotado' is the only result
      // that stops here; an error thrown by the check goes to the `catch`.
      if ((await this.codigos.comprobar(tipoRegistro, this.psdEnviar, dispositivo)) === 'agotado') {
        void this.reemplazarCodigo();
        return;
      }
      // Comes after the check, so that no registration starts for an unconfirmed number. If it
      // fails, the customer stays on this page, just as after a failed check.
      if (numero) await this.ingreso.empezarRegistro(numero);
    } catch (fallo) {
      this.mostrarFallo(fallo, { alAvisar: () => (this.psdEnviar = '') });
      return;
    }
    // Deleted only now, because the steps before it may fail, and the activation must then still
    // be there for another attempt.
    olvidarActivacion();
    // Only the sign-up needs the device. The home page has no such parameter.
    const parametros =
      destino === 'InicioPage' ? undefined : { informacionDispositivo: dispositivoActual() };
    await this.ingreso.abrirDestino(this, destino, parametros);
  }

  private async reemplazarCodigo(): Promise<void> {
    await this.alertaProvider.error({
      mensaje:
        'Consumiste los 3 intentos de ingreso de código, se enviará un nuevo código de verificación para continuar con el proceso.',
    });
    // Cleared before the next code is sent, so that the used-up one doesn't stay in the field.
    this.psdEnviar = '';
    void this.enviar();
  }
}
