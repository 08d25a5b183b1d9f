/*
 * Checks which positions of the list end up in which block of an Orbela ticket. As each generated
 * value is its own index, an expected text such as "7 8 9" names the positions that were read.
 */
import { detalleOrbela } from './detalle';

/** Creates a list in which each value is its own position. */
const detalle = (largo: number) =>
  Array.from({ length: largo }, (_, i) => ({ descripcion: '', valor: String(i) }));

// A bet needs five values on top of the first ten: 14 values still contain none, and 15 contain
// one, at positions 8 to 11 with the totals from 12. With 31 values, the leftover one is ignored.
it.each([
  [10, '', '7 8 9'],
  [14, '', '7 8 9'],
  [15, '8 9 10 $11.00', '12 13 % 14'],
  [20, '8 9 10 $11.00 13 14 15 $16.00', '17 18 % 19'],
  [31, '8 9 10 $11.00 13 14 15 $16.00 18 19 20 $21.00 23 24 25 $26.00', '27 28 % 29'],
])('%i values contain the bets "%s" and the totals %s', (largo, apuestas, totales) => {
  const bloques = detalleOrbela(detalle(largo)).map(({ lineas }) =>
    lineas.map(({ valor }) => valor).join(' '),
  );
  expect(bloques[0]).toBe('0 1 3 4 5 6');
  expect(bloques.slice(1, -1).join(' ')).toBe(apuestas);
  expect(bloques.at(-1)).toBe(totales);
});

it('formats the amounts, and leaves out a missing third-party id', () => {
  // Fifteen values are the shortest list with a bet, whose amount is at position 11.
  const lista = detalle(15);
  lista[3].valor = '*';
  lista[11].valor = '2000';
  const [cabeza, apuesta] = detalleOrbela(lista);
  expect(cabeza.lineas).toHaveLength(5);
  expect(apuesta.lineas.at(-1)?.valor).toBe('$2,000.00');
});
