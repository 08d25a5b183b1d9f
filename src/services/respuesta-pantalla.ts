import { contex, Id } from 'src/nucleo/contex';

/** An answer that may ask the customer to bring the personal data up to date first. */
export interface PuertaDatos {
  actualizarDatos?: boolean;
  mensajeCliente?: string;
}

/** What the opener of a feature's screen tells besides the feature's own data. */
export interface RespuestaPantalla extends PuertaDatos {
  /** Who sells here: each opener uses one of the two names. */
  proveedorId?: Id;
  colaboradorId?: Id;
  ciudadId: Id;
  departamentoId: Id;
  saldoActual?: string | number;
}

/** The same ids on their way back. */
export interface LugarVenta {
  colaboradorId: Id | undefined;
  ciudadId: Id | undefined;
  departamentoId: Id | undefined;
}

/** Those of the screen that was opened last. */
export function lugarDeVenta(): LugarVenta {
  return {
    colaboradorId: contex.colaborador_id,
    ciudadId: contex.ciudad_Id,
    departamentoId: contex.departamento_Id,
  };
}

export interface RespuestaVenta {
  saldoActual: string | number;
  /** What is held back, where the sale still waits for an approval. */
  saldoCongelado?: string | number;
}
