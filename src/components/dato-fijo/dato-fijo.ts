import { Component, Input } from '@angular/core';

/** A read-only field. In recent browsers, its height adapts to a long value. */
@Component({
  selector: 'kx-dato-fijo',
  template: `
    <label class="caja">
      <span class="arriba">{{ etiqueta }}</span>
      <textarea disabled rows="1" [name]="nombre" [value]="valor ?? ''"></textarea>
    </label>
    @if (reparo) {
      <p class="mensaje-error">{{ reparo }}</p>
    }
  `,
  styles: `
    label {
      display: block;
      border-color: transparent;
      background: var(--azul-suave);
    }
    textarea {
      display: block;
      width: 100%;
      padding: 0;
      border: 0;
      background: none;
      color: inherit;
      font: inherit;
      opacity: 1;
      resize: none;
      field-sizing: content;
    }
  `,
  host: { class: 'campo' },
})
export class DatoFijoComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() valor?: string | null;
  /** An error message for the value. */
  @Input() reparo?: string;
}
