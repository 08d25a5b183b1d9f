/*
 * Changes the customer's PIN with one request that carries the current and the new one; the answer
 * reports in `cambioClaveExitoso` whether the change took effect.
 */
import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';

@Injectable({ providedIn: 'root' })
export class CambioClaveProvider {
  private readonly http = inject(HttpServiceProvider);

  /** Both PINs are encoded, as `getContrasena` returns them. */
  cambiarClave(solicitud: { clave: string; claveNueva: string }) {
    return this.http.post<{ cambioClaveExitoso: boolean; mensaje: string }>(
      '/api/billetera/cambiar-clave',
      solicitud,
    );
  }
}
