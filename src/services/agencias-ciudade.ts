import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Eslabon } from './formularios/cascada';
import { HttpServiceProvider } from './http-service';
import { IdNombre } from './registros';

export interface Departamento extends IdNombre {
  /** The code of this place in the civil registry. Identity cards contain the same code. */
  codigoRegistraduria?: string;
}

export interface Ciudad extends Departamento {
  codigoDane: Id;
}

export interface InformacionAgencia {
  nombre: string;
  direccion: string;
  marcaComercial: string;
  /** The name of a file in "assets/imgs/logos/". */
  nombreLogo?: string;
}

@Injectable({ providedIn: 'root' })
export class AgenciasCiudadeProvider {
  private readonly http = inject(HttpServiceProvider);

  funConsultarDepartamento() {
    return this.http.get<{ listadoDepartamentos: Departamento[] }>(
      '/api/jerarquia/consulta-departamento',
    );
  }

  funConsultarCiudadesPorDepartamento(departamento: { id: Id }) {
    return this.http.post<{ listadoCiudades: Ciudad[] }>(
      '/api/jerarquia/consulta-ciudades-por-departamento',
      departamento,
    );
  }

  funConsultarAgenciasCiudad(solicitud: { ciudadId: Id }) {
    return this.http.post<{ listadoAgencias: IdNombre[] }>(
      '/api/jerarquia/consulta-agencias-por-ciudad',
      solicitud,
    );
  }

  funConsultarInformacionAgencia(solicitud: { agenciaId: Id }) {
    return this.http.post<InformacionAgencia>(
      '/api/jerarquia/consulta-informacion-agencia',
      solicitud,
    );
  }
}

/** The fields for a department and one of its cities. */
export interface EleccionCiudad<C extends IdNombre = Ciudad> {
  departamento: Eslabon<Departamento>;
  ciudad: Eslabon<C, Departamento>;
}

/**
 * Creates the fields for a department and a city. Both lists come from `servicio`, unless the page passes its
 * own request for the departments.
 */
export function eleccionCiudad<C extends IdNombre>(
  servicio: {
    funConsultarDepartamento(): Promise<{ listadoDepartamentos: Departamento[] }>;
    funConsultarCiudadesPorDepartamento(departamento: {
      id: Id;
    }): Promise<{ listadoCiudades: C[] }>;
  },
  pedirDepartamentos = async () => (await servicio.funConsultarDepartamento()).listadoDepartamentos,
): EleccionCiudad<C> {
  const departamento = new Eslabon(undefined, pedirDepartamentos);
  const ciudad = new Eslabon(departamento, async ({ id }) => {
    const { listadoCiudades } = await servicio.funConsultarCiudadesPorDepartamento({ id });
    return listadoCiudades;
  });
  return { departamento, ciudad };
}
