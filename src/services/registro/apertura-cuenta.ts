import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { CiudadId, DatosUsuario } from 'src/services/perfil/actualizar-datos';
import { AgenciaQuenda, IdNombre } from 'src/services/registros';

export type InfoUsuario = { listadoTipoDireccion?: IdNombre[] } & Partial<
  Pick<
    DatosUsuario,
    'fechaExpedicion' | 'ciudadExpedicion' | 'fechaNacimiento' | 'ciudadNacimiento' | 'direccion'
  >
>;

/** Dates have the form "dd/MM/yyyy". */
export interface InfoPersonal {
  fechaExpedicion: string | null;
  departamentoExpedicion: Id;
  ciudadExpedicion: CiudadId;
  fechaNacimiento: string | null;
  ciudadNacimiento: CiudadId;
  /** The id of the address type and the three parts of the address, such as "3||12A||45||67". */
  direccion: string;
}

/**
 * The app sends this record back to the back end. `clave` is a secret of the agency: never show or
 * store it.
 */
export interface AgenciaApertura extends AgenciaQuenda {
  clave: string;
  nombreTercero: string;
}

/** A statement about the customer. If it is true, the customer is a politically exposed person (PEP). */
export interface PropiedadConvenio {
  codigoPropiedad: Id;
  etiquetaPropiedad: string;
}

export interface RespuestaActividadEconomica {
  listaActividadEconomica: { codigo: Id; descripcion: string }[];
  listaRangosSalariales: { rangoSalariaId: Id; nombre: string }[];
  listaPropiedadesConvenioQuenda: PropiedadConvenio[];
  listaAgenciaQuenda: AgenciaApertura[];
  idColaborador: Id;
}

export interface ActividadEconomica {
  actividadId: Id;
  ingresoId: Id;
  egresoId: Id;
  peps: {
    codigoQuenda: Id;
    colaboradorId: Id;
    esPeps: 'S' | 'N';
    /** The statement that the customer has marked, as "code;text;S". Empty if there is none. */
    opcionSeleccionadaPeps: string;
  };
  agenciaQuenda: AgenciaApertura;
}

@Injectable({ providedIn: 'root' })
export class AperturaCuentaProvider {
  private readonly http = inject(HttpServiceProvider);

  funConsultarInfoUsuario() {
    return this.http.post<InfoUsuario>('/api/usuario/consultar-datos-usuario', {});
  }

  funRegistrarInfoPersonal(info: InfoPersonal) {
    return this.http.post('/api/usuario/actualizar-datos-usuario-uqx', info);
  }

  funConsultarActividadEconomica(lugar: Lugar) {
    return this.http.post<RespuestaActividadEconomica>(
      '/api/apertura-cuenta/abrir-pantalla-datos-economicos',
      lugar,
      { conNulos: ['listaAgenciaQuenda'] },
    );
  }

  funRegistrarActividadEconomica(actividad: ActividadEconomica) {
    return this.http.post('/api/apertura-cuenta/guardar-actividad-economica-uqx', actividad);
  }

  funAceptaTerminos() {
    return this.http.post('/api/usuario/actualizarPDPTYC', {});
  }
}
