/*
 * Rebuilds a Lumichance receipt with its own labels and line order each time the `confir` input is
 * set.
 */
import { Component, Input } from '@angular/core';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { Confir, prepararRecibo, Recibo, valoresDe } from 'src/services/recibo';

/** A receipt of Lumichance alone. */
@Component({
  selector: 'page-modal-confir-transaccion-lumichance',
  imports: [ReciboComponent],
  template: '<kx-recibo [recibo]="recibo" />',
})
export class ModalConfirTransaccionLumichancePage {
  static readonly necesita = ['confir'];
  recibo!: Recibo;

  @Input({ required: true }) set confir(confir: Confir) {
    // The values are known only by their position in `itemsModal`, so a caller that reorders them
    // would put them under the wrong labels. The fifth value, the mode, becomes the first line,
    // and a sixth value of 19 is shown as "19%".
    const [numero, loterias, codigo, serie, modo, iva] = confir.itemsModal.map(valoresDe);
    const lineas = [
      { etiqueta: 'Modo de juego', valor: modo },
      { etiqueta: 'Números apostados', valor: numero },
      { etiqueta: 'Lotería', valor: loterias.slice(0, 1) },
      { etiqueta: 'Serie', valor: serie },
      { etiqueta: 'Código Transacción', valor: codigo },
      { etiqueta: 'Iva', valor: `${iva}%` },
    ];
    this.recibo = { ...prepararRecibo(confir), grupos: [lineas] };
  }
}
