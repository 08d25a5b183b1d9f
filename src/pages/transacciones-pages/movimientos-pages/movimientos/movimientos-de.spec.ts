/*
 * Checks the choice and order of movements for each filter, the display of amounts, and the
 * splitting of a type into product and subproduct.
 */
import { InfoMovimiento, Movimiento } from 'src/services/movimientos/transacciones-movimientos';
import { Filtro, filtrarMovimientos, importeMovimiento, nombresDe } from './movimientos-de';

const movimiento = (transactionId: number) => ({ transactionId }) as Movimiento;
/**
 * The customer is always user "12". A bettor of 12 or 0 therefore means an own movement, and 57
 * means a friend.
 */
const info = (transaccionTercero: string, terceroApostador: number): InfoMovimiento => ({
  transaccionTercero,
  terceroApostador,
  usuarioId: '12',
});

it.each<[Filtro, string]>([
  ['1', '1 2 3 4'],
  // The order comes from the second list, which doesn't contain movement 4.
  ['2', '3 1'],
  ['3', '2'],
])('the filter %s lists %s', (filtro, esperado) => {
  // Record 9 belongs to the customer but has no movement in the list, so filter "2" must skip it
  // without leaving a gap.
  const infos = [info('3', 0), info('2', 57), info('1', 12), info('9', 12)];
  const lista = filtrarMovimientos([1, 2, 3, 4].map(movimiento), infos, filtro);
  expect(lista.map(({ transactionId }) => transactionId).join(' ')).toBe(esperado);
});

it.each([
  [-25000, '$-25.000'],
  ['-$25000', '$-25.000'],
  ['25000', '25.000'],
  [undefined, ''],
])('an amount of %s is shown as %s', (valor, texto) => {
  expect(importeMovimiento(valor)).toBe(texto);
});

it.each([
  ['CHANCE - CHANCE', ['CHANCE', 'CHANCE']],
  ['RECARGA', ['RECARGA', '']],
  [undefined, ['', '']],
])('the type "%s" gives the names %j', (tipo, nombres) => {
  // `Object.values` follows the order of the keys, so the product comes before the subproduct.
  expect(Object.values(nombresDe({ tipo } as Movimiento))).toEqual(nombres);
});
