import { inject, Injectable, NgZone } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { esperaDelPago } from 'src/nucleo/pagos';

/**
 * These events show that the customer is active. On a phone, typing may only send `input`, and scrolling only
 * sends `touchmove`.
 */
const SENALES = ['keydown', 'input', 'mousemove', 'pointerdown', 'touchmove', 'visibilitychange'];

/** Notices when the customer has been inactive for longer than the session allows. */
@Injectable({ providedIn: 'root' })
export class Inactividad {
  private readonly zona = inject(NgZone);
  private reloj?: ReturnType<typeof setTimeout>;
  private limite = Infinity;

  vigilar(alVencer: () => void): void {
    const esperar = (espera: number) => {
      clearTimeout(this.reloj);
      this.limite = Date.now() + espera;
      this.reloj = setTimeout(vencer, espera);
    };
    const vencer = () => {
      // The app can't see whether the customer is active at a gateway, so the session lasts longer then.
      const pago = esperaDelPago();
      if (pago) return esperar(pago);
      clearTimeout(this.reloj);
      this.limite = Infinity;
      if (contex.numero) this.zona.run(alVencer);
    };
    const reiniciar = () => {
      // Timers stop while a device sleeps, so the session may have expired already.
      if (Date.now() > this.limite) return vencer();
      esperar(Number(contex.timeOut));
    };
    // Outside Angular's zone, because each mouse movement would otherwise update all pages.
    this.zona.runOutsideAngular(() => {
      for (const senal of SENALES) {
        document.addEventListener(senal, reiniciar, { capture: true, passive: true });
      }
      reiniciar();
    });
  }
}
