import { inject, Injectable } from '@angular/core';
import { Eventos } from './eventos';

/**
 * Does something that only one window of the browser may do at a time. Another one at it is a no; a
 * window that is closed gives up its turn.
 */
export async function aSolas(nombre: string, hacer: () => Promise<unknown>): Promise<boolean> {
  return navigator.locks.request(nombre, { ifAvailable: true }, async (turno) => {
    if (turno) await hacer();
    return !!turno;
  });
}

/** What the windows of the browser do one after the other. */
@Injectable({ providedIn: 'root' })
export class Turnos {
  private readonly eventos = inject(Eventos);

  /**
   * Waits for the turn, and then does it: whoever had to wait reads anew what may have changed. The end
   * of the session gives the turn up, for what is asked in it isn't answered any more.
   */
  async enTurno<T>(nombre: string, hacer: () => Promise<T>): Promise<T> {
    let hecho!: Promise<T>;
    await navigator.locks.request(nombre, () => {
      hecho = hacer();
      return new Promise<void>((dejar) => {
        const sesion = this.eventos.suscribir('app:inhabilitarSesion', dejar);
        const terminar = () => {
          sesion.unsubscribe();
          dejar();
        };
        hecho.then(terminar, terminar);
      });
    });
    return hecho;
  }
}
