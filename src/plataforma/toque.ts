import { inject, Injectable, NgZone } from '@angular/core';

/** After a press, the browser sends the click within this time, or not at all. */
const ESPERA_CLIC = 400;

/**
 * Tells whether the customer is pressing something on the page. A tap moves the focus before it clicks. The
 * field that loses the focus may start a request or show a message, and neither may cover or move the button
 * under the finger.
 */
@Injectable({ providedIn: 'root' })
export class Toque {
  enCurso = false;

  constructor() {
    const zona = inject(NgZone);
    let reloj: ReturnType<typeof setTimeout> | undefined;
    const terminar = () => {
      clearTimeout(reloj);
      if (!this.enCurso) return;
      this.enCurso = false;
      // Updates the parts of the screen that have waited for the end of the tap.
      zona.run(() => undefined);
    };
    zona.runOutsideAngular(() => {
      const empezar = ({ target }: Event) => {
        clearTimeout(reloj);
        this.enCurso = !(target as Element).closest?.('.cargando');
      };
      window.addEventListener('pointerdown', empezar, true);
      window.addEventListener('pointerup', () => (reloj = setTimeout(terminar, ESPERA_CLIC)), true);
      window.addEventListener('pointercancel', terminar, true);
      window.addEventListener('click', terminar, true);
    });
  }
}
