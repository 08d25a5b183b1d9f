import { contex } from './contex';
import { Pendiente, Pendientes } from './pendientes';

/** A charge of which its customer hasn't read yet how it went. */
export interface Cobro extends Pendiente {
  /** What he must hear, should the answer never come. It names nobody. */
  mensaje: string;
}

export const cobros = new Pendientes<Cobro>('cobro');

export function anotarCobro(mensaje: string): Cobro {
  const cuando = Date.now();
  // Two windows may charge at the same moment.
  const cobro = { id: cuando + Math.random(), numero: contex.numero ?? '', cuando, mensaje };
  cobros.guardar(cobro);
  return cobro;
}
