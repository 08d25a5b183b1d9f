/**
 * Giros that are paid at a gateway. Each gateway has its own requests for the result of the payment, and for
 * telling the back end which giro belongs to the payment.
 */
import { inject, Injectable, Injector, Type } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { Pago } from 'src/nucleo/pagos';
import { OpcionesPeticion } from 'src/services/http-service';
import { pasarelaDeGiros, PasarelaGiros } from 'src/services/pasarelas/pasarelas';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { WompiService } from 'src/services/pasarelas/wompi';
import { EnviarGiroDto } from './solicitud-giro';

/** The back end's answer about a payment. `saldo` is the balance of the wallet. */
export interface PagoDeGiro {
  estado?: string;
  saldo: string | number;
  /** The back end has already sent the giro itself. */
  procesado?: boolean;
}

export interface PasarelaGiro {
  readonly rechazada: string;
  consultar(idTransaccion: number, opciones?: OpcionesPeticion): Promise<PagoDeGiro>;
  /** Returns the request for the giro. For Wompi, it contains another subproduct. */
  giroPagado(giro: EnviarGiroDto): EnviarGiroDto;
  /** Tells the back end which giro belongs to the payment. */
  registrar(idTransaccion: number, giro: EnviarGiroDto, transaccionIdOrigen: Id): Promise<unknown>;
}

@Injectable({ providedIn: 'root' })
class GiroPorWompi implements PasarelaGiro {
  private readonly wompiService = inject(WompiService);
  private readonly subproductoId = Number(constantesProviders.SUBPRODUCTO_ENVIO_GIRO_WOMPI);
  readonly rechazada = 'Transacción rechazada';

  async consultar(transaccionId: number, opciones?: OpcionesPeticion): Promise<PagoDeGiro> {
    const { estado, saldoActual, esAutomatica } =
      await this.wompiService.funConsultaTransaccionWompi(
        { transaccionId, subproductoId: this.subproductoId },
        opciones,
      );
    return { estado, saldo: saldoActual, procesado: esAutomatica === true };
  }

  giroPagado(giro: EnviarGiroDto): EnviarGiroDto {
    return { ...giro, subproductoId: this.subproductoId };
  }

  registrar(transaccionIdPasarela: number, giro: EnviarGiroDto, transaccionIdOrigen: Id) {
    return this.wompiService.funRegistrarPagoDirectoWompi({
      transaccionIdPasarela,
      transaccionIdOrigen: Number(transaccionIdOrigen),
      subProductoId: this.subproductoId,
      ciudadId: Number(giro.ciudadId),
      departamentoId: Number(giro.departamentoId),
      colaboradorId: Number(giro.colaboradorId),
    });
  }
}

@Injectable({ providedIn: 'root' })
class GiroPorP2p implements PasarelaGiro {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  readonly rechazada = 'Transacción fallida';

  async consultar(transaccionIdPasarela: number, opciones?: OpcionesPeticion): Promise<PagoDeGiro> {
    const { estado, saldoBilletera } =
      await this.transaccionesPasarelas.funConsultaInfoPagoDirectoPasarela(
        { transaccionIdPasarela },
        opciones,
      );
    return { estado, saldo: saldoBilletera };
  }

  giroPagado(giro: EnviarGiroDto): EnviarGiroDto {
    return giro;
  }

  registrar(transaccionIdPasarela: number, giro: EnviarGiroDto, transaccionIdOrigen: Id) {
    const { subproductoId: subProductoId, ciudadId, departamentoId, colaboradorId } = giro;
    return this.transaccionesPasarelas.funRegistrarPagoDirecto({
      transaccionIdPasarela,
      transaccionIdOrigen,
      subProductoId,
      ciudadId,
      departamentoId,
      colaboradorId,
    });
  }
}

const PASARELAS_GIRO: Record<PasarelaGiros, Type<PasarelaGiro>> = {
  P2P: GiroPorP2p,
  WOMPI: GiroPorWompi,
};

/** Uses the gateway of the payment. The customer may have chosen another one since then. */
export function pasarelaDelGiro(injector: Injector, pago?: Pago): PasarelaGiro {
  return injector.get(PASARELAS_GIRO[pasarelaDeGiros(pago?.pasarela)]);
}
