import { inject, Injectable, Injector } from '@angular/core';
import { anotarEnterado, Pago, pagos } from 'src/nucleo/pagos';
import { enTurno } from 'src/plataforma/turnos';
import { esRechazo } from 'src/services/pagina-base';
import { ConsultaPagos } from 'src/services/pasarelas/consulta-pagos';
import { finDelPago } from 'src/services/pasarelas/fin-pago';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { pasarelaDelGiro } from './giro-pagado';

const AL_FONDO = { alFondo: true };

/**
 * Checks the payments that are stored in this browser, also those from another tab or an earlier session. The
 * home page then shows a result that the customer may not know yet. If a payment is for a giro, only one tab
 * can send the giro.
 */
@Injectable({ providedIn: 'root' })
export class AvancePagos {
  private readonly consultaPagos = inject(ConsultaPagos);
  private readonly injector = inject(Injector);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  /** The time when the app was loaded. */
  private readonly desde = Date.now() - performance.now();

  /**
   * Returns a payment with a result that the customer may not know yet, if there is one. All payments are
   * checked at the same time, so a slow gateway doesn't delay the others.
   */
  novedad(): Promise<Pago | undefined> {
    const noticias = pagos.suyos().map(async (pago) => {
      const hayNoticia = await this.hayNoticia(pago);
      // The customer may have seen the result in another tab meanwhile.
      if (!hayNoticia || !pagos.buscar(pago.id)) throw new Error('No news');
      return pago;
    });
    // A payment that can't be checked now is checked again with the next call.
    return Promise.any(noticias).catch(() => undefined);
  }

  /**
   * Runs `acabar`, which sends the giro of a payment or gives it up. Only one tab can do this. Returns false
   * if another tab was faster.
   */
  async tomarGiro({ id }: Pago, acabar: (pago: Pago) => unknown): Promise<boolean> {
    const esSuyo = await enTurno(`pago-${id}`, async () => {
      const pago = pagos.buscar(id);
      if (!pago?.datosGiros) return false;
      await acabar(pago);
      return true;
    });
    return !!esSuyo;
  }

  /**
   * Tells the back end that a paid giro won't be sent. If the request fails, the app repeats it later. It
   * doesn't repeat a request that the back end has rejected.
   */
  notificarGiroPerdido(pago: Pago): Promise<void> {
    const solicitud = { transaccionIdPasarela: pago.id };
    return enTurno(`pago-${pago.id}`, async () => {
      const { giroPerdido } = pagos.buscar(pago.id) ?? {};
      if (!giroPerdido || giroPerdido.servidor) return;
      try {
        await this.transaccionesPasarelas.funEnviarNotifGiroSinConcluir(solicitud, {
          ...AL_FONDO,
          aTodos: true,
        });
      } catch (fallo) {
        if (!esRechazo(fallo)) return;
      }
      anotarEnterado(pago, 'servidor');
    });
  }

  private async hayNoticia(pago: Pago): Promise<boolean> {
    if (pago.giroPerdido?.cliente) {
      await this.notificarGiroPerdido(pago);
      return false;
    }
    if (pago.datosGiros || pago.giroPerdido) {
      const pasarela = pasarelaDelGiro(this.injector, pago);
      const { estado, procesado } = await pasarela.consultar(pago.id, AL_FONDO);
      const fin = procesado ? 'aprobado' : finDelPago(estado);
      // The giro isn't sent and the payment was rejected, so the customer has lost no money.
      if (pago.giroPerdido && fin === 'rechazado') pagos.olvidar(pago);
      return fin === 'aprobado' || (fin === 'rechazado' && !!pago.datosGiros);
    }
    // The payment began before the app was loaded, so the customer may not have seen any result yet.
    if (!pago.visto && pago.cuando < this.desde) return true;
    const fin = finDelPago((await this.consultaPagos.consultar(pago, AL_FONDO)).estado);
    if (pago.sinResultado) return fin !== 'pendiente';
    // If the customer has already seen this payment as pending, the app doesn't report its rejection. If they
    // haven't seen it, they may still be at the gateway in another tab, and the payment must stay stored.
    if (fin === 'rechazado' && pago.visto) pagos.olvidar(pago);
    return fin === 'aprobado';
  }
}
