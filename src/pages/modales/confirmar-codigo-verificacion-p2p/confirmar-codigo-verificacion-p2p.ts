import { Component, Input, OnInit } from '@angular/core';
import { ModalCodigoComponent } from 'src/components/modal-codigo/modal-codigo';
import { OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';

/** Confirms a payment through a gateway, whichever it is. */
@Component({
  selector: 'page-confirmar-codigo-verificacion-p2-p',
  imports: [ModalCodigoComponent],
  template: '<kx-modal-codigo titulo="Confirma tu Transacción" [opciones]="codigo" />',
})
export class ConfirmarCodigoVerificacionP2PPage implements OnInit {
  @Input() tipoRegistro = 'P2P';
  /** Where another code goes, unless it is to the addresses that the back end knows. */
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
