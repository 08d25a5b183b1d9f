/*
 * Takes a new PIN and its repetition, checks them on the device, and sends the PIN only if there
 * is no objection. An objection, a refusal by the back end and a failed request all empty both
 * fields, so the customer types the pair again. After a success, the customer returns to the
 * number page.
 */
import { Component, inject, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { AdmonContrasenaProvider } from 'src/services/login/admon-contrasena';
import { Ingreso } from 'src/services/login/ingreso';
import { LoginProvider } from 'src/services/login/login';
import { ReparoClave, revisarClaveNueva } from 'src/services/login/reglas-clave';
import { PaginaBase } from 'src/services/pagina-base';

/**
 * The `Record` type makes the compiler demand a text for each possible objection, so a new one
 * can't be added without its message.
 */
const REPAROS: Record<ReparoClave, string> = {
  distintas: 'Por favor verifica que ambas contraseñas sean iguales.',
  'en-el-numero': 'Lo sentimos, la contraseña no puede hacer parte del número de celular.',
  debil:
    'Lo sentimos, la contraseña no puede contener dígitos consecutivos, ni repetidos de forma secuencial.',
};

/** The last step of the PIN recovery asks for the new PIN. */
@Component({
  selector: 'page-nueva-recuperar-contrasena',
  imports: [FORMULARIO, IngresoComponent],
  templateUrl: './nueva-recuperar-contrasena.html',
})
export class NuevaRecuperarContrasenaPage extends PaginaBase {
  static readonly necesita = ['numBilletera'];
  private readonly admonContrasenaProvider = inject(AdmonContrasenaProvider);
  private readonly ingreso = inject(Ingreso);
  private readonly loginProvider = inject(LoginProvider);

  @Input() numBilletera!: string;

  varContrasena = '';
  varConfContrasena = '';

  funGuardarNuevaContrasena(): void {
    // The copy ensures that the PIN that was checked is also the one that is saved, even if the
    // field changes in the meantime.
    const clave = this.varContrasena;
    const reparo = revisarClaveNueva(clave, this.varConfContrasena, this.numBilletera);
    if (!reparo) {
      void this.unaVez(() => this.guardar(clave));
      return;
    }
    this.vaciar();
    void this.alertaProvider.informacion({
      titulo: '¡Error Contraseña!',
      mensaje: REPAROS[reparo],
    });
  }

  /** Goes back to the page on which the customer started the recovery. */
  funGoBack(): void {
    void this.navCtrl.quitar('RecuperarContrasenaPage');
  }

  private async guardar(clave: string): Promise<void> {
    const titulo = '¡Recuperación Contraseña!';
    try {
      const { estadoCambioContrasena } = await this.loginProvider.funGuardarNuevaContrasena({
        numeroBilletera: this.numBilletera,
        nuevaContrasena: this.admonContrasenaProvider.getContrasena(clave),
      });
      if (estadoCambioContrasena) {
        // The page changes only through this callback of the notice, so that the customer can read
        // the message first.
        const alIrse = () => void this.navCtrl.setRoot('IngresarNumeroPage');
        const mensaje = 'Tu contraseña fue recuperada con éxito.';
        // The return also keeps a success from reaching the refusal notice below.
        return void this.alertaProvider.informacion({ titulo, mensaje, alIrse });
      }
      this.vaciar();
      void this.alertaProvider.informacion({
        titulo,
        mensaje: 'Lo sentimos, tu contraseña no fue creada. Intenta nuevamente.',
      });
    } catch (fallo) {
      this.vaciar();
      // Unlike the refusal above, a failed request doesn't prove that the old PIN still holds. The
      // handler therefore receives the words for what may already have happened.
      this.ingreso.contarFallo(this, fallo, 'tu contraseña quedó cambiada');
    }
  }

  private vaciar(): void {
    this.varContrasena = '';
    this.varConfContrasena = '';
  }
}
