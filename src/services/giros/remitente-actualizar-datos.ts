/*
 * Posts changes to a person's registered data, or just a new mobile number. Neither method
 * declares a type for the answer, so callers shouldn't read fields from it.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { SolicitudActualizacion } from './solicitud-giro';

@Injectable({ providedIn: 'root' })
export class RemitenteActualizarDatosProvider {
  private readonly http = inject(HttpServiceProvider);

  funActualizarTercero(solicitud: SolicitudActualizacion) {
    return this.http.post('/api/giros/actualizar-tercero', solicitud);
  }

  funActualizarNumeroContacto(solicitud: { celular: string; colaboradorId: Id | undefined }) {
    return this.http.post('/api/giros/actualizar-numero-contacto', solicitud);
  }
}
