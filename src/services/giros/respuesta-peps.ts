/** The sender's answer to the questions about public positions, and the request that submits it. */
import { Id } from 'src/nucleo/contex';
import { GiroEnvioDto, siNo, Tercero } from './giro';
import { selloAgencia } from './solicitud-giro';
import { PreguntaPeps } from './transacciones-giros';

/** The date when a person took a public position. Only one question also asks which position it is. */
export interface Cargo {
  /** In the format "dd/MM/yyyy". */
  fechaInicio?: string | null;
  codigoCargoPublico?: Id | null;
}

/** The sender's answer. `pregunta` is the question that the sender answered with yes, if there is one. */
export interface RespuestaPublica extends Cargo {
  pregunta?: PreguntaPeps;
}

export function anotarPeps(remitente: Tercero, respuesta: RespuestaPublica): void {
  const { pregunta, fechaInicio, codigoCargoPublico } = respuesta;
  remitente.esPeps = siNo(pregunta);
  remitente.peps = {
    id: pregunta ? String(pregunta.id) : null,
    orden: pregunta?.orden ?? null,
    descripcion: pregunta?.descripcion ?? null,
    respuesta: pregunta ? 'SI' : null,
    fechaInicio: fechaInicio || null,
    codigoCargoPublico: codigoCargoPublico || null,
  };
}

/**
 * Creates the request that submits the answer. `opcionSeleccionadaPeps` joins the parts of the answer, as in
 * "null;null;N". The back end expects "null" for a missing part.
 */
export function solicitudPeps(giro: GiroEnvioDto, conCargo: boolean) {
  const { tipoDocumento, identificacion, esPeps, peps } = giro.terceroRemitente;
  const { id, descripcion, respuesta, fechaInicio, codigoCargoPublico } = peps;
  const partes = conCargo
    ? [id, descripcion, respuesta, fechaInicio, codigoCargoPublico]
    : [id, descripcion, esPeps];
  return {
    ...selloAgencia(giro),
    codigoQuenda: tipoDocumento.codigoQuenda,
    identificacion,
    esPeps,
    opcionSeleccionadaPeps: partes.map(String).join(';'),
  };
}
export type SolicitudPeps = ReturnType<typeof solicitudPeps>;

const FECHA = 'fechaInicioCargo';
const CARGO = 'cargoPublicoPeps';

/**
 * The modal that asks about the position only returns yes or no. It passes the date and the position through
 * sessionStorage.
 */
export function guardarCargo({ fechaInicio, codigoCargoPublico }: Cargo): void {
  sessionStorage.setItem(FECHA, fechaInicio ?? '');
  sessionStorage.setItem(CARGO, String(codigoCargoPublico ?? ''));
}

export function cargoGuardado(): Cargo {
  return {
    fechaInicio: sessionStorage.getItem(FECHA),
    codigoCargoPublico: sessionStorage.getItem(CARGO),
  };
}
