import { Component, Input } from '@angular/core';
import { Fila } from 'src/services/recibo';

interface FilaConValor extends Fila {
  valores: readonly (string | number)[];
  unaPalabra: boolean;
  /** The text needs more than two lines on a phone, for example a message that the customer has written. */
  esParrafo: boolean;
}

/**
 * Rows with a label and a value. A row without `valor` is left out, but a row with an empty text is shown.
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
