import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';
import { SolicitudPeps } from './respuesta-peps';

/** Submits the sender's answers to the questions about public positions. */
@Injectable({ providedIn: 'root' })
export class RemitentePepsGirosProviders {
  private readonly http = inject(HttpServiceProvider);

  funGuardarPeps(solicitud: SolicitudPeps) {
    return this.http.post('/api/giros/guardar-peps', solicitud);
  }

  /** `objPeps` is the request that the page with the questions has stored in sessionStorage. */
  funGuardarTerceroPeps(objPeps: unknown) {
    return this.http.post('/api/giros/guardar-tercero-peps', objPeps);
  }
}
