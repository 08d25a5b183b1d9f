/*
 * Passes the caller's receipt to the shared component unchanged, so its labels and their order
 * have to be settled before this modal opens.
 */
import { Component, Input } from '@angular/core';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { Recibo } from 'src/services/recibo';

/** The receipt of a Chance bet on two lotteries. */
@Component({
  selector: 'page-modal-confir-transaccion-chance-bina',
  imports: [ReciboComponent],
  template: '<kx-recibo [recibo]="confir" />',
})
export class ModalConfirTransaccionChanceBinaPage {
  static readonly necesita = ['confir'];
  @Input({ required: true }) confir!: Recibo;
}
