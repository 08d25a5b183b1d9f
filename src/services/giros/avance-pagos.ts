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
 * Moves the payments on that wait in this browser, whichever window, session or reload they come from.
 * The page of their outcome tells the customer, who is led there by the gateway or by the home page.
 */
@Injectable({ providedIn: 'root' })
export class AvancePagos {
  private readonly consultaPagos = inject(ConsultaPagos);
  private readonly injector = inject(Injector);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  /** When the app was opened. */
  private readonly desde = Date.now() - performance.now();

  /** The first payment of which the customer must hear: a slow gateway keeps no other one waiting. */
  novedad(): Promise<Pago | undefined> {
    const noticias = pagos.suyos().map(async (pago) => {
      const hayNoticia = await this.hayNoticia(pago);
      // Meanwhile the customer may have read it in another window.
      if (!hayNoticia || !pagos.buscar(pago.id)) throw new Error('No news');
      return pago;
    });
    // What can't be asked for now is asked for on the next visit.
    return Promise.any(noticias).catch(() => undefined);
  }

  /** Whichever window comes first ends a giro's payment: it sends the giro, or gives it up. */
  async tomarGiro({ id }: Pago, acabar: (pago: Pago) => unknown): Promise<boolean> {
    const esSuyo = await enTurno(`pago-${id}`, async () => {
      const pago = pagos.buscar(id);
      if (!pago?.datosGiros) return false;
      await acabar(pago);
      return true;
    });
    return !!esSuyo;
  }

  /** The back end hears that a paid giro won't go; without a network it hears so later. */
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
      // Who has closed the session knows that it won't go.
      if (pago.giroPerdido && fin === 'rechazado') pagos.olvidar(pago);
      return fin === 'aprobado' || (fin === 'rechazado' && !!pago.datosGiros);
    }
    // Who has closed the window in which he was paying hears how it stands.
    if (!pago.visto && pago.cuando < this.desde) return true;
    const fin = finDelPago((await this.consultaPagos.consultar(pago, AL_FONDO)).estado);
    // He may have given it up himself. In another window he may still pay, and bring a signed answer.
    if (fin === 'rechazado' && pago.visto) pagos.olvidar(pago);
    return fin === 'aprobado';
  }
}
