/** Records that several services send or answer. */
import { contex, Id } from 'src/nucleo/contex';
import { nombresPlataforma } from 'src/plataforma/telefono';

export interface IdNombre {
  id: Id;
  nombre: string;
}

/** A document type that a form offers, with the shortest and longest number allowed. */
export interface TipoDocumento extends IdNombre {
  minValue: string | number;
  maxValue: string | number;
}

export interface Dispositivo {
  numero: string | undefined;
  identificadorFisico: string | undefined;
  plataforma: string | undefined;
}

/** The device on which this customer is. */
export function dispositivoActual(): Dispositivo {
  return {
    numero: contex.numero,
    identificadorFisico: contex.identificadorFisico,
    plataforma: nombresPlataforma(),
  };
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
