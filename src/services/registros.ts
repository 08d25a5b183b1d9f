/** Records that several services send or answer. */
import { Id } from 'src/nucleo/contex';

export interface IdNombre {
  id: Id;
  nombre: string;
}

/** A document type that a form offers, with the shortest and longest number allowed. */
export interface TipoDocumento extends IdNombre {
  minValue: string | number;
  maxValue: string | number;
}

/** The customer's device, as `contex` describes it. */
export interface Dispositivo {
  numero: string | undefined;
  identificadorFisico: string | undefined;
  plataforma: string | undefined;
}

/** The point of sale under which the customer operates. */
export interface AgenciaQuenda {
  codigo: Id;
  codigoCaja: Id;
  usuario: string;
  nombre: string;
  telefono: string;
  direccion: string;
}
