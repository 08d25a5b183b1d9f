import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { SinDatosComponent } from 'src/components/sin-datos/sin-datos';

/**
 * Tiles that are their pictures, perhaps with a name: operators, billers, services.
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
  /** None before the answer is there. */
  @Input({ required: true }) opciones: readonly T[] | undefined;
  @Input({ required: true }) imagen!: (opcion: T) => string;
  /** Read aloud, and shown where there is no picture. */
  @Input() nombre: (opcion: T) => string = (opcion) => (opcion as { nombre: string }).nombre;
  /** Shows the name below the picture. */
  @Input({ transform: booleanAttribute }) conNombre = false;
  /** The one tapped last. */
  @Input() elegida?: T;
  @Output() readonly elegir = new EventEmitter<T>();
}
