/*
 * Separates a missing amount, which gives no text, from zero.
 */
import { importeOrbela } from './tiquete-orbela';

it.each([
  [null, undefined],
  ['', undefined],
  [0, '$0'],
  ['1596.64', '$1,596.64'],
])('the receipt shows %j as %j', (valor, importe) => {
  expect(importeOrbela(valor)).toBe(importe);
});
