/**
 * The opening requests for giros, for cash withdrawals and for the list of sent giros, and the request for the
 * terms of giros.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { AgenciaQuenda, IdNombre, TipoDocumento } from 'src/services/registros';
import { RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { TextoConEnlaces } from 'src/services/textos-html';

export interface DocumentoTercero extends IdNombre {
  codigoQuenda: string;
  fechaExpedicion?: string | null;
  fechaVencimiento?: string | null;
  codigoDanePais?: Id | null;
}

/** A person in the giro registry. */
export interface TerceroRegistrado {
  nombres: string;
  primerApellido: string;
  segundoApellido?: string | null;
  tipoDocumento: DocumentoTercero;
  identificacion: string;
  tipoPersona: IdNombre & { codigoQuenda: string };
  email: string | null;
  direccion: string | null;
  celular: string | number | null;
  telefono: string | number | null;
  fechaNacimiento: string | null;
  fechaEntradaPais?: string | null;
  actividadEconomica: unknown;
  estrato: unknown;
  aceptaPoliticaTratamientoDatos: unknown;
  exiteEnTarn: boolean;
  /** The person must declare the source of funds for every giro. */
  declaraDOFporMarcacion?: boolean;
  // `celularAntiguo` and `emailAntiguo` come from the giro registry. `celularNuevo` and `emailNuevo` are the
  // customer's current data.
  actualizaCelular?: boolean;
  actualizaCorreo?: boolean;
  celularAntiguo?: string;
  celularNuevo?: string;
  emailAntiguo?: string;
  emailNuevo?: string;
  // The app doesn't use these fields. It only sends them back.
  idTerritorioLugarExpedicion?: unknown;
  tipoTercero?: unknown;
  autoRetenedor?: unknown;
}

export interface TipoDocumentoGiro extends TipoDocumento {
  codigoQuenda: string;
}

export interface Pais extends IdNombre {
  codigo: Id;
}

export interface EnrolamientoUsuario {
  existeEnrolamiento: boolean;
  /** The photo for the comparison in a face check. */
  fotoEnrolamiento?: string | null;
}

export interface PreguntaPeps {
  id: Id;
  descripcion: string;
  orden: number;
}

export interface CargoPublico {
  codigoCargoPublico: Id;
  nombreCargoPublico: string;
}

export interface RespuestaGiros extends RespuestaPantalla {
  tercero: TerceroRegistrado;
  agenciaQuenda: AgenciaQuenda;
  valorMinimoEnvio: string | number;
  valorMaximoEnvio: string | number;
  enrolamientoUsuario: EnrolamientoUsuario;
  listadoTiposDocumento: TipoDocumentoGiro[];
  listaPais: Pais[];
  listaPeps: PreguntaPeps[];
  listaCargoPublico: CargoPublico[];
  tipoDocumentoAplicaPeps: unknown;
  /** The sender must answer the questions about public positions. */
  abrePeps?: boolean;
  /** Switches on the update of old contact data, and a link on the receipt of a giro. */
  crcActivo?: boolean;
  mensajeAlerta?: string;
  listadoTiposDocumentoSarlaf?: TipoDocumentoGiro[];
  requeireBiometria?: boolean;
}

export interface RespuestaHistoricoGiros extends RespuestaPantalla {
  colaboradorId: Id;
  codigoAgencia: Id;
  codigoCajaAgencia: Id;
  usuarioAgencia: string;
  tipoDocumentoRemitente: Id;
  identificacionRemitente: string;
  enrolamientoUsuario: EnrolamientoUsuario;
  listaPais: Pais[];
}

export interface RespuestaTerminos {
  aceptaTycPdp?: boolean;
  terminosHtml: TextoConEnlaces;
  /** Only the first icon is shown, above the terms. */
  listaIconografia?: Iconografia[];
}

export interface Iconografia {
  codigo: string;
  /** The name of a file in "assets/iconos/menu/". */
  nombreIcono: string;
  tituloIcono: string;
}

/** The requests for a giro send values of these records back, and a `null` must stay a `null`. */
const APERTURA_GIROS = {
  conNulos: ['tercero', 'agenciaQuenda', 'enrolamientoUsuario'],
} as const;

/**
 * For a customer without a registered face, the back end may leave out `enrolamientoUsuario`. The face check
 * needs the object to store its result.
 */
function conRostro<R extends { enrolamientoUsuario: EnrolamientoUsuario }>(respuesta: R): R {
  respuesta.enrolamientoUsuario ??= { existeEnrolamiento: false };
  return respuesta;
}

@Injectable({ providedIn: 'root' })
export class TransaccionesGiros {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaGiros(lugar: Lugar) {
    const ruta = '/api/giros/abrir-pantalla-giros';
    return this.http.post<RespuestaGiros>(ruta, lugar, APERTURA_GIROS).then(conRostro);
  }

  funAbrirPantallaGirosPiloto(lugar: Lugar) {
    const ruta = '/api/giros/abrir-pantalla-giros-piloto';
    return this.http.post<RespuestaGiros>(ruta, lugar, APERTURA_GIROS).then(conRostro);
  }

  funAbrirPantallaRetira(lugar: Lugar) {
    const ruta = '/api/retira/abrir-pantalla-retira';
    return this.http.post<RespuestaGiros>(ruta, lugar, APERTURA_GIROS).then(conRostro);
  }

  funAbrirPantallaHistoricoGiros(lugar: Lugar) {
    const ruta = '/api/giros/transacciones-page/abrir-pantalla-historico-giros';
    const conNulos = ['enrolamientoUsuario', 'listaPais'] as const;
    return this.http.post<RespuestaHistoricoGiros>(ruta, lugar, { conNulos }).then(conRostro);
  }

  funTerminosCondiciones(nombrePantalla: string) {
    return this.http.post<RespuestaTerminos>('/api/giros/consulta/consulta-Valor-tyc-pdp', {
      nombrePantalla,
    });
  }
}
