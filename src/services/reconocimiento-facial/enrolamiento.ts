import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';

/** Enrols a customer: the back end keeps the photo for later face checks. */
@Injectable({ providedIn: 'root' })
export class EnrolamientoProvider {
  private readonly http = inject(HttpServiceProvider);

  funEnrolamientoUsuario(solicitud: { fotoEnrolamiento: string }) {
    return this.http.post('/api/general/realizar-enrolamiento', solicitud);
  }
}
