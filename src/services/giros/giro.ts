/**
 * The giros, and whatever else sends money under the customer's name. `PaginaConRemitente` opens them
 * and sends the customer through the steps that are due: each way in is a row of `camino-remitente.ts`.
 * `Cotizacion` knows the price of the amount on screen and of no other, `Declaraciones` asks what must
 * be declared, and `EnvioGiro` sends and closes it. After its sale a received giro is collected through
 * `CobroGiro`, and a sent one gets another beneficiary through `cambio-beneficiario.ts`.
 */
import { Id } from 'src/nucleo/contex';
import { numeroDe } from 'src/services/precio';
import { IdNombre } from 'src/services/registros';
import { DocumentoTercero, RespuestaGiros, TerceroRegistrado } from './transacciones-giros';

/** The back end's yes and no. */
export type SiNo = 'S' | 'N';

export function siNo(valor: unknown): SiNo {
  return valor ? 'S' : 'N';
}

export interface LugarGiro {
  id?: Id;
  codigoDane?: Id | null;
  nombre?: string;
}

export interface AgenciaGiro {
  codigoAgencia?: Id;
  codigoCaja?: Id;
  usuarioAgencia?: string;
  nombre?: string;
  direccion?: string;
  telefono?: string;
}

/** A line of what a giro costs. The whole list goes back with the request as it came. */
export interface Concepto {
  descripcion: string;
  valor: string | number;
  // Only "GIRO POSTAL" tells which declarations are due.
  declaraDOFAutomatico?: boolean;
  declaraNORMATIVA?: boolean;
  constanciaMonedaExtranjera?: boolean;
  constanciaParticipacionAccionaria?: boolean;
}

/** How the source of funds is asked for. */
export interface AjustesDOF {
  mensajeDOF?: string | null;
  /** The longest text that can be declared. */
  mensajeDOFLength?: string | number | null;
  mensajeAlerta?: string | null;
  colaboradorId?: Id;
}

/** Who stands behind the money, as the declarations name a person or a company. */
export interface PersonaDeclarada {
  tipoIdentificacion: number;
  numeroIdentificacion: string;
  nombres: string;
  apellido1: string;
  apellido2: string;
}

export interface DocumentoGiro extends Partial<DocumentoTercero> {
  idPais?: Id;
  idTerritorioLugarExpedicion?: Id | null;
}

/** The answer to the questions about public offices. */
export interface RespuestaPeps {
  id?: Id | null;
  orden?: number | null;
  descripcion?: string | null;
  fechaInicio?: string | null;
  codigoCargoPublico?: Id | null;
  respuesta?: string | null;
}

type DatosTercero = Omit<
  TerceroRegistrado,
  'segundoApellido' | 'tipoDocumento' | 'tipoPersona' | 'direccion' | 'fechaNacimiento'
>;

/** A party of a giro. */
export interface Tercero extends Partial<DatosTercero> {
  segundoApellido?: string;
  direccion?: string | null;
  fechaNacimiento?: string | null;
  tipoDocumento: DocumentoGiro;
  tipoPersona: Partial<TerceroRegistrado['tipoPersona']>;
  pais: LugarGiro;
  esPeps?: SiNo;
  peps: RespuestaPeps;
  /** The user id of who receives a postal transfer. */
  terceroId?: Id;

  // The sender's declarations: what asks for them, and what was declared.
  /** "S": declares the source of funds on every giro. */
  declaracionMarcacion?: SiNo;
  /** "S": declares it for this amount. */
  declaracionAutomatica?: SiNo;
  declaracionNormativa?: SiNo | '*';
  dof?: AjustesDOF;
  constanciaDOF?: string;
  /** A country code, or "*" for none. */
  constanciaOperacionesEnMonedaExtranjera?: string;
  constanciaParticipacionAccionaria?: PersonaDeclarada;
}

/** One giro while it is prepared. The pages of its road share it, and each fills in its own part. */
export interface GiroEnvioDto {
  terceroRemitente: Tercero;
  terceroBeneficiario: Tercero;
  departamento: LugarGiro;
  ciudad: LugarGiro;
  giro: {
    /** What the beneficiary receives. */
    valorGiro?: number;
    valorMinimo?: number;
    valorMaximo?: number;
    consultaFotoEnrolamiento?: unknown;
    respuestaAmazon?: unknown;
  };
  /** The point of sale under which the customer operates, and the one that pays. */
  agenciaOrigen: AgenciaGiro;
  agenciaDestino: AgenciaGiro;
  listaConceptos: Concepto[];
  listadoTipoDocumento?: RespuestaGiros['listadoTiposDocumento'];
  listadoTipoDocumentoSarlaf?: RespuestaGiros['listadoTiposDocumentoSarlaf'];
  /** "S": the declaration is due before the giro is sent. */
  constanciaMonedaExtranjera?: SiNo;
  constanciaParticipacionAccionaria?: SiNo;
  cargaPantallaGirosResponse?: RespuestaGiros;
}

const nuevoTercero = (): Tercero => ({
  tipoDocumento: {},
  tipoPersona: {},
  pais: {},
  peps: {},
});

export function nuevoGiro(): GiroEnvioDto {
  return {
    terceroRemitente: nuevoTercero(),
    terceroBeneficiario: nuevoTercero(),
    departamento: {},
    ciudad: {},
    giro: {},
    agenciaOrigen: {},
    agenciaDestino: {},
    listaConceptos: [],
  };
}

/** A party of a giro from what the network's registry holds of a person. */
function terceroDelRegistro(registrado: TerceroRegistrado): Tercero {
  const { tipoDocumento, tipoPersona } = registrado;
  return {
    ...nuevoTercero(),
    nombres: registrado.nombres,
    primerApellido: registrado.primerApellido,
    segundoApellido: registrado.segundoApellido ?? '',
    tipoDocumento: {
      id: tipoDocumento.id,
      codigoQuenda: tipoDocumento.codigoQuenda,
      nombre: tipoDocumento.nombre,
      fechaExpedicion: tipoDocumento.fechaExpedicion,
      codigoDanePais: tipoDocumento.codigoDanePais,
      fechaVencimiento: tipoDocumento.fechaVencimiento,
    },
    identificacion: registrado.identificacion,
    email: registrado.email,
    direccion: registrado.direccion,
    celular: registrado.celular,
    telefono: registrado.telefono,
    aceptaPoliticaTratamientoDatos: registrado.aceptaPoliticaTratamientoDatos,
    tipoPersona: { ...tipoPersona },
    fechaNacimiento: registrado.fechaNacimiento,
    actividadEconomica: registrado.actividadEconomica,
    fechaEntradaPais: registrado.fechaEntradaPais,
    exiteEnTarn: registrado.exiteEnTarn,
    estrato: registrado.estrato,
  };
}

/** Anything shorter is no telephone number. */
const LARGO_TELEFONO = 7;

/** Who receives a giro; without a telephone of their own they have a mobile. */
export function beneficiarioDelRegistro(registrado: TerceroRegistrado): Tercero {
  const { telefono, celular } = registrado;
  const sirve = String(telefono ?? '').length >= LARGO_TELEFONO;
  return { ...terceroDelRegistro(registrado), telefono: sirve ? telefono : celular };
}

/** Whom a look-up has found, or who isn't known by this document yet. */
export function beneficiarioConsultado(
  hallado: TerceroRegistrado,
  { id, codigoQuenda, nombre }: IdNombre & { codigoQuenda: string },
  identificacion: string,
): Tercero {
  if (hallado.exiteEnTarn) {
    // Without the number that was asked for, the giro would be nobody's.
    const registrado = beneficiarioDelRegistro(hallado);
    return { ...registrado, identificacion: registrado.identificacion || identificacion };
  }
  const tipoDocumento = { id, codigoQuenda, nombre };
  return { ...nuevoTercero(), tipoDocumento, identificacion, exiteEnTarn: false };
}

/** A new giro of the customer whom the opener of the giros describes. */
export function giroDelCliente(respuesta: RespuestaGiros): GiroEnvioDto {
  const { tercero, agenciaQuenda } = respuesta;
  const { codigo: codigoAgencia, usuario: usuarioAgencia, ...agencia } = agenciaQuenda;
  return {
    ...nuevoGiro(),
    terceroRemitente: {
      ...terceroDelRegistro(tercero),
      declaracionMarcacion: siNo(tercero.declaraDOFporMarcacion),
    },
    giro: {
      valorMinimo: numeroDe(respuesta.valorMinimoEnvio),
      valorMaximo: numeroDe(respuesta.valorMaximoEnvio),
    },
    agenciaOrigen: { ...agencia, codigoAgencia, usuarioAgencia },
    listadoTipoDocumento: respuesta.listadoTiposDocumento,
    listadoTipoDocumentoSarlaf: respuesta.listadoTiposDocumentoSarlaf,
    cargaPantallaGirosResponse: respuesta,
  };
}
