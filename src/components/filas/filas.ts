import { Component, Input } from '@angular/core';
import { Fila } from 'src/services/recibo';

/**
 * Rows of label and value, for summaries, receipts, results and details. A row
 * without a value is left out.
 *
 *   <kx-filas class="tarjeta" [lineas]="[{ etiqueta: 'Número', valor: '4321' }]" />
 */
@Component({
  selector: 'kx-filas',
  template: `
    @for (linea of conValor; track $index) {
      <p [class.total]="linea.esTotal">
        <b>{{ linea.etiqueta }}</b>
        <span [class.una-palabra]="linea.unaPalabra">
          @for (valor of linea.valores; track $index) {
            @if (!$first) {
              <br />
            }
            {{ valor }}
          }
        </span>
      </p>
    }
  `,
  host: { class: 'filas' },
  styles: ':host { display: block; }',
})
export class FilasComponent {
  conValor: (Fila & { valores: readonly (string | number)[]; unaPalabra: boolean })[] = [];

  @Input({ required: true }) set lineas(lineas: readonly Fila[]) {
    this.conValor = lineas
      .map((linea) => {
        const valores = [linea.valor ?? []].flat();
        return {
          ...linea,
          valores,
          unaPalabra: valores.every((valor) => /^\S+$/.test(`${valor}`)),
        };
      })
      .filter(({ valores }) => valores.length);
  }
}
