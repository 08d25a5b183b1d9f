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
/**
 * While one of these is visible, the back button doesn't leave the app. Otherwise a modal such as a receipt
 * could disappear unread, and a customer who goes back while a page opens would be logged out.
 */
const IMPIDEN_SALIR = '.cargando, ion-modal:not(.overlay-hidden), ion-menu.show-menu';
type Capa = HTMLElement & Partial<Pick<HTMLIonAlertElement, 'backdropDismiss' | 'dismiss'>>;

/**
 * Makes the browser's back button go back one page in the app. For this, each new page adds an entry to the
 * browser's history. The app's own back button doesn't remove that entry, so the next page uses it again.
 */
@Injectable({ providedIn: 'root' })
export class Historial {
  private readonly sola = (history.state as Entrada | null)?.sola ?? history.length === 1;
  private posicion = (history.state as Entrada | null)?.posicion ?? 0;
  private direccion = '';
  /** How many pages the customer can go back in the app. */
  private debajo = 0;
  /** Runs when the first page opens. Until then, a press of the back button waits. */
  private alEmpezar!: () => void;
  private ultimoPaso = new Promise<void>((empezar) => (this.alEmpezar = empezar));

  /**
   * `atras` goes back one page. It returns false if the page stays, for example if only the side menu has
   * closed. On a phone, this method does nothing, because the back button asks whether to leave the app.
   */
  vigilar(atras: () => Promise<boolean>): void {
    if (hayPuente()) return;
    // If the app opens on a page of a flow, `anotar` adds a second entry. The back button then returns to this
    // first entry, and the home page opens.
    history.replaceState(this.entrada(), '');
    window.addEventListener('popstate', ({ state }) => {
      if (!state) return;
      const { posicion } = state as Entrada;
      const retrocede = posicion < this.posicion;
      this.posicion = posicion;
      this.ultimoPaso = this.ultimoPaso.then(() =>
        // The forward button doesn't reopen closed pages. The address of the visible page is written again.
        retrocede ? this.retroceder(atras) : this.anotar(this.direccion, this.debajo),
      );
    });
    // The customer has typed the address of another page. The app only opens that page after a reload.
    window.addEventListener('hashchange', () => {
      if (!history.state) location.reload();
    });
  }

  /**
   * Writes the address of the visible page, so that a reload opens it again. At least `entradas` entries of the
   * app then lie before it in the browser's history.
   */
  anotar(direccion: string, debajo: number, entradas = debajo): void {
    this.direccion = direccion;
    this.debajo = debajo;
    const nueva = !hayPuente() && entradas > this.posicion;
    if (nueva) this.posicion++;
    if (nueva) history.pushState(this.entrada(), '', direccion);
    else history.replaceState(this.entrada(), '', direccion);
    this.alEmpezar();
  }

  private entrada(): Entrada {
    return { posicion: this.posicion, sola: this.sola };
  }

  private async retroceder(atras: () => Promise<boolean>): Promise<void> {
    if (!this.debajo && !document.querySelector(IMPIDEN_SALIR)) return this.salir();
    const capa = [...document.querySelectorAll<Capa>(CAPAS)].pop();
    // The back button only closes a modal that also closes after a tap outside, or has the class `con-atras`.
    if (capa?.backdropDismiss || capa?.matches('.con-atras')) await capa.dismiss?.();
    if (!capa && (await atras())) return;
    // On the home page, this press may have used the last entry. The next press would then leave the app.
    this.anotar(this.direccion, this.debajo, Math.max(this.debajo, 1));
  }

  /**
   * Goes back to the site before the app. In a new browser tab there is none, so it goes back to the app's
   * first entry. The next press of the back button then closes the tab.
   */
  private salir(): void {
    const pasos = this.posicion + (this.sola ? 0 : 1);
    if (pasos) history.go(-pasos);
    else this.anotar(this.direccion, 0);
  }
}
