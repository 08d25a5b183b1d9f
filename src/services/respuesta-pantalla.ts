import { contex, Id } from 'src/nucleo/contex';

/** The part of an answer that asks the customer to update their personal data. */
export interface PuertaDatos {
  actualizarDatos?: boolean;
  mensajeCliente?: string;
}

/** The common part of most answers to opening requests. */
export interface RespuestaPantalla extends PuertaDatos {
  /** The seller. Most answers use one of these two names. */
  proveedorId?: Id;
  colaboradorId?: Id;
  ciudadId: Id;
  departamentoId: Id;
  saldoActual?: string | number;
}

/** The same ids, as the requests for a sale need them. */
export interface LugarVenta {
  colaboradorId: Id | undefined;
  ciudadId: Id | undefined;
  departamentoId: Id | undefined;
}

/** Returns the ids of the seller, the city and the department that the latest opening request has stored. */
export function lugarDeVenta(): LugarVenta {
  return {
    colaboradorId: contex.colaborador_id,
    ciudadId: contex.ciudad_Id,
    departamentoId: contex.departamento_Id,
  };
}

export interface RespuestaVenta {
  saldoActual: string | number;
  /** The amount that pending transactions block in the wallet. */
  saldoCongelado?: string | number;
}
