/*
 * Loads the choices for a form in which a customer asks to be called, and sends the completed
 * form. The values go out as the caller gives them, without conversion or checks.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Departamento } from 'src/services/agencias-ciudade';
import { HttpServiceProvider } from 'src/services/http-service';
import { TipoDocumento } from 'src/services/registros';

export interface SolicitudTeLlamamos {
  nombres: string;
  apellidos: string;
  /** The name of the document type, not its id. */
  tipoDocumento: string;
  numeroDocumento: string;
  correoElectronico: string;
  departamento: Id;
  /** The `codigoDane` of the city, not its id. */
  ciudad: Id;
  numeroCelular: string;
  /**
   * May be null, but the key itself is required.
   */
  asunto: string | null;
  tiempoContacto: string;
  aceptaPoliticaTratamientoDatos: boolean;
}

@Injectable({ providedIn: 'root' })
export class TeLlamamosProvider {
  private readonly http = inject(HttpServiceProvider);

  funCargarParametros() {
    return this.http.post<{
      listaTipoDocumento: (TipoDocumento & { codigo: string })[];
      listaDepartamento: Departamento[];
    }>('/api/general/cargar-parametros-te-llamamos', {});
  }

  /**
   * Sends the request for a call and, despite its name, reads no list. The answer has no declared
   * type.
   */
  funConsultarLista(solicitud: SolicitudTeLlamamos) {
    return this.http.post('/api/general/te-llamamos', solicitud);
  }
}
