import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { Pago } from 'src/nucleo/pagos';
import { OpcionesPeticion } from 'src/services/http-service';
import { finDelPago } from './fin-pago';
import { NotificacionGlic } from './notificacion-glic';
import { PasarelaContex } from './pasarelas';
import { TransaccionesPasarelas, TransaccionPasarela } from './transacciones-pasarelas';
import { WompiService } from './wompi';

type Consulta = (pago: Pago, opciones?: OpcionesPeticion) => Promise<TransaccionPasarela>;

/** Asks for the result of a top-up. Each gateway has its own request, but all results get the same format. */
@Injectable({ providedIn: 'root' })
export class ConsultaPagos {
  private readonly notificacionGlic = inject(NotificacionGlic);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  private readonly wompiService = inject(WompiService);

  private readonly consultas: Record<PasarelaContex, Consulta> = {
    PAYU: async ({ id: idTransaccion }, opciones) => {
      const transaccion = await this.transaccionesPasarelas.funConsultaInfoPagoPasarela(
        { idTransaccion },
        opciones,
      );
      // PayU may also send the state in lower case.
      return { ...transaccion, estado: transaccion.estado?.toUpperCase() };
    },
    P2P: ({ id: idTransaccion }, opciones) =>
      this.transaccionesPasarelas.funConsultaInfoPagoPasarelaP2P({ idTransaccion }, opciones),
    GLIC: async (pago, opciones) => {
      const aviso = await this.notificacionGlic.notificar(pago, opciones).then(
        () => undefined,
        (fallo: unknown) => ({ fallo }),
      );
      const transaccion = await this.transaccionesPasarelas.funConsultarTransaccionGlic(
        { idTransaccion: pago.id },
        opciones,
      );
      // The back end rejects a notification that it has already received. So this error only matters if the
      // payment is still pending.
      if (aviso && finDelPago(transaccion.estado) === 'pendiente') throw aviso.fallo;
      return transaccion;
    },
    WOMPI: async ({ id: transaccionId }, opciones) => {
      const subproductoId = Number(constantesProviders.SUBPRODUCTO_COMPRA_PIN_WOMPI);
      const { fechaTiempo, direccionIP, autorizacion, ...resto } =
        await this.wompiService.funConsultaTransaccionWompi(
          { transaccionId, subproductoId },
          opciones,
        );
      return {
        ...resto,
        fechaHoraTr: fechaTiempo,
        ipAddress: direccionIP,
        cus: autorizacion,
        moneda: 'COP',
      };
    },
  };

  consultar(pago: Pago, opciones?: OpcionesPeticion): Promise<TransaccionPasarela> {
    return this.consultas[pago.pasarela as PasarelaContex](pago, opciones);
  }
}
