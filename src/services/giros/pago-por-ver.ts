import { inject, Injectable, Injector } from '@angular/core';
import { pagoGastado, pagoGuardado } from 'src/nucleo/visita-guardada';
import { PagoGlic } from 'src/services/pasarelas/pago-glic';
import { resumenDeVisita } from 'src/services/pasarelas/pasarelas';
import { estadoDelCobro, pasarelaDelGiro } from './giro-pagado';

/** A payment that the customer has left behind, be it in an earlier session. */
@Injectable({ providedIn: 'root' })
export class PagoPorVer {
  private readonly injector = inject(Injector);
  private readonly pagoGlic = inject(PagoGlic);

  /** The page that tells what has become of it, once there is news. */
  async novedad(): Promise<string | undefined> {
    const resumen = resumenDeVisita();
    if (resumen === 'ResumenPagoDirectoPage' && !pagoGastado()) {
      const pasarela = pasarelaDelGiro(this.injector);
      const { estado } = await pasarela.consultar(pagoGuardado(), { alFondo: true });
      if (estadoDelCobro(estado) === 'pendiente') return undefined;
    }
    await this.pagoGlic.notificar();
    return resumen;
  }
}
