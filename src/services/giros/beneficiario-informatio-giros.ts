import { inject, Injectable } from '@angular/core';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { SolicitudTercero } from './solicitud-giro';

@Injectable({ providedIn: 'root' })
export class BeneficiarioInformatioGirosProvider {
  private readonly http = inject(HttpServiceProvider);

  /** Enters a person into the network's registry. */
  funCrearTerceros(solicitud: SolicitudTercero) {
    return this.http.post('/api/giros/crear-tercero', solicitud);
  }

  /** The same for a form that may be sent again: a person is entered once for the same data. */
  altaUnica(): (solicitud: SolicitudTercero) => Promise<void> {
    let creado = '';
    return async (solicitud) => {
      const datos = JSON.stringify(solicitud);
      if (datos === creado) return;
      await this.funCrearTerceros(solicitud);
      creado = datos;
    };
  }

  /** Tells the giros where the customer is. */
  funGuardarTerceroInit(lugar: Lugar) {
    return this.http.post('/api/giros/guardar-tercero-init', lugar);
  }
}
