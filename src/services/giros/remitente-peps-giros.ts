import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';
import { SolicitudPeps } from './respuesta-peps';

/** What senders answer about public offices. */
@Injectable({ providedIn: 'root' })
export class RemitentePepsGirosProviders {
  private readonly http = inject(HttpServiceProvider);

  funGuardarPeps(solicitud: SolicitudPeps) {
    return this.http.post('/api/giros/guardar-peps', solicitud);
  }

  /** The answer as the questions' page has saved it. */
  funGuardarTerceroPeps(objPeps: unknown) {
    return this.http.post('/api/giros/guardar-tercero-peps', objPeps);
  }
}
