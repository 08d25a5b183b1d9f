/*
 * Turns the transfer that the customer has entered into a request, works out the prices to show,
 * and sends the request. The pages share one `ObjTransferencias`: `solicitudEntreBilleteras`
 * builds the body from it and `precioTransferencia` formats its amounts. Both are plain functions,
 * and only the provider talks to the back end.
 */
import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { monedaConComas } from 'src/services/formatos';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import {
  lugarDeVenta,
  LugarVenta,
  RespuestaPantalla,
  RespuestaVenta,
} from 'src/services/respuesta-pantalla';

export interface ObjTransferencias {
  nombre: string;
  /** Contains both surnames. */
  apellido: string;
  /** In whole pesos and without separators, such as "20000". */
  valorTransferencia: string;
  costoTransaccion: string | number;
  billeteraDestino: string;
  /**
   * Must be present but may be undefined, so the compiler makes whoever builds the object think
   * about a missing id.
   */
  propietarioSistemaId: Id | undefined;
  // Known only after the transfer.
  fecha?: string;
  hora?: string;
}

interface SolicitudTransferencia extends LugarVenta {
  billeteraDestino: string;
  valor: string;
  subproductoId: string;
}

/**
 * `colaboradorId` comes after the spread so that the owner's id wins over one from
 * `lugarDeVenta()`. `valor` is the amount without the cost, so the total never goes out in this
 * request.
 */
export function solicitudEntreBilleteras(transferencia: ObjTransferencias): SolicitudTransferencia {
  return {
    ...lugarDeVenta(),
    billeteraDestino: transferencia.billeteraDestino,
    valor: transferencia.valorTransferencia,
    subproductoId: constantesProviders.SUBPRODUCTO_TRANSFERENCIA,
    colaboradorId: transferencia.propietarioSistemaId,
  };
}

/**
 * Without `Number`, text would be joined instead of added. A value with a comma, such as "20,000",
 * would give NaN.
 */
export const totalTransferencia = (transferencia: ObjTransferencias): number =>
  Number(transferencia.valorTransferencia) + Number(transferencia.costoTransaccion);

export function precioTransferencia(transferencia: ObjTransferencias) {
  return {
    costo: monedaConComas(transferencia.costoTransaccion),
    total: monedaConComas(totalTransferencia(transferencia)),
  };
}

@Injectable({ providedIn: 'root' })
export class ResumenTransferenciasProvider {
  private readonly http = inject(HttpServiceProvider);

  funRealizarTransferencia(solicitud: SolicitudTransferencia) {
    return this.http.post<RespuestaVenta & { fecha: string; hora: string }>(
      '/api/transferencia/realizar-transferencia',
      solicitud,
    );
  }

  /** `propietarioSistemaId` is null if the customer can't use transfers. */
  funAbrirPantallaTransferencia(lugar: Lugar) {
    return this.http.post<RespuestaPantalla & { propietarioSistemaId: Id | null }>(
      '/api/transferencia/abrir-pantalla-transferencia',
      lugar,
      { conNulos: true },
    );
  }
}
