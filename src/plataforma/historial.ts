import { Injectable } from '@angular/core';
import { hayPuente } from './telefono';

/** The data that the app stores in each of its entries in the browser's history. */
interface Entrada {
  /** The number of the app's entries before this one. */
  posicion: number;
  /** The app was opened in a new browser tab, so there is no other site to go back to. */
  sola: boolean;
}

/**
 * Everything that can cover the page: the loading layer, modals and option lists. Closed modals and lists may
 * stay in the document, with the class `overlay-hidden`.
 */
const CAPAS = '.cargando, :is(ion-modal, ion-alert, ion-popover):not(.overlay-hidden)';
type Capa = HTMLElement & Partial<Pick<HTMLIonAlertElement, 'backdropDismiss' | 'dismiss'>>;

/** The number of entries before that of the visible page. Each press uses one until the app has answered. */
const ENTRADAS_ANTERIORES = 5;

/**
 * Makes the browser's back button go back one page in the app. A press leads to an earlier entry of the app in
 * the browser's history. The app goes back one page, and then returns to its last entry.
 *
 * Only taps add entries. If a page adds one after a press of the back button, without a tap in between, browsers
 * skip all its entries at the next press. The customer would leave the app, and be logged out.
 */
@Injectable({ providedIn: 'root' })
export class Historial {
  private readonly sola = (history.state as Entrada | null)?.sola ?? history.length === 1;
  private posicion = (history.state as Entrada | null)?.posicion ?? 0;
  private direccion?: string;
  /** How many pages the customer can go back in the app. */
  private debajo = 0;
  /** The presses of the back button that the app hasn't answered yet. */
  private pendientes = 0;
  /** Runs when the first page opens. Until then, a press of the back button waits. */
  private alEmpezar!: () => void;
  private readonly comienzo = new Promise<void>((empezar) => (this.alEmpezar = empezar));

  /**
   * `atras` closes the side menu or goes back one page. It returns false if it could do neither. On a phone,
   * this method does nothing, because the back button asks whether to leave the app.
   */
  vigilar(atras: () => Promise<boolean>): void {
    if (hayPuente()) return;
    history.replaceState(this.entrada(), '');
    window.addEventListener('popstate', ({ state }) => {
      if (!state) return;
      const anterior = this.posicion;
      this.posicion = (state as Entrada).posicion;
      // This entry still has the address of an earlier page. The forward button doesn't reopen that page.
      this.escribir();
      if (this.posicion >= anterior) return;
      this.pendientes++;
      if (this.pendientes === 1) void this.responder(atras, anterior);
    });
    window.addEventListener('click', ({ isTrusted }) => isTrusted && this.agregar(), true);
    // The customer has typed the address of another page. The app only opens that page after a reload.
    window.addEventListener('hashchange', () => {
      if (history.state) return;
      this.posicion++;
      history.replaceState(this.entrada(), '');
      location.reload();
    });
  }

  /** Writes the address of the visible page, so that a reload opens it again. */
  anotar(direccion: string, debajo: number): void {
    this.direccion = direccion;
    this.debajo = debajo;
    this.escribir();
    this.alEmpezar();
  }

  private escribir(): void {
    history.replaceState(this.entrada(), '', this.direccion);
  }

  private agregar(): void {
    if (this.posicion >= ENTRADAS_ANTERIORES) return;
    this.posicion++;
    history.pushState(this.entrada(), '', this.direccion);
  }

  private entrada(): Entrada {
    return { posicion: this.posicion, sola: this.sola };
  }

  /**
   * Answers a press of the back button, and the presses that follow meanwhile. The customer only leaves the app
   * if there was nothing to do for any of them. Otherwise a second, impatient press would log them out.
   */
  private async responder(atras: () => Promise<boolean>, ultima: number): Promise<void> {
    await this.comienzo;
    let hizoAlgo = false;
    while (this.pendientes) {
      if (await this.retroceder(atras)) hizoAlgo = true;
      this.pendientes--;
    }
    if (!hizoAlgo) this.salir();
    // A tap may have added an entry meanwhile.
    else if (this.posicion < ultima) history.go(ultima - this.posicion);
  }

  /**
   * Returns false if there was nothing to do. An open modal, such as a receipt, must not disappear unread, so the
   * customer stays in the app even if the back button can't close it.
   */
  private async retroceder(atras: () => Promise<boolean>): Promise<boolean> {
    // If the home page is already opening, `atras` waits for it and returns false, and `this.debajo` is then 0.
    const { debajo } = this;
    const capa = [...document.querySelectorAll<Capa>(CAPAS)].pop();
    // The back button only closes a modal that also closes after a tap outside, or has the class `con-atras`.
    if (capa?.backdropDismiss || capa?.matches('.con-atras')) await capa.dismiss?.();
    return !!capa || (await atras()) || debajo > 0;
  }

  /**
   * Goes back to the site before the app. In a new browser tab there is none, so it goes back to the app's
   * first entry. The next press of the back button then closes the tab.
   */
  private salir(): void {
    const pasos = this.posicion + (this.sola ? 0 : 1);
    if (pasos) history.go(-pasos);
  }
}
