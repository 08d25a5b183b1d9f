import { inject, Injectable } from '@angular/core';
import { Lugar } from '../georreferenciacion';
import { HttpServiceProvider } from '../http-service';
import { ProductoOrbela, RespuestaJuego, SignoOrbela, Sorteo } from './juegos-registros';

export interface RespuestaOrbela extends RespuestaJuego<ProductoOrbela> {
  listadoSorteos: Sorteo[];
  listadoSignos: SignoOrbela[];
}

/** The Orbela screen, and the terms that a customer accepts before the first bet. */
@Injectable({ providedIn: 'root' })
export class OrbelaProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaOrbela(lugar: Lugar) {
    return this.http.post<RespuestaOrbela>('/api/orbela/abrir-pantalla-orbela', lugar);
  }

  funConsultaTyC_orbela(solicitud: { numero: string | null }) {
    return this.http.post<{ aceptoTyC: 'S' | 'N' }>('/api/orbela/consulta-TyC-orbela', solicitud);
  }

  funRegistrarTyC_orbela() {
    return this.http.post('/api/orbela/actualizarTyC', {});
  }
}
