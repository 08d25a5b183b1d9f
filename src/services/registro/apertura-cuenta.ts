import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { CiudadId, DatosUsuario } from 'src/services/perfil/actualizar-datos';
import { AgenciaQuenda, IdNombre } from 'src/services/registros';

/** What the form of an account starts from. */
export type InfoUsuario = { listadoTipoDireccion?: IdNombre[] } & Partial<
  Pick<
    DatosUsuario,
    'fechaExpedicion' | 'ciudadExpedicion' | 'fechaNacimiento' | 'ciudadNacimiento' | 'direccion'
  >
>;

/** Dates are "dd/MM/yyyy". */
export interface InfoPersonal {
  fechaExpedicion: string | null;
  departamentoExpedicion: Id;
  ciudadExpedicion: CiudadId;
  fechaNacimiento: string | null;
  ciudadNacimiento: CiudadId;
  /** The id of the address type and the three parts of the address, joined by "||". */
  direccion: string;
}

/** Goes back as it came; its key is never shown or kept. */
export interface AgenciaApertura extends AgenciaQuenda {
  clave: string;
  nombreTercero: string;
}

/** A statement that makes the customer a politically exposed person. */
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
    /** The ticked statement as its code, its text and "S" joined by ";", or empty. */
    opcionSeleccionadaPeps: string;
  };
  agenciaQuenda: AgenciaApertura;
}

/** The two steps of opening an account, and the acceptance of new terms. */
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
