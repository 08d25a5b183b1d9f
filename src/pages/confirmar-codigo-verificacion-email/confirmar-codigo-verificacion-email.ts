/*
 * Supplies the shared code modal with the texts and the registration type for a changed e-mail
 * address, and passes the address on to it.
 */
import { Component, Input } from '@angular/core';
import { constantesProviders } from '../../app/constantes';
import { ModalCodigoComponent } from '../../components/modal-codigo/modal-codigo';

/** Confirms the new e-mail of a customer who changes it. */
@Component({
  selector: 'page-confirmar-codigo-verificacion-email',
  imports: [ModalCodigoComponent],
  template: `
    <kx-modal-codigo
      titulo="Confirma tu email"
      mensaje="Para nosotros es importante estar en contacto contigo. Hemos enviado un código de Token a tu correo para verificarlo. Ingrésalo aquí:"
      [tipoRegistro]="tipoRegistro"
      [email]="email"
    />
  `,
})
export class ConfirmarCodigoVerificacionEmailPage {
  static readonly necesita = ['email'];
  /**
   * A field, because the template can read members of the class but not an imported constant.
   */
  readonly tipoRegistro = constantesProviders.ACTUALIZA_DATOS_EMAIL;

  @Input() email = '';
}
