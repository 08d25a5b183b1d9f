import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import type { EleccionCiudad } from 'src/services/agencias-ciudade';
import { AlertaProvider } from 'src/services/alerta';
import { HttpServiceProvider } from 'src/services/http-service';
import { IdNombre } from 'src/services/registros';

/** A place, gender or country. If it is unknown, its id is 0 and its name is null. */
interface IdNombreOpcional {
  id: Id;
  nombre: string | null;
}

export interface CiudadUsuario extends IdNombreOpcional {
  departamento: IdNombreOpcional;
}

export interface TipoDocumentoUsuario extends IdNombre {
  codigo: string;
}

/** The customer's personal data. Dates have the form "dd/MM/yyyy". */
export interface DatosUsuario {
  tipoDocumento: TipoDocumentoUsuario;
  identificacion: string;
  primerNombre: string;
  segundoNombre: string | null;
  primerApellido: string;
  segundoApellido: string | null;
  fechaNacimiento: string | null;
  fechaExpedicion: string | null;
  /** Despite its name, the expiry date of any document that has one. */
  fechaVencimientoPasaporte: string | null;
  lugarExpedicion: string | null;
  ciudadExpedicion: CiudadUsuario;
  ciudadNacimiento: CiudadUsuario;
  ciudadResidencia: CiudadUsuario;
  genero: IdNombreOpcional;
  pais: IdNombreOpcional;
  email: string | null;
  celular: string | null;
  telefono: string | null;
  direccion: string | null;
  autorizacionComercial: string | null;
  fechaAutorizacionComercial: string | null;
  debeActualizarDatos: boolean;
  /** The customer has come of age but still has a minor's ID card (tarjeta de identidad). */
  actualizarTI: boolean;
  listadoTiposDocumento: TipoDocumentoUsuario[];
  listadoGeneros: IdNombre[];
  listadoPaises: IdNombre[];
}

const SIN_ELEGIR = { id: 0, nombre: null };
const SIN_CIUDAD = { ...SIN_ELEGIR, departamento: SIN_ELEGIR };

/**
 * Default values for the fields that an answer lacks. The texts are null, because the app sends
 * them back as null when it saves the profile.
 */
const SIN_DATOS = {
  tipoDocumento: { id: 0, nombre: '', codigo: '' },
  segundoNombre: null,
  segundoApellido: null,
  email: null,
  celular: null,
  telefono: null,
  direccion: null,
  genero: SIN_ELEGIR,
  pais: SIN_ELEGIR,
  listadoTiposDocumento: [],
  listadoGeneros: [],
  listadoPaises: [],
} satisfies Partial<DatosUsuario>;

export interface CiudadId {
  id: Id | null;
  departamento: { id: Id | null };
}

export function ciudadId({ departamento, ciudad }: EleccionCiudad): CiudadId {
  return {
    id: ciudad.elegida?.id ?? null,
    departamento: { id: departamento.elegida?.id ?? null },
  };
}

export interface SolicitudActualizarDatos extends Pick<
  DatosUsuario,
  | 'identificacion'
  | 'primerNombre'
  | 'segundoNombre'
  | 'primerApellido'
  | 'segundoApellido'
  | 'email'
  | 'celular'
  | 'telefono'
  | 'direccion'
  | 'fechaNacimiento'
  | 'fechaExpedicion'
  | 'fechaVencimientoPasaporte'
  | 'lugarExpedicion'
> {
  tipoDocumentoId: Id | undefined;
  codigoTipoDocumento: string | undefined;
  generoId: Id | undefined;
  paisId: Id | undefined;
  autorizacionComercial: 'S' | 'N';
  ciudadExpedicion: CiudadId;
  ciudadNacimiento: CiudadId;
  ciudadResidencia: CiudadId;
}

@Injectable({ providedIn: 'root' })
export class ActualizarDatosProvider {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly http = inject(HttpServiceProvider);

  async funConsultarDatosUsuario(): Promise<DatosUsuario> {
    const datos = await this.http.post<DatosUsuario>('/api/usuario/consultar-datos-usuario', '');
    return {
      ...SIN_DATOS,
      ...datos,
      ciudadExpedicion: { ...SIN_CIUDAD, ...datos.ciudadExpedicion },
      ciudadNacimiento: { ...SIN_CIUDAD, ...datos.ciudadNacimiento },
      ciudadResidencia: { ...SIN_CIUDAD, ...datos.ciudadResidencia },
    };
  }

  /**
   * `mensaje` "true" in the answer means that the customer has come of age and must enter an
   * adult's document.
   */
  actualizarDatosUsuario(solicitud: SolicitudActualizarDatos) {
    return this.http.post<{ mensaje?: string }>('/api/usuario/actualizar-datos-usuario', solicitud);
  }

  /**
   * `estado` true in the answer means that another customer has this e-mail. Send the e-mail in
   * lower case.
   */
  funValidarInfoUsuario(solicitud: { email: string }) {
    return this.http.post<{ estado?: boolean }>('/api/usuario/validar-info-usuario', solicitud);
  }

  /** Returns false if another customer has this e-mail, and shows a notice about it. */
  async correoLibre(email: string, ingresa = 'ingresa'): Promise<boolean> {
    const { estado } = await this.funValidarInfoUsuario({ email: email.toLowerCase() });
    if (!estado) return true;
    void this.alertaProvider.error({
      titulo: 'Email existente.',
      mensaje: `Ya existe un usuario con el mismo correo electrónico, por favor ${ingresa} uno diferente.`,
    });
    return false;
  }
}
