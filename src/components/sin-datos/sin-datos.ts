import { Component } from '@angular/core';

export const SIN_DATOS = 'No se encontraron datos.';

/** What a list says that has come empty. */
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
