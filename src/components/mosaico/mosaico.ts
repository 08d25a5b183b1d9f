import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { SinDatosComponent } from 'src/components/sin-datos/sin-datos';

/**
 * A grid of pictures, for example of operators or billers.
 *
 *   <kx-mosaico [opciones]="operadores" [imagen]="imagenDe" [elegida]="elegido" (elegir)="…" />
 */
@Component({
  selector: 'kx-mosaico',
  imports: [SinDatosComponent],
  template: `
    @for (opcion of opciones; track opcion) {
      <button
        type="button"
        class="opcion opcion-imagen"
        [class.elegida]="opcion === elegida"
        [attr.aria-current]="opcion === elegida || null"
        (click)="elegir.emit(opcion)"
      >
        @if (imagen(opcion); as archivo) {
          <img loading="lazy" [src]="archivo" [attr.alt]="conNombre ? '' : nombre(opcion)" />
        }
        @if (conNombre || !imagen(opcion)) {
          {{ nombre(opcion) }}
        }
      </button>
    } @empty {
      @if (opciones) {
        <kx-sin-datos />
      }
    }
  `,
  host: { class: 'opciones' },
})
export class MosaicoComponent<T extends object> {
  /** `undefined` while the request is running. An empty list shows the text "No se encontraron datos." */
  @Input({ required: true }) opciones: readonly T[] | undefined;
  @Input({ required: true }) imagen!: (opcion: T) => string;
  /** Returns the name for screen readers. It is also visible if there is no picture. */
  @Input() nombre: (opcion: T) => string = (opcion) => (opcion as { nombre: string }).nombre;
  /** Shows the name below the picture. */
  @Input({ transform: booleanAttribute }) conNombre = false;
  @Input() elegida?: T;
  @Output() readonly elegir = new EventEmitter<T>();
}
