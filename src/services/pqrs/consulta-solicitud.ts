import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { estrellaAVacio } from './solicitud';

/** The back end returns "*" for a missing value. Only `cun` can be missing in a complaint that exists. */
export interface EstadoSolicitud {
  TiempoCreacion?: string | number;
  numeroCaso?: Id;
  estado?: string;
  codigoCun?: string;
  cun?: string;
}

/** A complaint that exists. `cun` is empty if the complaint has no such number. */
export interface EstadoConsultado {
  tiempoCreacion?: string | number;
  numeroCaso?: Id;
  estado?: string;
  cun?: string;
}

export function estadoConsultado(respuesta: EstadoSolicitud): EstadoConsultado | undefined {
  const { TiempoCreacion: tiempoCreacion, numeroCaso, estado, codigoCun, cun } = respuesta;
  if ([tiempoCreacion, numeroCaso, estado, codigoCun].includes('*')) return undefined;
  return { tiempoCreacion, numeroCaso, estado, cun: cun && estrellaAVacio(cun) };
}

@Injectable({ providedIn: 'root' })
export class ConsultaSolicitudPQR {
  private readonly http = inject(HttpServiceProvider);

  /**
   * The customer needs only one of the two numbers, `idCaso` or `numeroCun`. The other one is sent
   * as an empty text.
   */
  funConsultarSolicitud(solicitud: {
    idCaso: string;
    numeroCun: string;
    numeroIdentificacion: string;
    codigoRecaptcha: string;
  }) {
    return this.http.post<EstadoSolicitud>('/api/careCloud/consultar-solicitud', solicitud);
  }
}
