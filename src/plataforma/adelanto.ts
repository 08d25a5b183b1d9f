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
   * Fetches the given pages, or all of them, one after another. While the loading layer is visible, no other
   * page is fetched, because that would slow down the request that the customer is waiting for. If the server
   * can't be reached, the download stops. A missing page is loaded when the customer opens it.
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
