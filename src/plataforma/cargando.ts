import { inject, Injectable } from '@angular/core';
import type { ModalAbierto } from './modales';
import { Pilas } from './navegacion';
import { Toque } from './toque';

export const PETICION_EN_CURSO = 'Realizando petición, por favor espera...';

const PACIENCIA = 3000;

/**
 * Waits for something that a new page can do without, such as a text, but only for some seconds. Otherwise the
 * page would stay closed until a slow request times out.
 */
export function esperarUnRato(tarea: Promise<unknown>): Promise<unknown> {
  return Promise.race([tarea, new Promise((seguir) => setTimeout(seguir, PACIENCIA))]);
}

/** A reason to show the loading layer. */
export interface Indicador {
  texto: string;
  /** The pages that were visible when the wait began. */
  autores: Element[];
}

/**
 * Decides whether the app component shows the loading layer, and with which text. The layer only covers the
 * page on which the wait began, so a customer who has left that page can go on.
 */
@Injectable({ providedIn: 'root' })
export class Cargando {
  private readonly pilas = inject(Pilas);
  private readonly toque = inject(Toque);
  private indicadores: Indicador[] = [];
  /** The latest indicator. The layer still shows its text while it fades out. */
  ultimo?: Indicador;

  /** The indicator to show now. There is none during a tap, because the layer would catch its click. */
  get visible(): Indicador | undefined {
    if (this.toque.enCurso) return undefined;
    return this.indicadores
      .filter((indicador) => this.cubre(indicador) && !this.bajoModal(indicador))
      .at(-1);
  }

  /**
   * True if the customer can use a modal above the wait. The layer would block its buttons until the end of the
   * wait. The page below needs no layer then, because the modal's backdrop catches the taps.
   */
  private bajoModal(indicador: Indicador): boolean {
    return this.encima(indicador).some(({ enUso }) => enUso);
  }

  cubre({ autores }: Indicador): boolean {
    return this.pilas.enVista(autores);
  }

  /** True if a modal is above the wait, even while it opens. The spinner must not cover it. */
  tapado(indicador: Indicador): boolean {
    return this.encima(indicador).length > 0;
  }

  /**
   * The modals that have opened since the wait began. Notices and receipts always count, because the customer
   * can read them while they load a text of their own.
   */
  private encima({ autores }: Indicador): ModalAbierto[] {
    return [...this.pilas.modales]
      .filter(([pagina, { soloInforma }]) => soloInforma || !autores.includes(pagina))
      .map(([, modal]) => modal);
  }

  mostrar(texto: string): Indicador {
    const indicador = { texto, autores: this.pilas.autores() };
    // After a page is closed, the code that would remove its indicators may never run.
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
   * Shows the loading layer until the task ends. Without this method, the first answer to a request would hide
   * the layer. The layer only blocks taps, so this method also blocks clicks from a keyboard or a screen
   * reader. Otherwise a customer could leave the page during a charge, and pay for the same thing again.
   */
  async mientras<T>(paso: () => Promise<T>): Promise<T> {
    const indicador = this.mostrar(PETICION_EN_CURSO);
    const retener = (clic: MouseEvent) => {
      const sinPuntero = clic.isTrusted && !clic.detail;
      // The buttons of a modal, such as the receipt, must work.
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
