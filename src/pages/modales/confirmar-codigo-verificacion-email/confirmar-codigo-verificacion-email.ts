/*
 * Passes the address in `email` and a fixed message to the shared code modal, which does the rest
 * of the work.
 */
import { Component, Input, OnInit } from '@angular/core';
import { ModalCodigoComponent } from 'src/components/modal-codigo/modal-codigo';
import { OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';
import { constantesProviders } from 'src/nucleo/constantes';

/** Asks for the code sent to the customer's new e-mail address. */
@Component({
  selector: 'page-confirmar-codigo-verificacion-email',
  imports: [ModalCodigoComponent],
  template: ` <kx-modal-codigo titulo="Confirma tu email" [opciones]="codigo" /> `,
})
export class ConfirmarCodigoVerificacionEmailPage implements OnInit {
  static readonly necesita = ['email'];

  @Input() email = '';
  codigo!: OpcionesCodigo;

  ngOnInit(): void {
    // Inputs don't have their values yet while the fields are initialised. Built there, the
    // options would keep the default of `email` and not the caller's address, so they are put
    // together in `ngOnInit`.
    this.codigo = {
      tipoRegistro: constantesProviders.ACTUALIZA_DATOS_EMAIL,
      mensaje:
        'Para nosotros es importante estar en contacto contigo. Hemos enviado un código de Token a tu correo para verificarlo. Ingrésalo aquí:',
      email: this.email,
    };
  }
}
