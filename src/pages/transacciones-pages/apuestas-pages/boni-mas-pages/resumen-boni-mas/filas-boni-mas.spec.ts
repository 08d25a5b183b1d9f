/*
 * Checks the label for one or several lotteries and the price of each one.
 */
import { Loteria } from 'src/services/apuestas/juegos-registros';
import { filasBonimas } from './filas-boni-mas';

// In the last case, 5000 / 3 is 1666.67, which must round up to $1.667.
it.each([
  [1500, ['Páramo'], 'LOTERÍA', '$1.500'],
  [4500, ['Páramo', 'Litoral', 'Cafetal'], 'LOTERÍAS', '$1.500'],
  [5000, ['Páramo', 'Litoral', 'Cafetal'], 'LOTERÍAS', '$1.667'],
])('a price of %i for %j shows the rounded price of each one', (valor, nombres, ...esperado) => {
  const listadoLoteria = nombres.map((nombre) => ({ nombre }) as Loteria);
  const [loterias, , unitario] = filasBonimas({ listadoLoteria, numeroApostado: '012', valor });
  expect([loterias.etiqueta, unitario.valor]).toEqual(esperado);
});
