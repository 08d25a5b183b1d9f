/*
 * Collects the current PIN and the new one twice, and asks the back end for the change once the
 * entries pass the local checks. `enviarDatos` shows the first error that `revisar` finds, or else
 * runs `cambiarClave`. An accepted change ends with a notice, a refused one ends the session, and
 * a thrown failure is handed to `Ingreso`. The three PINs live only in the fields of the page and
 * are emptied when it is left.
 */
import { Component, inject } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { contex } from 'src/nucleo/contex';
import { AdmonContrasenaProvider } from 'src/services/login/admon-contrasena';
import { Ingreso } from 'src/services/login/ingreso';
import { revisarClaveNueva } from 'src/services/login/reglas-clave';
import { PaginaBase } from 'src/services/pagina-base';
import { CambioClaveProvider } from 'src/services/perfil/cambio-clave';

/**
 * The message about the length in `revisar` spells out this number, so both must change together.
 */
const LARGO = 4;
/**
 * The keys are the results of `revisarClaveNueva`, which `revisar` uses to look up the text.
 */
const REPAROS = {
  distintas: 'Por favor verifica que ambas contraseñas sean iguales',
  'en-el-numero': 'La clave no puede hacer parte del número de celular',
  debil:
    'Lo sentimos, la clave no puede contener dígitos consecutivos, ni repetidos de forma secuencial.',
};

/** The form to change the wallet's PIN. */
@Component({
  selector: 'page-cambio-clave',
  imports: [FORMULARIO],
  templateUrl: './cambio-clave.html',
})
export class CambioClavePage extends PaginaBase {
  private readonly admonContrasenaProvider = inject(AdmonContrasenaProvider);
  private readonly cambioClaveProvider = inject(CambioClaveProvider);
  private readonly ingreso = inject(Ingreso);

  readonly noCoincide = 'La contraseña nueva ingresada no coincide';
  claveActual = '';
  nuevaClave = '';
  confirmacionClave = '';

  get completas(): boolean {
    return this.claves.every((clave) => clave.length === LARGO);
  }

  /**
   * Stays false until both entries have their full length, so a half-typed confirmation isn't
   * reported: "1234" and "123" give false, "1234" and "1235" give true.
   */
  get distintas(): boolean {
    const { nuevaClave, confirmacionClave } = this;
    return (
      confirmacionClave.length === LARGO &&
      nuevaClave.length === LARGO &&
      nuevaClave !== confirmacionClave
    );
  }

  private get claves(): string[] {
    return [this.claveActual, this.nuevaClave, this.confirmacionClave];
  }

  enviarDatos(): void {
    const reparo = this.revisar();
    if (reparo) void this.alertaProvider.error({ titulo: 'Atención', mensaje: reparo });
    else void this.unaVez(() => this.cambiarClave());
  }

  funGoBack(): void {
    void this.navCtrl.popToRoot();
  }

  /**
   * Ionic can keep a page alive after the customer leaves it, so the PINs are emptied here and
   * don't wait for its destruction.
   */
  ionViewDidLeave(): void {
    this.claveActual = this.nuevaClave = this.confirmacionClave = '';
  }

  /**
   * Empty fields are checked first, because the length check would also catch them, but with a
   * less helpful message. The rules for a new PIN see only complete entries.
   */
  private revisar(): string | undefined {
    if (this.claves.includes('')) return 'Por favor diligencie todos los campos requeridos.';
    if (!this.completas) return 'La contraseña debe tener 4 caracteres.';
    const reparo = revisarClaveNueva(this.nuevaClave, this.confirmacionClave, contex.numero ?? '');
    return reparo && REPAROS[reparo];
  }

  private async cambiarClave(): Promise<void> {
    try {
      const { cambioClaveExitoso, mensaje } = await this.cambioClaveProvider.cambiarClave({
        clave: this.admonContrasenaProvider.getContrasena(this.claveActual),
        claveNueva: this.admonContrasenaProvider.getContrasena(this.nuevaClave),
      });
      const alIrse = () => this.funGoBack();
      // A refusal arrives as a normal answer, not as an exception, so it must be handled before
      // the success notice.
      if (!cambioClaveExitoso) return this.cerrarSesion(mensaje);
      void this.alertaProvider.informacion({
        mensaje: mensaje || 'Cambiaste tu contraseña.',
        alIrse,
      });
    } catch (fallo) {
      this.ingreso.contarFallo(this, fallo, 'tu contraseña quedó cambiada');
    }
  }

  /** After a refused change, the session ends at once, because another person may be using the app. */
  private cerrarSesion(mensaje: string): void {
    // The notice doesn't wait for the session to end.
    void this.cerrarSesionProvider.inhabitarSesion();
    void this.alertaProvider.error({ titulo: 'Error', mensaje });
  }
}
