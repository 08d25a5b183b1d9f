/*
 * Converts the bets on the page into the ticket that is sold. The manual and the automatic variant
 * each prepare their bets and price, and `tiquete` adds what they have in common. Limits and
 * repeated numbers are judged afterwards, by the functions in `reglas.ts`.
 */
import {
  lugarDeApuesta,
  ProductoOrbela,
  SignoOrbela,
  Sorteo,
} from 'src/services/apuestas/juegos-registros';
import { ApuestaOrbela, TiqueteOrbela } from 'src/services/apuestas/orbela';
import { aPesos } from 'src/services/formatos';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';

/** The option for both draws of the day. */
export const AMBOS_SORTEOS: Sorteo = { nombre: 'Ambos Sorteos' };

/** A bet as the page shows it. `lugar` is its place on the page, from 1 to 4. */
export interface Apuesta {
  lugar: number;
  numero: string;
  signo?: SignoOrbela;
  /**
   * The amount as text, such as "5.000"; `aPesos` makes it a number.
   */
  valor: string;
}

/** The data that manual and automatic tickets share. */
export interface Juego {
  producto: ProductoOrbela;
  sorteos: Sorteo[];
}

/**
 * Each bet counts in each draw, so 5000 and 2000 on two draws cost 14000. The `!` checks nothing
 * at run time: the signs must have been chosen before.
 */
export function tiqueteManual(apuestas: readonly Apuesta[], juego: Juego): TiqueteOrbela {
  const jugadas = apuestas.map(({ numero, signo, valor }) => ({
    numeroApuesta: numero,
    signo: signo!,
    valor: aPesos(valor),
  }));
  const suma = jugadas.reduce((total, { valor }) => total + valor, 0);
  return {
    ...tiquete(juego, jugadas, suma * juego.sorteos.length),
    signo: jugadas.map(({ signo }) => signo),
    isAutomatico: false,
  };
}

/**
 * The amount is the whole price, whatever the number of draws. It is stored in the sign, and the
 * bet's own `valor` stays null.
 */
export function tiqueteAutomatico(valor: string, juego: Juego): TiqueteOrbela {
  const pesos = aPesos(valor);
  const jugada = { numeroApuesta: 1, signo: { id: null, nombre: '', valor: pesos }, valor: null };
  return { ...tiquete(juego, [jugada], pesos), isAutomatico: true };
}

/**
 * The numbers are joined in the order of the bets, as in "1234,0567".
 */
function tiquete({ producto, sorteos }: Juego, apuestas: ApuestaOrbela[], valor: number) {
  return {
    listadoSorteo: sorteos,
    valorUnitario: 1,
    numeroApostado: apuestas.map(({ numeroApuesta }) => numeroApuesta).join(','),
    codigoServicioColaborador: producto.codigoColaborador,
    apuestas,
    subproductoId: producto.id,
    valor,
    ...lugarDeVenta(),
    ...lugarDeApuesta(),
  };
}
