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
   * Fetches the given pages, or all of them. The files are fetched one after another, and the download pauses
   * while the customer waits for an answer, so it never slows down a request. If the server can't be reached,
   * the download stops. The other pages are then fetched when the customer opens them.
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
