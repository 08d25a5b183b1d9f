import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import ajustes from 'ajustes';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';

const POLITICA = [
  'Acepto las condiciones establecidas en la',
  'Política de tratamiento de datos personales de Quenda Rozaz (*)',
  ajustes.POLITICA_DATOS_URL,
];

/**
 * The consent to the data policy. `partes` replaces the app's own words with the back end's: the text before
 * the link, the link's text, its URL and the text after the link.
 *
 *   <kx-acepta-politica [(valor)]="…" />
 *   <kx-acepta-politica [partes]="politica" [(valor)]="…" />
 */
@Component({
  selector: 'kx-acepta-politica',
  imports: [EnlacePoliticaComponent, FormsModule],
  template: `
    <label class="casilla">
      <input
        type="checkbox"
        [ngModelOptions]="{ standalone: true }"
        [ngModel]="valor"
        (ngModelChange)="valorChange.emit($event)"
      />
      <span>
        {{ palabras[0] }}
        <kx-enlace-politica [url]="palabras[2]"
          ><b>{{ palabras[1] }}</b></kx-enlace-politica
        >
        {{ palabras[3] }}
      </span>
    </label>
  `,
})
export class AceptaPoliticaComponent {
  @Input() set partes(partes: string[]) {
    this.palabras = partes.some(Boolean) ? partes : POLITICA;
  }
  @Input() valor = false;
  @Output() readonly valorChange = new EventEmitter<boolean>();
  palabras = POLITICA;
}
