/*
 * Prepares a receipt whenever the `confir` input is set, and offers it to the template along with
 * a configured image.
 */
import { Component, Input } from '@angular/core';
import ajustes from 'ajustes';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { Confir, prepararRecibo, Recibo } from 'src/services/recibo';

/** The receipt of a chance; its total is one of the lines. */
@Component({
  selector: 'page-modal-confir-transaccion',
  imports: [ReciboComponent],
  templateUrl: './modal-confir-transaccion-chance.html',
})
export class ModalConfirTransaccionPageChance {
  static readonly necesita = ['confir'];
  readonly imagen = ajustes.RECIBO_CHANCE_URL;
  recibo!: Recibo;

  @Input({ required: true }) set confir(confir: Confir) {
    // The override has to follow the spread, or a `total` from `prepararRecibo` would win.
    this.recibo = { ...prepararRecibo(confir), total: undefined };
  }
}
