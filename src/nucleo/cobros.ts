import { enTurno } from 'src/plataforma/turnos';
import { contex } from './contex';
import { Pendiente, Pendientes } from './pendientes';

/** A charge whose result the customer hasn't read yet. */
export interface Cobro extends Pendiente {
  /**
   * The notice for the customer if the answer or the receipt never appears. It contains no names, because it
   * is kept in localStorage.
   */
  mensaje: string;
  /**
   * Missing: the answer hasn't come yet, or the tab was closed before it came. `true`: the answer has come,
   * and only the receipt is missing. `false`: the request has failed without an answer. Other tabs notice the
   * change to `false` and warn the customer, who may be about to try again there.
   */
  respondido?: boolean;
}

export const cobros = new Pendientes<Cobro>('cobro');

/** How long the app waits for the lock of a closed tab. The browser may release it a little late. */
const UN_MOMENTO = 1000;
/** The same after a reload. On a slow device, the old page may release its locks even later. */
export const TRAS_RECARGA = 5000;
/** For some milliseconds a tab may still find a charge that another tab has deleted. */
const UN_INSTANTE = 200;

const turnoDe = ({ id }: Cobro) => `cobro-${id}`;

/**
 * Runs `cobrar` and holds a lock until it has ended. The lock shows other tabs that this tab still waits for
 * the answer or the receipt.
 */
export function esperarCobro(
  mensaje: string,
  cobrar: (cobro: Cobro) => Promise<void>,
): Promise<void> {
  const cuando = Date.now();
  // Two tabs may charge in the same millisecond, so the time alone isn't a unique id.
  const cobro = { id: cuando + Math.random(), numero: contex.numero ?? '', cuando, mensaje };
  return enTurno(turnoDe(cobro), () => cobrar(cobro));
}

/** Returns the charges for which no tab waits any more. The customer hasn't learned their result. */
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
