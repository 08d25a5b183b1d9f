import { Injectable } from '@angular/core';
import { hayPuente } from './telefono';

/** Of an entry in the browser's history: how many of the app's lie below it. */
interface Entrada {
  posicion: number;
  /** The app began in a tab of its own: there is no site to go back to. */
  sola: boolean;
}

/** What may lie over the page: a waiting layer, a notice, a list of options. A list that was closed stays, hidden. */
const CAPAS = '.cargando, :is(ion-modal, ion-alert, ion-popover):not(.overlay-hidden)';
type Capa = HTMLElement & Partial<Pick<HTMLIonAlertElement, 'backdropDismiss' | 'dismiss'>>;

/**
 * Makes a browser's back button lead one page back: each page above the first of its road adds
 * an entry to the browser's history. Who goes back by the app's own button leaves an entry over,
 * which serves the next page; so there are always enough of them.
 */
@Injectable({ providedIn: 'root' })
export class Historial {
  private readonly sola = (history.state as Entrada | null)?.sola ?? history.length === 1;
  private posicion = (history.state as Entrada | null)?.posicion ?? 0;
  private direccion = '';
  private debajo = 0;
  /** Only the first page tells where "back" leads: who presses earlier is led there from it. */
  private alEmpezar!: () => void;
  private ultimoPaso = new Promise<void>((empezar) => (this.alEmpezar = empezar));

  /**
   * `atras` goes back one page; it answers false when the page stays, as behind a menu.
   * On a phone the back button asks whether to leave the app.
   */
  vigilar(atras: () => Promise<boolean>): void {
    if (hayPuente()) return;
    // The first page may lie above home: an entry below it leads there.
    history.replaceState(this.entrada(), '');
    window.addEventListener('popstate', ({ state }) => {
      if (!state) return;
      const { posicion } = state as Entrada;
      const retrocede = posicion < this.posicion;
      this.posicion = posicion;
      this.ultimoPaso = this.ultimoPaso.then(() =>
        // The pages that were left don't come back.
        retrocede ? this.retroceder(atras) : this.anotar(this.direccion, this.debajo),
      );
    });
    // A typed address is a new start.
    window.addEventListener('hashchange', () => {
      if (!history.state) location.reload();
    });
  }

  /** The address names the page in view, so that a reload opens it again. */
  anotar(direccion: string, debajo: number): void {
    this.direccion = direccion;
    this.debajo = debajo;
    const nueva = !hayPuente() && debajo > this.posicion;
    if (nueva) this.posicion++;
    if (nueva) history.pushState(this.entrada(), '', direccion);
    else history.replaceState(this.entrada(), '', direccion);
    this.alEmpezar();
  }

  private entrada(): Entrada {
    return { posicion: this.posicion, sola: this.sola };
  }

  private async retroceder(atras: () => Promise<boolean>): Promise<void> {
    if (!this.debajo) return this.salir();
    const capa = [...document.querySelectorAll<Capa>(CAPAS)].pop();
    // What wants an answer stays, unless its opener takes this for one.
    if (capa?.backdropDismiss || capa?.matches('.con-atras')) await capa.dismiss?.();
    if (capa || !(await atras())) this.anotar(this.direccion, this.debajo);
  }

  /** Past the entries that are left over; in a tab of its own the next press closes the tab. */
  private salir(): void {
    const pasos = this.posicion + (this.sola ? 0 : 1);
    if (pasos) history.go(-pasos);
    else this.anotar(this.direccion, 0);
  }
}
