import { inject, Injectable, NgZone } from '@angular/core';

/** By then a press that was no tap has brought no click, and won't any more. */
const ESPERA_CLIC = 400;

/**
 * Whether something on the page is being pressed. A tap moves the focus before it clicks:
 * what the field that is left sets off, such as its message or a request, must neither
 * cover nor move what the finger is on.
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
      // What has waited is drawn now.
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
