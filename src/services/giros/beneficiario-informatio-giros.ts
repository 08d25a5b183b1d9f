import { inject, Injectable } from '@angular/core';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { SolicitudTercero } from './solicitud-giro';

@Injectable({ providedIn: 'root' })
export class BeneficiarioInformatioGirosProvider {
  private readonly http = inject(HttpServiceProvider);

  /** Adds a person to the giro registry. */
  funCrearTerceros(solicitud: SolicitudTercero) {
    return this.http.post('/api/giros/crear-tercero', solicitud);
  }

  /**
   * Returns a function for one form. If the customer submits the form again without changes, the person isn't
   * added a second time.
   */
  altaUnica(): (solicitud: SolicitudTercero) => Promise<void> {
    let creado = '';
    return async (solicitud) => {
      const datos = JSON.stringify(solicitud);
      if (datos === creado) return;
      await this.funCrearTerceros(solicitud);
      creado = datos;
    };
  }

  /** Tells the back end where the customer is, for later giros. */
  funGuardarTerceroInit(lugar: Lugar) {
    return this.http.post('/api/giros/guardar-tercero-init', lugar);
  }
}
