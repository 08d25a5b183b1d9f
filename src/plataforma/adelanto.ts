import { inject, Injectable, NgZone } from '@angular/core';
import { Cargando } from './cargando';
import { REGISTRO } from './paginas';
import { hayServidor } from './red';

const PAUSA = 100;

/** Fetches the code of pages before the customer opens them, so that no tap waits for it. */
@Injectable({ providedIn: 'root' })
export class Adelanto {
  private readonly cargando = inject(Cargando);
  private readonly registro = inject(REGISTRO);
  private readonly zona = inject(NgZone);

  /**
   * In the order given, or all pages: one file after the other, and none while the customer waits
   * for an answer. It ends where the network does. What is missing comes with its page.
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
