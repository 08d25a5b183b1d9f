import { inject, Injectable } from '@angular/core';
import { Pilas } from './navegacion';
import { Toque } from './toque';

export const PETICION_EN_CURSO = 'Realizando petición, por favor espera...';

export interface Indicador {
  texto: string;
  autores: Element[];
}

/**
 * The loading overlays asked for, latest on top; the app component draws the top one.
 * Each covers only the page that it was asked for: who has left that page waits no longer.
 */
@Injectable({ providedIn: 'root' })
export class Cargando {
  private readonly pilas = inject(Pilas);
  private readonly toque = inject(Toque);
  private indicadores: Indicador[] = [];
  /** The latest one asked for: its text stays while the spinner fades out. */
  ultimo?: Indicador;

  get visible(): Indicador | undefined {
    if (this.toque.enCurso) return undefined;
    return this.indicadores.filter((indicador) => this.cubre(indicador)).at(-1);
  }

  cubre({ autores }: Indicador): boolean {
    return this.pilas.enVista(autores);
  }

  /** A modal has opened since, such as a receipt, which the spinner must not cover. */
  tapado({ autores }: Indicador): boolean {
    return [...this.pilas.modales].some((modal) => !autores.includes(modal));
  }

  mostrar(texto: string): Indicador {
    const indicador = { texto, autores: this.pilas.autores() };
    // Nobody hides what belongs to a page that is gone.
    this.indicadores = this.indicadores.filter(({ autores }) => !this.pilas.seFueron(autores));
    this.indicadores.push(indicador);
    this.ultimo = indicador;
    return indicador;
  }

  ocultar(indicador: Indicador): void {
    const i = this.indicadores.indexOf(indicador);
    if (i >= 0) this.indicadores.splice(i, 1);
  }

  /**
   * For a step of several requests, or of none that covers the page by itself. Fingers can't reach the page,
   * nor may a key or a screen reader: whoever left one that is charging him could pay the same again.
   */
  async mientras<T>(paso: () => Promise<T>): Promise<T> {
    const indicador = this.mostrar(PETICION_EN_CURSO);
    const retener = (clic: MouseEvent) => {
      const sinPuntero = clic.isTrusted && !clic.detail;
      // A window may have come since, such as the receipt.
      const enVentana = (clic.target as Element).closest('ion-modal');
      if (!sinPuntero || enVentana || !this.cubre(indicador)) return;
      clic.preventDefault();
      clic.stopImmediatePropagation();
    };
    document.addEventListener('click', retener, true);
    try {
      return await paso();
    } finally {
      document.removeEventListener('click', retener, true);
      this.ocultar(indicador);
    }
  }
}
