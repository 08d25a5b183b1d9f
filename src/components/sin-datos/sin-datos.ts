/*
 * Shows one fixed message in place of an empty list, and exports the text for use without the
 * component.
 */
import { Component } from '@angular/core';

export const SIN_DATOS = 'No se encontraron datos.';

/** The text of an empty list. */
@Component({
  selector: 'kx-sin-datos',
  template: SIN_DATOS,
  styles: `
    :host {
      display: block;
      grid-column: 1 / -1;
      padding: var(--e4);
      color: var(--tinta-suave);
      text-align: center;
    }
  `,
  host: { role: 'status' },
})
export class SinDatosComponent {}
