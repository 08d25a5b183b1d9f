import { inject, Injectable } from '@angular/core';
import { Lugar } from '../georreferenciacion';
import { HttpServiceProvider } from '../http-service';
import { SolicitudTercero } from './solicitud-giro';

@Injectable({ providedIn: 'root' })
export class BeneficiarioInformatioGirosProvider {
  private readonly http = inject(HttpServiceProvider);

  /** Enters a person into the network's registry. */
  funCrearTerceros(solicitud: SolicitudTercero) {
    return this.http.post('/api/giros/crear-tercero', solicitud);
  }

  /** Tells the giros where the customer is. */
  funGuardarTerceroInit(lugar: Lugar) {
    return this.http.post('/api/giros/guardar-tercero-init', lugar);
  }
}
