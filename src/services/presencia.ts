import { inject, Injectable } from '@angular/core';
import { Contex, contex } from 'src/nucleo/contex';
import { Eventos } from 'src/plataforma/eventos';
import { Pilas } from 'src/plataforma/navegacion';
import type { RespuestaError } from './respuesta-error';

interface Espera {
  autores: Element[];
  seguir: () => void;
}

/**
 * Delivers answers to a page only while it is visible. If another page covers it, the answer waits. If the
 * page or the session has been closed, the answer never arrives, and no code after its `await` runs.
 */
@Injectable({ providedIn: 'root' })
export class Presencia {
  private readonly pilas = inject(Pilas);
  private esperas: Espera[] = [];
  private deSesion = false;
  /** The session of a running charge. */
  private cobrando?: Contex;
  /** The pages on which the latest charge or payment began. */
  private cobradas: Element[] = [];

  constructor() {
    inject(Eventos).suscribir('navegacion:enVista', () => this.reanudar());
  }

  /**
   * Call this method when a charge or a payment begins. Older requests of the page may still fail. A notice
   * about them would tell the customer to try again, or open the home page, and the customer could pay twice. So
   * `entregar` marks these errors as `anterior`, and pages don't show them.
   */
  empezarCobro(): void {
    this.cobradas = this.pilas.autores();
  }

  /**
   * During a charge the customer can't start anything else, so all requests count as part of the charge. Their
   * answers arrive on any page.
   */
  async cobrar<T>(cobrar: () => Promise<T>): Promise<T> {
    this.cobrando = contex;
    try {
      return await cobrar();
    } finally {
      this.cobrando = undefined;
    }
  }

  /**
   * Like `cobrar`, but only for the requests that `pedir` sends before its first `await`. Later requests
   * belong to a page again.
   */
  enSesion<T>(pedir: () => Promise<T>): Promise<T> {
    this.deSesion = true;
    try {
      return pedir();
    } finally {
      this.deSesion = false;
    }
  }

  /** Delivers a result to the page that asked for it, or to the session with `aTodos`. */
  async entregar<T>(resultado: Promise<T>, aTodos = false): Promise<T> {
    const sesion = contex;
    const { cobradas } = this;
    const deTodos = aTodos || this.deSesion || this.cobrando === sesion;
    const autores = deTodos ? [] : this.pilas.autores();
    await resultado.catch(() => undefined);
    await new Promise<void>((seguir) => this.alVolver(autores, seguir));
    if (sesion !== contex) return new Promise(() => undefined);
    const anterior =
      cobradas !== this.cobradas && autores.some((pagina) => this.cobradas.includes(pagina));
    return anterior ? resultado.catch(marcarAnterior) : resultado;
  }

  /** Runs `seguir` when one of the pages is visible, now or later. */
  alVolver(autores: Element[], seguir: () => void): void {
    if (this.pilas.enVista(autores)) seguir();
    else this.esperas.push({ autores, seguir });
  }

  private reanudar(): void {
    const vuelven = this.esperas.filter(({ autores }) => this.pilas.enVista(autores));
    this.esperas = this.esperas.filter(
      (espera) => !vuelven.includes(espera) && !this.pilas.seFueron(espera.autores),
    );
    vuelven.forEach(({ seguir }) => seguir());
  }
}

function marcarAnterior(fallo: Partial<RespuestaError>): never {
  fallo.anterior = true;
  throw fallo;
}
