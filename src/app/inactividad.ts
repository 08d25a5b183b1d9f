import { inject, Injectable, NgZone } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { esperaDelPago } from 'src/nucleo/pagos';

/**
 * By these a customer shows to be there. Phones need their own: their keyboards press no keys
 * that can be named, and a finger that scrolls moves no mouse.
 */
const SENALES = ['keydown', 'input', 'mousemove', 'pointerdown', 'touchmove', 'visibilitychange'];

/** Tells when a customer has left the app alone for the time that the session allows. */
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
      // The window of a gateway keeps the signs of life to itself.
      const pago = esperaDelPago();
      if (pago) return esperar(pago);
      clearTimeout(this.reloj);
      this.limite = Infinity;
      if (contex.numero) this.zona.run(alVencer);
    };
    const reiniciar = () => {
      // A device that sleeps stops its timers, but not the time.
      if (Date.now() > this.limite) return vencer();
      esperar(Number(contex.timeOut));
    };
    // Outside the zone: a mouse movement must not make every page check itself.
    this.zona.runOutsideAngular(() => {
      for (const senal of SENALES) {
        document.addEventListener(senal, reiniciar, { capture: true, passive: true });
      }
      reiniciar();
    });
  }
}
