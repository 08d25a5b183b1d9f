/*
 * Checks the edges of the two rules for an amount, the factor and the limits.
 */
import { limitePasado, reparoDeFactor } from './reparos';

// 1500 leaves a remainder of 500 and is refused. A factor of 0 turns the rule off.
it.each([
  [2000, 1000, false],
  [1500, 1000, true],
  // An amount below the factor is only checked against the minimum, by `limitePasado`.
  [500, 1000, false],
  [1500, 0, false],
])('%i pesos in multiples of %i: refused %s', (valor, factorRecarga, rechazado) => {
  expect(!!reparoDeFactor(valor, { factorRecarga })).toBe(rechazado);
});

// The limits themselves are allowed, and a maximum of 0 means there is none.
it.each([
  [4999, 5000, 9000, { texto: 47, limite: 5000 }],
  [5000, 5000, 9000, undefined],
  [9001, 5000, 9000, { texto: 48, limite: 9000 }],
  [9_000_000, 0, 0, undefined],
])('%i pesos with the limits %i and %i: %j', (valor, valorMinimo, valorMaximo, pasado) => {
  expect(limitePasado(valor, { valorMinimo, valorMaximo })).toEqual(pasado);
});
