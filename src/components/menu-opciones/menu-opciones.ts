import { Component, Input } from '@angular/core';
import { SinDatosComponent } from 'src/components/sin-datos/sin-datos';
import { PaginaBase } from 'src/services/pagina-base';

export interface OpcionMenu {
  titulo: string;
  /** The path of an image file below "assets/". */
  imagen: string;
  abrir: () => unknown;
}

/** The tiles of a menu page. While one of them is opening its page, taps on the others are ignored. */
@Component({
  selector: 'kx-menu-opciones',
  imports: [SinDatosComponent],
  template: `
    @for (opcion of opciones; track opcion.titulo) {
      <button type="button" class="opcion" (click)="tocar(opcion)">
        <img [src]="'assets/' + opcion.imagen" alt="" />
        {{ opcion.titulo }}
      </button>
    } @empty {
      <kx-sin-datos />
    }
  `,
  host: { class: 'opciones opciones-dos' },
})
export class MenuOpcionesComponent extends PaginaBase {
  @Input({ required: true }) opciones: readonly OpcionMenu[] = [];

  tocar({ abrir }: OpcionMenu): void {
    void this.paso(async () => abrir());
  }
}
