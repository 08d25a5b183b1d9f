import { Component, Input, OnChanges } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { formatearSaldo } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/**
 * What an amount costs, as soon as that is known. The next tap may take the money: who can't see
 * the price hears it.
 *
 *   <kx-costo etiqueta="Costo del Giro" [costo]="cotizacion.costo" />
 */
@Component({
  selector: 'kx-costo',
  imports: [FilasComponent],
  template: '<kx-filas role="status" [lineas]="lineas" />',
})
export class CostoComponent implements OnChanges {
  @Input({ required: true }) etiqueta = '';
  @Input({ required: true }) costo?: { costo: number; total: number };
  /** Stand behind each amount. */
  @Input() decimales = '';

  lineas: Fila[] = [];

  ngOnChanges(): void {
    const { costo, decimales, etiqueta } = this;
    const mostrar = (valor: number) => formatearSaldo(valor) + decimales;
    this.lineas = [
      { etiqueta, valor: mostrar(costo?.costo ?? 0) },
      { etiqueta: 'VALOR TOTAL', valor: costo ? mostrar(costo.total) : '', esTotal: true },
    ];
  }
}
