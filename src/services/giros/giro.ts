/**
 * Giros, and the other operations that send money in the customer's name. `PaginaConRemitente` is the base of
 * the forms that start them. It first opens the pages that the sender must complete, and
 * `camino-remitente.ts` decides which ones. `Cotizacion` asks for the price, `Declaraciones` asks for the
 * required declarations, and `EnvioGiro` sends the giro. `ValorGiroPage` and `ResumenGiroPage` don't use these
 * three classes.
 *
 * Afterwards `CobroGiro` pays a received giro into the wallet, and `cambio-beneficiario.ts` changes the
 * beneficiary of a sent one.
 */
import { Id } from 'src/nucleo/contex';
import { numeroDe } from 'src/services/precio';
import { IdNombre } from 'src/services/registros';
import { DocumentoTercero, RespuestaGiros, TerceroRegistrado } from './transacciones-giros';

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

/** A line of a giro's price. The back end expects all lines back unchanged. */
export interface Concepto {
  descripcion: string;
  valor: string | number;
  // Only the line "GIRO POSTAL" has these fields. They show which declarations the sender must make.
  declaraDOFAutomatico?: boolean;
  declaraNORMATIVA?: boolean;
  constanciaMonedaExtranjera?: boolean;
  constanciaParticipacionAccionaria?: boolean;
}

/** The settings for the declaration about the source of funds. */
export interface AjustesDOF {
  mensajeDOF?: string | null;
  /** The maximum length of the customer's text. */
  mensajeDOFLength?: string | number | null;
  mensajeAlerta?: string | null;
  colaboradorId?: Id;
}

/** A person or company that is named in a declaration. */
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

/** The sender's answer to the questions about public positions. */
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

/** The sender or the beneficiary of a giro. */
export interface Tercero extends Partial<DatosTercero> {
  segundoApellido?: string;
  direccion?: string | null;
  fechaNacimiento?: string | null;
  tipoDocumento: DocumentoGiro;
  tipoPersona: Partial<TerceroRegistrado['tipoPersona']>;
  pais: LugarGiro;
  esPeps?: SiNo;
  peps: RespuestaPeps;
  /** The beneficiary's user id. Only for postal transfers. */
  terceroId?: Id;

  // The next fields are only for the sender: the required declarations, and the answers.
  /** "S": the sender must declare the source of funds for every giro. */
  declaracionMarcacion?: SiNo;
  /** "S": the sender must declare the source of funds for this amount. */
  declaracionAutomatica?: SiNo;
  declaracionNormativa?: SiNo | '*';
  dof?: AjustesDOF;
  constanciaDOF?: string;
  /** The code of the country. "*" if the sender has no such operations or doesn't have to declare them. */
  constanciaOperacionesEnMonedaExtranjera?: string;
  constanciaParticipacionAccionaria?: PersonaDeclarada;
}

/** A giro that the customer is preparing. All its pages share this record, and each one adds its data. */
export interface GiroEnvioDto {
  terceroRemitente: Tercero;
  terceroBeneficiario: Tercero;
  departamento: LugarGiro;
  ciudad: LugarGiro;
  giro: {
    /** The amount that the beneficiary receives. */
    valorGiro?: number;
    valorMinimo?: number;
    valorMaximo?: number;
    consultaFotoEnrolamiento?: unknown;
    respuestaAmazon?: unknown;
  };
  /**
   * `agenciaOrigen` is the agency that the back end has chosen for the customer. `agenciaDestino` pays the
   * beneficiary.
   */
  agenciaOrigen: AgenciaGiro;
  agenciaDestino: AgenciaGiro;
  listaConceptos: Concepto[];
  listadoTipoDocumento?: RespuestaGiros['listadoTiposDocumento'];
  listadoTipoDocumentoSarlaf?: RespuestaGiros['listadoTiposDocumentoSarlaf'];
  // "S": a sender who must declare the source of funds must also make this declaration.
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

/** Creates the sender or the beneficiary of a giro from the data in the giro registry. */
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

/** Shorter values in the registry aren't real phone numbers. */
const LARGO_TELEFONO = 7;

/** Without a real phone number, the beneficiary's mobile number is used. */
export function beneficiarioDelRegistro(registrado: TerceroRegistrado): Tercero {
  const { telefono, celular } = registrado;
  const sirve = String(telefono ?? '').length >= LARGO_TELEFONO;
  return { ...terceroDelRegistro(registrado), telefono: sirve ? telefono : celular };
}

/**
 * Creates the beneficiary from the result of a search. If the registry doesn't know the person, only the
 * document is filled in.
 */
export function beneficiarioConsultado(
  hallado: TerceroRegistrado,
  { id, codigoQuenda, nombre }: IdNombre & { codigoQuenda: string },
  identificacion: string,
): Tercero {
  if (hallado.exiteEnTarn) {
    // The answer may lack the document number. Without the number, nobody could collect the giro.
    const registrado = beneficiarioDelRegistro(hallado);
    return { ...registrado, identificacion: registrado.identificacion || identificacion };
  }
  const tipoDocumento = { id, codigoQuenda, nombre };
  return { ...nuevoTercero(), tipoDocumento, identificacion, exiteEnTarn: false };
}

/** Creates a giro from the answer to the opening request. The customer is its sender. */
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
