import { inject, Injectable, Injector } from '@angular/core';
import { Pago, pagos, retomarPago } from 'src/nucleo/pagos';
import { PagoGlic } from 'src/services/pasarelas/pago-glic';
import { resumenDelPago } from 'src/services/pasarelas/pasarelas';
import { estadoDelCobro, pasarelaDelGiro } from './giro-pagado';

/** The payments that the customer has left behind, be it in an earlier session. */
@Injectable({ providedIn: 'root' })
export class PagoPorVer {
  private readonly injector = inject(Injector);
  private readonly pagoGlic = inject(PagoGlic);
  /** When the app was opened. */
  private readonly desde = Date.now() - performance.now();

  /** The page that tells what has become of the first one of which there is news. */
  async novedad(): Promise<string | undefined> {
    for (const pago of pagos.suyos()) {
      // What can't be asked for now is asked for on the next visit.
      if (!(await this.hayNoticia(pago).catch(() => false))) continue;
      retomarPago(pago);
      return resumenDelPago();
    }
    return undefined;
  }

  private async hayNoticia(pago: Pago): Promise<boolean> {
    if (pago.datosGiros) {
      const pasarela = pasarelaDelGiro(this.injector, pago);
      const { estado, procesado } = await pasarela.consultar(pago.id, { alFondo: true });
      return !!procesado || estadoDelCobro(estado) !== 'pendiente';
    }
    if (await this.pagoGlic.notificar(pago)) return true;
    // Whoever began it later is still paying, in another window.
    return !pago.visto && pago.cuando < this.desde;
  }
}
