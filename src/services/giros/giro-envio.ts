import { Id } from '../../app/contex';
import { DocumentoTercero, RespuestaGiros, TerceroRegistrado } from './transacciones-giros';

interface LugarGiro {
  id?: Id;
  codigoDane?: Id;
  nombre?: string;
}

interface AgenciaGiro {
  codigoAgencia?: Id;
  codigoCaja?: Id;
  usuarioAgencia?: string;
  nombre?: string;
  direccion?: string;
  telefono?: string;
}

/** A party of a giro. */
export interface Tercero extends Partial<
  Omit<TerceroRegistrado, 'segundoApellido' | 'tipoDocumento' | 'tipoPersona'>
> {
  segundoApellido?: string;
  tipoDocumento: Partial<DocumentoTercero>;
  tipoPersona: Partial<TerceroRegistrado['tipoPersona']>;
  pais: LugarGiro;
  /** The answer to the questions about public offices. */
  peps: { id?: Id | null; descripcion?: string | null; respuesta?: string | null };
  /** "S": declares the source of funds on every giro. */
  declaracionMarcacion?: 'S' | 'N';
}

/** One giro while it is prepared. The pages of its road share it, and each fills in its own part. */
export interface GiroEnvioDto {
  terceroRemitente: Tercero;
  terceroBeneficiario: Tercero;
  departamento: LugarGiro;
  ciudad: LugarGiro;
  giro: { valorGiro?: number; valorMinimo?: number; valorMaximo?: number };
  agenciaOrigen: AgenciaGiro;
  agenciaDestino: AgenciaGiro;
  listaConceptos: unknown[];
  listadoTipoDocumento?: RespuestaGiros['listadoTiposDocumento'];
  listadoTipoDocumentoSarlaf?: RespuestaGiros['listadoTiposDocumentoSarlaf'];
  cargaPantallaGirosResponse?: RespuestaGiros;
}

const nuevoTercero = (): Tercero => ({ tipoDocumento: {}, tipoPersona: {}, pais: {}, peps: {} });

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

/** A new giro of the customer whom the opener of the giros describes. */
export function giroDelCliente(respuesta: RespuestaGiros): GiroEnvioDto {
  const { tercero, agenciaQuenda } = respuesta;
  const { codigo: codigoAgencia, usuario: usuarioAgencia, ...agencia } = agenciaQuenda;
  return {
    ...nuevoGiro(),
    terceroRemitente: {
      ...nuevoTercero(),
      ...tercero,
      segundoApellido: tercero.segundoApellido ?? '',
      tipoDocumento: { ...tercero.tipoDocumento },
      tipoPersona: { ...tercero.tipoPersona },
      declaracionMarcacion: tercero.declaraDOFporMarcacion ? 'S' : 'N',
    },
    giro: {
      valorMinimo: Number(respuesta.valorMinimoEnvio),
      valorMaximo: Number(respuesta.valorMaximoEnvio),
    },
    agenciaOrigen: { ...agencia, codigoAgencia, usuarioAgencia },
    listadoTipoDocumento: respuesta.listadoTiposDocumento,
    listadoTipoDocumentoSarlaf: respuesta.listadoTiposDocumentoSarlaf,
    cargaPantallaGirosResponse: respuesta,
  };
}
