import { Component, Input } from '@angular/core';
import { Fila } from 'src/services/recibo';

interface FilaConValor extends Fila {
  valores: readonly (string | number)[];
  unaPalabra: boolean;
  /** It takes more than two lines on a phone, as what somebody has written. */
  esParrafo: boolean;
}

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
        <span [class.una-palabra]="linea.unaPalabra" [class.parrafo]="linea.esParrafo">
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
  conValor: FilaConValor[] = [];

  @Input({ required: true }) set lineas(lineas: readonly Fila[]) {
    this.conValor = lineas
      .map((linea) => {
        const valores = [linea.valor ?? []].flat();
        return {
          ...linea,
          valores,
          unaPalabra: valores.every((valor) => /^\S+$/.test(`${valor}`)),
          esParrafo: valores.some((valor) => `${valor}`.length > 90),
        };
      })
      .filter(({ valores }) => valores.length);
  }
}
