import { Component, Input, OnInit } from '@angular/core';
import { ModalCodigoComponent } from 'src/components/modal-codigo/modal-codigo';
import { OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';

/** Asks for the code that confirms a payment at a gateway. All gateways use this modal. */
@Component({
  selector: 'page-confirmar-codigo-verificacion-p2-p',
  imports: [ModalCodigoComponent],
  template: '<kx-modal-codigo titulo="Confirma tu Transacción" [opciones]="codigo" />',
})
export class ConfirmarCodigoVerificacionP2PPage implements OnInit {
  @Input() tipoRegistro = 'P2P';
  /** The address for a new code. By default the back end uses the customer's own address. */
  @Input() email?: string;
  codigo!: OpcionesCodigo;

  ngOnInit(): void {
    const { tipoRegistro, email } = this;
    this.codigo = { tipoRegistro, email, texto: 121 };
  }
}

export {
  ConfirmarCodigoVerificacionP2PPage as ConfirmarCodigoVerificacionGlicPage,
  ConfirmarCodigoVerificacionP2PPage as ConfirmaCodigoWompiPage,
};
