import { Component, inject, OnInit } from '@angular/core';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { ModalAbierto } from 'src/plataforma/modales';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';

/** The consent to what the card gateway looks up about its customers. */
@Component({
  selector: 'page-confirma-tyc-wompi',
  imports: [MarcoModalComponent],
  template: '<kx-marco-modal titulo="Confirmación" [mensaje]="message" />',
})
export class ConfirmaTycWompiPage implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly modal = inject(ModalAbierto);

  message =
    'Cualquier persona que realice una transacción en Quenda Rozaz, actuando libre y voluntariamente, autoriza a la pasarela WOMPI S.A.S a consultar información financiera, comercial y de terceros.';

  async ngOnInit(): Promise<void> {
    const { consentimiento } = await this.mensajes.textosOpcionales({ consentimiento: 255 });
    // Nobody agrees to a text that can't be had.
    if (consentimiento.mensaje) this.message = consentimiento.mensaje;
    else this.modal.dismiss();
  }
}
