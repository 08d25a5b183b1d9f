import { inject, Injectable } from '@angular/core';
import { Aperturas } from 'src/services/aperturas';
import { RespuestaGiros, TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import type { PaginaBase } from 'src/services/pagina-base';

/**
 * Sends the opening request for cash withdrawals. The answer contains the agency and the ids that are needed to
 * request or cancel a withdrawal.
 */
@Injectable({ providedIn: 'root' })
export class AgenciaRetiro {
  private readonly aperturas = inject(Aperturas);
  private readonly transaccionesGiros = inject(TransaccionesGiros);

  consultar(pagina: PaginaBase): Promise<RespuestaGiros | undefined> {
    return this.aperturas.abrir(pagina, {
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaRetira(lugar),
      alFallar: () => pagina.navCtrl.pop(),
      // These ids aren't stored in `contex`. The customer can open another page from the account menu, and
      // that page would overwrite them.
      sinIds: true,
      sinPregunta: true,
    });
  }
}
