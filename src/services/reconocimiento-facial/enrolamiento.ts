import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';

/** Makes the back end know a customer by face. */
@Injectable({ providedIn: 'root' })
export class EnrolamientoProvider {
  private readonly http = inject(HttpServiceProvider);

  funEnrolamientoUsuario(solicitud: { fotoEnrolamiento: string }) {
    return this.http.post('/api/general/realizar-enrolamiento', solicitud);
  }
}
