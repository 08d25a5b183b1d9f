/*
 * Queries the agencies near a position and opens the map page. `abrirMapa` obtains the position
 * first and hands it to the page as a parameter; it doesn't request the agencies itself.
 */
import { inject, Injectable } from '@angular/core';
import { Parametros } from 'src/plataforma/vistas';
import { AlertaProvider } from 'src/services/alerta';
import { GeorreferenciacionProvider } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { FalloPropio } from 'src/services/respuesta-error';

export interface AgenciaCercana {
  /**
   * Coordinates may arrive as text, so convert them before calculating.
   */
  geoLatitud: number | string;
  geoLongitud: number | string;
  nombre: string;
  direccion?: string;
  /** `nombreLogo` is a file name under "assets/imgs/logos/". */
  colaborador?: { nombreLogo?: string };
}

@Injectable({ providedIn: 'root' })
export class DondeEstamosProvider {
  private readonly http = inject(HttpServiceProvider);
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly georreferenciacionProvider = inject(GeorreferenciacionProvider);

  funConsultarAgenciasPorUbicacion(solicitud: { geoLatitud: number; geoLongitud: number }) {
    return this.http.post<{ listaAgencias?: AgenciaCercana[] }>(
      '/api/jerarquia/consulta-agencia-por-ubicacion',
      solicitud,
    );
  }

  async abrirMapa(nav: { push(pagina: string, parametros: Parametros): unknown }): Promise<void> {
    try {
      const position = await this.georreferenciacionProvider.pedirPosicion();
      // Reached only with a position. The `await` also brings a rejected navigation into the
      // `catch`, so the promise doesn't tell the caller whether the map opened.
      await nav.push('DondeEstamosPage', { position });
    } catch (fallo) {
      void this.alertaProvider.informacion({ mensaje: (fallo as FalloPropio).mensaje });
    }
  }
}
