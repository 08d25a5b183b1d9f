import { inject, Injectable } from '@angular/core';
import { Contex, contex } from 'src/nucleo/contex';
import { Eventos } from 'src/plataforma/eventos';
import { Pilas } from 'src/plataforma/navegacion';

interface Espera {
  autores: Element[];
  seguir: () => void;
}

/**
 * Whatever a page waits for reaches it while it is in view. Under another page it waits
 * longer; for a page or a session that is gone it never comes, so nothing follows it.
 */
@Injectable({ providedIn: 'root' })
export class Presencia {
  private readonly pilas = inject(Pilas);
  private esperas: Espera[] = [];
  private deSesion = false;
  /** Whose charge is on its way. */
  private cobrando?: Contex;

  constructor() {
    inject(Eventos).suscribir('navegacion:enVista', () => this.reanudar());
  }

  /**
   * Until his charge is answered the customer can begin nothing else, so whatever is asked for meanwhile
   * belongs to it: the answers arrive wherever he is.
   */
  async cobrar<T>(cobrar: () => Promise<T>): Promise<T> {
    this.cobrando = contex;
    try {
      return await cobrar();
    } finally {
      this.cobrando = undefined;
    }
  }

  /** The same for what `pedir` asks for before it waits for anything: later requests are a page's own. */
  enSesion<T>(pedir: () => Promise<T>): Promise<T> {
    this.deSesion = true;
    try {
      return pedir();
    } finally {
      this.deSesion = false;
    }
  }

  /** To the page that asks, or else to whoever is in the session. */
  async entregar<T>(resultado: Promise<T>, aTodos = false): Promise<T> {
    const sesion = contex;
    const deTodos = aTodos || this.deSesion || this.cobrando === sesion;
    const autores = deTodos ? [] : this.pilas.autores();
    await resultado.catch(() => undefined);
    await new Promise<void>((seguir) => this.alVolver(autores, seguir));
    return sesion === contex ? resultado : new Promise(() => undefined);
  }

  /** At once while one of the pages is in view, else when the customer comes back to it. */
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
