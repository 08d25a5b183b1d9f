/*
 * Relabels and reorders the lines of an incoming receipt each time `confir` is set, and keeps the
 * rest of it.
 */
import { Component, Input } from '@angular/core';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { porcentaje } from 'src/services/formatos';
import { Recibo } from 'src/services/recibo';

/**
 * A receipt for Lumichance alone. No page opens it today: customers get the receipt of
 * `resumen-incentivo.ts`.
 */
@Component({
  selector: 'page-modal-confir-transaccion-lumichance',
  imports: [ReciboComponent],
  template: '<kx-recibo [recibo]="recibo" />',
})
export class ModalConfirTransaccionLumichancePage {
  static readonly necesita = ['confir'];
  recibo!: Recibo;

  @Input({ required: true }) set confir(confir: Recibo) {
    // The incoming labels are ignored, so the meaning of a value depends on its position alone.
    // With '4321', 'Páramo,Litoral' and 900 in front, the number is 4321, the lottery is "Páramo"
    // (the part before the first comma) and the code is 900.
    const [numero, loterias, codigo, serie, modo, iva] = confir.lineas.map(({ valor }) => valor);
    const lineas = [
      { etiqueta: 'Modo de juego', valor: modo },
      { etiqueta: 'Números apostados', valor: numero },
      { etiqueta: 'Lotería', valor: String(loterias).split(',')[0] },
      { etiqueta: 'Serie', valor: serie },
      { etiqueta: 'Código Transacción', valor: codigo },
      { etiqueta: 'Iva', valor: porcentaje(iva as string) },
    ];
    // `lineas` comes after the spread so that it replaces the incoming lines.
    this.recibo = { ...confir, lineas };
  }
}
