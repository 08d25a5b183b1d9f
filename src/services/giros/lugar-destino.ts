/*
 * Finds where a giro can be collected, going from department to city to paying agency. Both city
 * requests start from a department, but they name its id differently (`departamentoId` and `id`)
 * and return their lists under different keys, so one can't simply replace the other.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { IdNombre } from 'src/services/registros';

export interface CiudadGiro extends IdNombre {
  codigoDaneTarn: Id;
}

export interface AgenciaPagadora {
  codigo: Id;
  nombre: string;
  direccion: string;
  telefono: string;
}

/**
 * The fields that allow `undefined` aren't optional: the compiler rejects a request that forgets
 * one, but accepts one whose value is unknown.
 */
export interface SolicitudAgencia {
  codigoDaneMunicipio: Id;
  usuarioAgencia: string | undefined;
  codigoAgencia: Id | undefined;
  codigoCaja: Id | undefined;
  colaboradorId: Id | undefined;
}

/** Requests for the places where a giro can be collected. */
@Injectable({ providedIn: 'root' })
export class LugarDestinoProvider {
  private readonly http = inject(HttpServiceProvider);

  funCargarDepartamentos() {
    return this.http.get<{ listadoDepartamentos: IdNombre[] }>(
      '/api/giros/consulta-departamentos-giros',
    );
  }

  /** Returns only the cities where a giro can be collected. */
  funConsultarCiudadPorDepartamento(solicitud: { departamentoId: Id }) {
    return this.http.post<{ listadoCiudadesGiro: CiudadGiro[] }>(
      '/api/giros/consulta/consulta-ciudad-envio-giro',
      solicitud,
    );
  }

  /** Returns all cities of the department. */
  funConsultarCiudadesPorDepartamento(solicitud: { id: Id }) {
    return this.http.post<{ listadoCiudades: CiudadGiro[] }>(
      '/api/jerarquia/consulta-ciudades-por-departamento',
      solicitud,
    );
  }

  /**
   * The answer is a single agency, not a list to choose from.
   */
  funConsultarAgenciasCiudad(solicitud: SolicitudAgencia) {
    return this.http.post<AgenciaPagadora>('/api/giros/consulta-agencias-por-ciudad', solicitud);
  }
}
