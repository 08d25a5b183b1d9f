import { Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { NgForm } from '@angular/forms';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';

/**
 * A modal with a yes-or-no question. It can ask for more after a "yes":
 *
 *   <form kxDeclaracion titulo="…" [mensaje]="…" [(respuesta)]="option" [resultado]="…">
 *     @if (option === 'S') { <kx-campo-texto … /> }
 *   </form>
 */
@Component({
  selector: 'form[kxDeclaracion]',
  imports: [MarcoModalComponent],
  template: `
    <kx-marco-modal
      textoBotonOk="Continuar"
      textoBotonCancel="Cancelar"
      [titulo]="titulo"
      [mensaje]="mensaje"
      [habilitado]="!!respuesta && !!formulario.valid"
      [resultado]="resultado"
    >
      <div class="respuestas" role="radiogroup" [attr.aria-label]="titulo">
        @for (opcion of opciones; track opcion) {
          <label class="casilla">
            <input
              type="radio"
              name="respuesta"
              [checked]="opcion === respuesta"
              (change)="respuestaChange.emit(opcion)"
            />
            <span>{{ opcion === 'S' ? 'SI' : 'NO' }}</span>
          </label>
        }
      </div>
      <ng-content />
    </kx-marco-modal>
  `,
  styles: `
    .respuestas {
      display: flex;
      justify-content: center;
      gap: var(--e6);
    }

    .casilla {
      align-items: center;
      font-size: var(--letra);
      font-weight: 700;
    }
  `,
})
export class DeclaracionComponent {
  readonly formulario = inject(NgForm);
  readonly opciones = ['S', 'N'] as const;

  @Input({ required: true }) titulo = '';
  /** May contain HTML. */
  @Input() mensaje = '';
  @Input() respuesta?: 'S' | 'N';
  @Output() readonly respuestaChange = new EventEmitter<'S' | 'N'>();
  /** The value that the modal returns to its caller. */
  @Input() resultado: unknown;
}
