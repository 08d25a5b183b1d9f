/*
 * Offers the caller's receipt and a configured image to the template, without changing or adding
 * any lines.
 */
import { Component, Input } from '@angular/core';
import ajustes from 'ajustes';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { Recibo } from 'src/services/recibo';

/** The receipt of a Chance bet. */
@Component({
  selector: 'page-modal-confir-transaccion',
  imports: [ReciboComponent],
  templateUrl: './modal-confir-transaccion-chance.html',
})
export class ModalConfirTransaccionPageChance {
  static readonly necesita = ['confir'];
  readonly imagen = ajustes.RECIBO_CHANCE_URL;

  @Input({ required: true }) confir!: Recibo;
}
