import { inject, Injectable, NgZone } from '@angular/core';
import { contex } from './contex';

/** Tells when a customer has left the app alone for the time that the session allows. */
@Injectable({ providedIn: 'root' })
export class Inactividad {
  private readonly zona = inject(NgZone);
  private reloj?: ReturnType<typeof setTimeout>;

  vigilar(alVencer: () => void): void {
    // Outside the zone: a mouse movement must not make every page check itself.
    this.zona.runOutsideAngular(() => {
      const reiniciar = () => {
        clearTimeout(this.reloj);
        this.reloj = setTimeout(() => {
          if (contex.numero) this.zona.run(alVencer);
        }, Number(contex.timeOut));
      };
      document.addEventListener('mousemove', reiniciar);
      document.addEventListener('keypress', reiniciar);
      window.addEventListener('load', reiniciar);
    });
  }
}
