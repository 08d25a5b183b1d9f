/*
 * Checks how the two code lists change the digit limits and the need for a series.
 */
import { reglasDeModo } from './reglas-modo';

const codigos = { sinSerie: '3,4', conSerie: '2, 4' };

// Mode 4 is on both lists, so 3 to 5 digits become 2 to 4 and the series is dropped. Mode 5 is on
// neither and keeps the limits.
it.each([
  [1, { minimo: 3, maximo: 5, llevaSerie: true }],
  [2, { minimo: 2, maximo: 4, llevaSerie: true }],
  ['3', { minimo: 3, maximo: 5, llevaSerie: false }],
  [4, { minimo: 2, maximo: 4, llevaSerie: false }],
  [5, { minimo: 3, maximo: 5, llevaSerie: true }],
])('the mode %s has the number rules %o', (codigoColaborador, reglas) => {
  const detalle = { minCifra: 3, maxCifra: 5 };
  expect(reglasDeModo(codigos, { codigoColaborador }, detalle)).toEqual(reglas);
});
