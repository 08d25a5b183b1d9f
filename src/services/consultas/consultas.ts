/*
 * Posts lookups to the back end: lotteries for a place, the parameters of the Chance simulator, a
 * person found by document, phone number or id, and the name of a document type. Each method
 * returns what `post` gives and catches nothing, so failures are left to the caller. No call
 * depends on an earlier one. The type arguments only describe the expected answers; nothing here
 * checks them at run time.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Loteria } from 'src/services/apuestas/juegos-registros';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { PuertaDatos, RespuestaPantalla } from 'src/services/respuesta-pantalla';

export interface ContactoUsuario {
  tipoDocumento?: { nombre: string };
  identificacion: string;
  celular: string;
  email: string;
}

export interface UsuarioConsultado extends ContactoUsuario {
  /** The full name. In the four fields below it, "*" means that the person has no such name. */
  nombre: string;
  primerNombre: string;
  segundoNombre: string;
  primerApellido: string;
  segundoApellido: string;
}

export interface RespuestaConsultaLoteria extends RespuestaPantalla {
  listadoLoterias: Omit<Loteria, 'nombreCorto'>[];
}

@Injectable({ providedIn: 'root' })
export class ConsultasProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirConsultaLoteria(lugar: Lugar) {
    return this.http.post<RespuestaConsultaLoteria>('/api/chance/abrir-resultado-loteria', lugar);
  }

  funCargarParametrosSimuladorChance() {
    return this.http.post<PuertaDatos>('/api/chance/cargar-pantalla-simulador-chance', {});
  }

  funConsultarUsuIdentificacion(solicitud: { tipoDocumentoId: Id; identificacion: string }) {
    return this.http.post<UsuarioConsultado>(
      '/api/usuario/consultar-usuario-identificacion',
      solicitud,
    );
  }

  /**
   * The key `celular` must be present, but its value may be undefined. The answer is typed with
   * the full `nombre` only, not with its four parts.
   */
  funConsultarUsuarioCelular(solicitud: { celular: string | undefined }) {
    return this.http.post<ContactoUsuario & { nombre: string }>(
      '/api/usuario/consultar-usuario-celular',
      solicitud,
    );
  }

  funConsultarUsuarioXId(solicitud: { usuarioId: Id }) {
    // Here the name comes as `primerNombre` and `primerApellido`, without the full `nombre`.
    return this.http.post<ContactoUsuario & { primerNombre: string; primerApellido: string }>(
      '/api/usuario/consultar-datos-usuario-por-id',
      solicitud,
    );
  }

  funConsultarTipoDocumentoXId(solicitud: { tipoDocumentoId: Id }) {
    return this.http.post<{ tipoDocumento: { nombre: string } }>(
      '/api/general/consulta-tipo-doc-id',
      solicitud,
    );
  }
}
