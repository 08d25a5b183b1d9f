/** What the openers of the giros, the cash withdrawal and the giro history answer. */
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

/** A person as the network's registry holds it. */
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
  /** Must declare the source of funds on every giro. */
  declaraDOFporMarcacion?: boolean;
  // The registry's contact data, and the customer's own where they are newer.
  actualizaCelular?: boolean;
  actualizaCorreo?: boolean;
  celularAntiguo?: string;
  celularNuevo?: string;
  emailAntiguo?: string;
  emailNuevo?: string;
  // Sent back as they came.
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
  /** The face photo to compare with. */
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
  /** The questions about public offices are due. */
  abrePeps?: boolean;
  /** The contact data may have to be brought up to date. */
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
  /** The first one stands beside the terms. */
  listaIconografia?: Iconografia[];
}

export interface Iconografia {
  codigo: string;
  /** A file under "assets/iconos/menu/". */
  nombreIcono: string;
  tituloIcono: string;
}

/** The person, the agency and the photo go back with the giro. */
const APERTURA_GIROS = { conNulos: ['tercero', 'agenciaQuenda', 'enrolamientoUsuario'] };

/** Whose face isn't known yet may have no record of it: the face check fills it in. */
function conRostro<R extends { enrolamientoUsuario: EnrolamientoUsuario }>(respuesta: R): R {
  respuesta.enrolamientoUsuario ??= { existeEnrolamiento: false };
  return respuesta;
}

/** The openers of the giros, and the terms that come before them. */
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
    const conNulos = ['enrolamientoUsuario', 'listaPais'];
    return this.http.post<RespuestaHistoricoGiros>(ruta, lugar, { conNulos }).then(conRostro);
  }

  funTerminosCondiciones(nombrePantalla: string) {
    return this.http.post<RespuestaTerminos>('/api/giros/consulta/consulta-Valor-tyc-pdp', {
      nombrePantalla,
    });
  }
}
