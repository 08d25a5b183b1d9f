import { Component, Input, OnChanges } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { formatearSaldo } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/**
 * Shows the fee for a transfer or a withdrawal, and the total. Screen readers read new values aloud, because
 * the customer's next tap may take the money.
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
  /** A suffix for each amount, such as ",00". */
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
