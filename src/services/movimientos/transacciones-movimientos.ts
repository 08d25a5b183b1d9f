/** The movements of the wallet. */
import { Id } from 'src/nucleo/contex';

export interface Movimiento {
  transactionId: Id;
  productoId: Id;
  subproductoId: Id;
  colaboradorId: Id;
  /** The names of product and subproduct joined by "-". */
  tipo: string;
  fecha: string;
  valor: string | number;
  estado: string;
  /** The receipt can be sent again. */
  reenviaComprobante: boolean;
}

/** For whom a movement was made. */
export interface InfoMovimiento {
  transaccionTercero: Id;
  usuarioId: Id;
  /** 0 or the customer's own id: for the customer. */
  terceroApostador: Id;
}

export interface DetalleMovimiento {
  descripcion: string;
  valor: string;
}

export interface ReenvioComprobante {
  transaccionId: Id;
  fechaTransaccion: string;
  nombreProducto: string;
  nombreSubproducto: string;
  subproductoId: Id;
  /** The value of the third row of the detail. */
  numeroSeguridad: string;
  colaboradorId: Id;
}
