import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';

export interface CiudadConLogo {
  codigoDane: Id;
  nombre: string;
  /** The logo of the company that serves the city: a file name under "assets/imgs/logos/". */
  logoColaborador: string;
}

/** "O" (origen) is where a giro is sent, "D" (destino) is where it is collected. */
export type TipoOficina = 'O' | 'D';

@Injectable({ providedIn: 'root' })
export class CuantoCuestaMiGiroProvider {
  private readonly http = inject(HttpServiceProvider);

  funCargarCiudades(solicitud: { tipoOficina: TipoOficina; departamentoId: Id }) {
    return this.http.post<{ listadoCiudadesGiro: CiudadConLogo[] }>(
      '/api/giros/consulta/ciudades-giro',
      solicitud,
    );
  }

  funCuantoCuestaMiGiro(solicitud: { ciudadOrigen: Id; ciudadDestino: Id; valorGiro: string }) {
    return this.http.post<{ valorFlete: string | number; valorOtros?: string | number }>(
      '/api/giros/consulta/cuanto-cuesta-mi-giro',
      solicitud,
    );
  }
}
