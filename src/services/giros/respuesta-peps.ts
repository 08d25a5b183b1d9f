/** What a sender answers about public offices, and how the back end is told. */
import { Id } from 'src/nucleo/contex';
import { GiroEnvioDto, siNo, Tercero } from './giro';
import { selloAgencia } from './solicitud-giro';
import { PreguntaPeps } from './transacciones-giros';

/** When somebody took up an office, and which one where it is asked for. */
export interface Cargo {
  /** "dd/MM/yyyy". */
  fechaInicio?: string | null;
  codigoCargoPublico?: Id | null;
}

/** The question that was answered with yes; none for who has nothing to tell. */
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

/** A part without a value is written "null". */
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

/** The window that asks about an office answers yes or no; what was chosen there lies here. */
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
