import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { EnlacePoliticaComponent } from '../enlace-politica/enlace-politica';

/**
 * The consent to the data policy, in the server's words: what stands before the link, its
 * words, its address, and what follows.
 *
 *   <kx-acepta-politica [partes]="politica" [(acepta)]="…" />
 */
@Component({
  selector: 'kx-acepta-politica',
  imports: [EnlacePoliticaComponent, FormsModule],
  template: `
    <label class="casilla">
      <input
        type="checkbox"
        [ngModelOptions]="{ standalone: true }"
        [ngModel]="acepta"
        (ngModelChange)="aceptaChange.emit($event)"
      />
      <span>
        {{ partes[0] }}
        <kx-enlace-politica [url]="partes[2]"
          ><b>{{ partes[1] }}</b></kx-enlace-politica
        >
        {{ partes[3] }}
      </span>
    </label>
  `,
})
export class AceptaPoliticaComponent {
  @Input({ required: true }) partes: string[] = [];
  @Input() acepta = false;
  @Output() readonly aceptaChange = new EventEmitter<boolean>();
}
