/** Records that several services use. */
import { contex, Id } from 'src/nucleo/contex';
import { nombresPlataforma } from 'src/plataforma/telefono';

export interface IdNombre {
  id: Id;
  nombre: string;
}

/** A document type, with the minimum and maximum length of its number. */
export interface TipoDocumento extends IdNombre {
  minValue: string | number;
  maxValue: string | number;
}

export interface Dispositivo {
  numero: string | undefined;
  identificadorFisico: string | undefined;
  plataforma: string | undefined;
}

export function dispositivoActual(): Dispositivo {
  return {
    numero: contex.numero,
    identificadorFisico: contex.identificadorFisico,
    plataforma: nombresPlataforma(),
  };
}

/**
 * The agency that the back end chooses for a customer, for example for a withdrawal. The later requests for
 * the same operation must name this agency.
 */
export interface AgenciaQuenda {
  codigo: Id;
  codigoCaja: Id;
  usuario: string;
  nombre: string;
  telefono: string;
  direccion: string;
}
