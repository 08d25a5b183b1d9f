/** A giro that has been paid at a gateway: what each one says of the payment, and is told of the giro. */
import { inject, Injectable, Type } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { WompiService } from 'src/services/compra-pin/wompi';
import { TransaccionesProvider } from 'src/services/transacciones';
import { EnviarGiroDto } from './solicitud-giro';

/** Only an approved payment lets its giro go; one that isn't known may still come through. */
export type EstadoCobro = 'aprobado' | 'rechazado' | 'pendiente';

const ESTADOS: Record<string, EstadoCobro | undefined> = {
  APPROVED: 'aprobado',
  APROBADA: 'aprobado',
  FAILED: 'rechazado',
  REJECTED: 'rechazado',
  RECHAZADA: 'rechazado',
};

export function estadoDelCobro(estado: string | undefined): EstadoCobro {
  return ESTADOS[estado?.toUpperCase() ?? ''] ?? 'pendiente';
}

export interface Cobro {
  estado: string;
  saldo: string | number;
  /** The back end has sent the giro by itself. */
  procesado?: boolean;
}

export interface PasarelaGiro {
  readonly rechazada: string;
  consultar(idTransaccion: number): Promise<Cobro>;
  /** The giro as this gateway's payments send it. */
  giroPagado(giro: EnviarGiroDto): EnviarGiroDto;
  /** Ties the payment to the giro that it has paid for. */
  registrar(idTransaccion: number, giro: EnviarGiroDto, transaccionIdOrigen: Id): Promise<unknown>;
}

@Injectable({ providedIn: 'root' })
class GiroPorWompi implements PasarelaGiro {
  private readonly wompiService = inject(WompiService);
  private readonly subproductoId = constantesProviders.SUBPRODUCTO_ENVIO_GIRO_WOMPI;
  readonly rechazada = 'Transacción rechazada';

  async consultar(transaccionId: number): Promise<Cobro> {
    const { estado, saldoActual, esAutomatica } =
      await this.wompiService.funConsultaTransaccionWompi({
        transaccionId,
        subproductoId: Number(this.subproductoId),
      });
    return { estado, saldo: saldoActual, procesado: esAutomatica === true };
  }

  giroPagado(giro: EnviarGiroDto): EnviarGiroDto {
    return { ...giro, subproductoId: this.subproductoId };
  }

  registrar(transaccionIdPasarela: number, giro: EnviarGiroDto, transaccionIdOrigen: Id) {
    return this.wompiService.funRegistrarPagoDirectoWompi({
      transaccionIdPasarela,
      transaccionIdOrigen: Number(transaccionIdOrigen),
      subProductoId: Number(this.subproductoId),
      ciudadId: Number(giro.ciudadId),
      departamentoId: Number(giro.departamentoId),
      colaboradorId: Number(giro.colaboradorId),
    });
  }
}

@Injectable({ providedIn: 'root' })
class GiroPorP2p implements PasarelaGiro {
  private readonly transaccionProvider = inject(TransaccionesProvider);
  readonly rechazada = 'Transacción fallida';

  async consultar(transaccionIdPasarela: number): Promise<Cobro> {
    const { estado, saldoBilletera } =
      await this.transaccionProvider.funConsultaInfoPagoDirectoPasarela({ transaccionIdPasarela });
    return { estado, saldo: saldoBilletera };
  }

  giroPagado(giro: EnviarGiroDto): EnviarGiroDto {
    return giro;
  }

  registrar(transaccionIdPasarela: number, giro: EnviarGiroDto, transaccionIdOrigen: Id) {
    const { subproductoId: subProductoId, ciudadId, departamentoId, colaboradorId } = giro;
    return this.transaccionProvider.funRegistrarPagoDirecto({
      transaccionIdPasarela,
      transaccionIdOrigen,
      subProductoId,
      ciudadId,
      departamentoId,
      colaboradorId,
    });
  }
}

export function pasarelaDelGiro(pasarela: unknown): Type<PasarelaGiro> {
  return pasarela === 'WOMPI' ? GiroPorWompi : GiroPorP2p;
}
