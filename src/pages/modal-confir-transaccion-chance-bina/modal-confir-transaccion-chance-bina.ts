import { Component, Input } from '@angular/core';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { Confir, prepararRecibo, Recibo, valoresDe } from 'src/services/recibo';

const ETIQUETAS = ['Modo de juego', 'Números apostados', 'Loterías', 'Código Transacción'];

/** The receipt of a chance on two lotteries; a game without a choice of modes has no line for it. */
@Component({
  selector: 'page-modal-confir-transaccion-chance-bina',
  imports: [ReciboComponent],
  template: '<kx-recibo [recibo]="recibo" />',
})
export class ModalConfirTransaccionChanceBinaPage {
  static readonly necesita = ['confir'];
  recibo!: Recibo;

  @Input({ required: true }) set confir(confir: Confir) {
    const items = confir.itemsModal;
    const etiquetas = items.length === 3 ? ETIQUETAS.slice(1) : ETIQUETAS;
    const lineas = etiquetas.map((etiqueta, i) => ({ etiqueta, valor: valoresDe(items[i]) }));
    this.recibo = { ...prepararRecibo(confir), grupos: [lineas] };
  }
}
