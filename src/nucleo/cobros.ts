import { enTurno } from 'src/plataforma/turnos';
import { contex } from './contex';
import { Pendiente, Pendientes } from './pendientes';

/** A charge of which its customer hasn't read yet how it went. */
export interface Cobro extends Pendiente {
  /** What he must hear, should the answer never come. It names nobody. */
  mensaje: string;
  /**
   * Missing while its window waits for the answer. True when that has come, and only the receipt is
   * still to come; false when it never will, since the customer may be trying again in another window.
   */
  respondido?: boolean;
}

export const cobros = new Pendientes<Cobro>('cobro');

/** A window that has just been closed may keep its turns for that long. */
const UN_MOMENTO = 1000;
/** On a slow device, the page that a reload replaces may keep its turns for that long. */
export const TRAS_RECARGA = 5000;
/** What another window has forgotten just before it left its turn may still be found for some milliseconds. */
const UN_INSTANTE = 200;

const turnoDe = ({ id }: Cobro) => `cobro-${id}`;

/** Until `cobrar` has ended, this window is waiting for the answer, and no other one doubts it. */
export function esperarCobro(
  mensaje: string,
  cobrar: (cobro: Cobro) => Promise<void>,
): Promise<void> {
  const cuando = Date.now();
  // Two windows may charge at the same moment.
  const cobro = { id: cuando + Math.random(), numero: contex.numero ?? '', cuando, mensaje };
  return enTurno(turnoDe(cobro), () => cobrar(cobro));
}

/** Of some charges, those whose answer no window waits for any more. */
export async function enDuda(algunos: Cobro[], espera = UN_MOMENTO): Promise<Cobro[]> {
  const dudas = algunos.map((cobro) => {
    const buscar = async () => {
      await new Promise((seguir) => setTimeout(seguir, UN_INSTANTE));
      return cobros.buscar(cobro.id);
    };
    return enTurno(turnoDe(cobro), buscar, espera);
  });
  return (await Promise.all(dudas)).filter((cobro) => cobro !== undefined);
}
