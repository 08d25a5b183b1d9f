import { inject, Injectable, NgZone } from '@angular/core';
import { Cargando } from './cargando';
import { REGISTRO } from './paginas';
import { hayServidor } from './red';

const PAUSA = 100;

/** Fetches the code of pages before the customer opens them, so that a tap needn't wait for it. */
@Injectable({ providedIn: 'root' })
export class Adelanto {
  private readonly cargando = inject(Cargando);
  private readonly registro = inject(REGISTRO);
  private readonly zona = inject(NgZone);

  /**
   * Fetches the given pages, or all of them. The files come one at a time and pause while the customer waits
   * for an answer, so they never slow down a request. Without a server the rest is left for the taps that
   * need it.
   */
  traer(paginas = this.registro.map(({ nombre }) => nombre)): Promise<void> {
    return this.zona.runOutsideAngular(async () => {
      for (const pagina of paginas) {
        while (this.cargando.visible) await new Promise((seguir) => setTimeout(seguir, PAUSA));
        try {
          await this.registro.find(({ nombre }) => nombre === pagina)?.cargar();
        } catch {
          if (!(await hayServidor())) return;
        }
      }
    });
  }
}
