import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { estrellaAVacio } from './solicitud';

/** "*" stands for what isn't there: nearly everywhere, when no complaint was found. */
export interface EstadoSolicitud {
  TiempoCreacion?: string | number;
  numeroCaso?: Id;
  estado?: string;
  codigoCun?: string;
  cun?: string;
}

/** A complaint that was found, with an empty `cun` when it has none. */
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

/** What has become of a complaint. */
@Injectable({ providedIn: 'root' })
export class ConsultaSolicitudPQR {
  private readonly http = inject(HttpServiceProvider);

  /** Either number will do; the other one goes out empty. */
  funConsultarSolicitud(solicitud: {
    idCaso: string;
    numeroCun: string;
    numeroIdentificacion: string;
    codigoRecaptcha: string;
  }) {
    return this.http.post<EstadoSolicitud>('/api/careCloud/consultar-solicitud', solicitud);
  }
}
