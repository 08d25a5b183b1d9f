import { inject, Injectable } from '@angular/core';
import { Lugar } from '../georreferenciacion';
import { HttpServiceProvider } from '../http-service';

@Injectable({ providedIn: 'root' })
export class BeneficiarioInformatioGirosProvider {
  private readonly http = inject(HttpServiceProvider);

  /** Tells the giros where the customer is. */
  funGuardarTerceroInit(lugar: Lugar) {
    return this.http.post('/api/giros/guardar-tercero-init', lugar);
  }
}
