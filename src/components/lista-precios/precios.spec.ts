/*
 * Checks numeric sorting and range filtering on one small list whose prices mix strings and
 * numbers.
 */
import { enRango, ordenar } from './precios';

/**
 * Compared as text, '15000' would come before '8000', so the strings show that the sort is
 * numeric.
 */
const articulos = ['15000', 5000, '8000'].map((valor) => ({ valor }));
const valores = (lista?: { valor: unknown }[]) => lista?.map(({ valor }) => Number(valor));

it.each([
  ['Menor precio', [5000, 8000, 15_000]],
  ['Mayor precio', [15_000, 8000, 5000]],
])('the order "%s" gives the prices %j', (orden, esperado) => {
  expect(valores(ordenar(articulos, orden))).toEqual(esperado);
});

it.each([
  ['$5.000 - $8.000', [5000, 8000]],
  ['8001-14999', []],
  ['Todos', undefined],
])('the range "%s" contains the prices %j', (rango, esperado) => {
  expect(valores(enRango(articulos, rango))).toEqual(esperado);
});
