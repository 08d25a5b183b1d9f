/*
 * Fixes the edge cases of the two amount checks, where `undefined` means that the amount is
 * accepted.
 */
import { reparoDeLimites, reparoDePaso } from './reparos';

// An asterisk, a missing value, a blank and zero all mean that there is no step. With a step of
// 1000, 2000 leaves no remainder, but 1500 leaves 500.
it.each([
  ['1500', '*', undefined],
  ['1500', undefined, undefined],
  ['1500', '', undefined],
  ['1500', '0', undefined],
  ['2000', '1000', undefined],
  ['1500', '1000', 'Valor no permitido'],
  // An amount with fewer digits than the step gets another message.
  ['500', '1000', '¡Datos Incorrectos!'],
])('%s pesos in steps of %s: %s', (valor, factorRecarga, titulo) => {
  expect(reparoDePaso(valor, { factorRecarga })?.titulo).toBe(titulo);
});

// Both limits are inclusive, and may arrive as text or as a number.
it.each([
  ['999', false],
  ['1000', true],
  ['50000', true],
  ['50001', false],
])('%s pesos are between 1.000 and 50.000: %s', (valor, dentro) => {
  const limites = { valorMinimo: '1000', valorMaximo: 50_000 };
  expect(reparoDeLimites(valor, limites) === undefined).toBe(dentro);
  expect(reparoDeLimites(valor, {})).toBeUndefined();
});

// A blank limit counts as missing, so the message names only the other one.
it.each([
  [{ valorMinimo: 1000, valorMaximo: 50_000 }, 'entre $1.000 y $50.000'],
  [{ valorMinimo: 1000 }, 'desde $1.000'],
  [{ valorMaximo: 400 }, 'hasta $400'],
  [{ valorMinimo: '1000', valorMaximo: '' }, 'desde $1.000'],
])('the limits %j are shown as "%s"', (limites, rango) => {
  expect(reparoDeLimites('500', limites)?.mensaje).toContain(rango);
});
