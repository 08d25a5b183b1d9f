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
   * Missing: the tab still waits for the answer. `true`: the answer has come, and only the receipt is
   * missing. `false`: the answer will never come. Other tabs notice this change and warn the customer, who
   * may be about to try again there.
   */
  respondido?: boolean;
}

export const cobros = new Pendientes<Cobro>('cobro');

/** The browser may release the locks of a closed tab up to a second late. */
const UN_MOMENTO = 1000;
/** For some milliseconds a tab may still find a charge that another tab has deleted. */
const UN_INSTANTE = 200;

const turnoDe = ({ id }: Cobro) => `cobro-${id}`;

/**
 * Holds a lock until `cobrar` has ended. The lock shows other tabs that this one still waits for the answer.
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

/** Gives the charges for which no tab waits any more. The customer hasn't learned their result. */
export async function enDuda(algunos: Cobro[]): Promise<Cobro[]> {
  const dudas = algunos.map((cobro) => {
    const buscar = async () => {
      await new Promise((seguir) => setTimeout(seguir, UN_INSTANTE));
      return cobros.buscar(cobro.id);
    };
    return enTurno(turnoDe(cobro), buscar, UN_MOMENTO);
  });
  return (await Promise.all(dudas)).filter((cobro) => cobro !== undefined);
}
