import { inject, Injectable } from '@angular/core';
import { contex } from 'src/nucleo/contex';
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

  constructor() {
    inject(Eventos).suscribir('navegacion:enVista', () => this.reanudar());
  }

  /** What `pedir` asks for is everybody's, such as a charge: it arrives wherever the customer is. */
  enSesion<T>(pedir: () => Promise<T>): Promise<T> {
    this.deSesion = true;
    try {
      return pedir();
    } finally {
      this.deSesion = false;
    }
  }

  async entregar<T>(resultado: Promise<T>): Promise<T> {
    const sesion = contex;
    const autores = this.deSesion ? [] : this.pilas.autores();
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
