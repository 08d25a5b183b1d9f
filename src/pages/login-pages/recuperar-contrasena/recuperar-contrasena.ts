/*
 * Has the back end check the e-mail address, obtains a temporary token and then opens the next
 * recovery page. The check, the token and that page all receive the same device data from
 * `infoBilletera`.
 */
import { Component, inject, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { Ingreso } from 'src/services/login/ingreso';
import { CORREO_INCORRECTO, LoginProvider } from 'src/services/login/login';
import { PaginaBase } from 'src/services/pagina-base';
import { Dispositivo } from 'src/services/registros';

/** The first step of the PIN recovery asks for the e-mail address of the account. */
@Component({
  selector: 'page-recuperar-contrasena',
  imports: [FORMULARIO, IngresoComponent],
  templateUrl: './recuperar-contrasena.html',
})
export class RecuperarContrasenaPage extends PaginaBase {
  static readonly necesita = ['infoBilletera'];
  private readonly ingreso = inject(Ingreso);
  private readonly loginProvider = inject(LoginProvider);

  @Input() infoBilletera!: Dispositivo;
  /**
   * Optional, so it isn't listed in `necesita`.
   */
  @Input('indicioCorreo') indicioCorreoUsuario = '';

  email = '';

  funConfirmarIndicioCorreo(): void {
    void this.paso(async () => {
      const { estado } = await this.loginProvider.funValidarCorreoUsuario({
        ...this.infoBilletera,
        correoElectronico: this.email.toLowerCase(),
      });
      // A wrong address is a normal answer. The notice ends the step here, before a token is
      // requested.
      if (!estado) return void this.alertaProvider.informacion(CORREO_INCORRECTO);
      // This must finish before the next page opens. If it fails, the customer stays on this page.
      await this.ingreso.pedirFichaTemporal(this.infoBilletera);
      void this.navCtrl.push('TemporalContrasenaPage', { infoBilletera: this.infoBilletera });
    });
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }
}
