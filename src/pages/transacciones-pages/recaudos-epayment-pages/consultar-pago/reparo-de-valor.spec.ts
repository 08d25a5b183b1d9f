/*
 * Checks which amounts a biller's limits accept, and the exact message for the others.
 */
import { reparoDeValor } from './reparo-de-valor';

const reglas = { digitaValor: true, valorMinimo: 10_000, valorMaximo: 50_000 };

// The limits themselves are accepted: 10.000 and 50.000 pass, while 9999 and 50.001 don't. The
// last row shows that a limit counts only when its flag is on.
it.each([
  [10_000, true, undefined],
  [50_000, true, undefined],
  [9999, true, 'La cantidad minima permitida es de $10.000'],
  [50_001, true, 'La cantidad máxima permitida es de $50.000'],
  [50_001, false, undefined],
])('%i pesos, limits checked %s: %s', (valor, limita, esperado) => {
  const limites = { ...reglas, validaValorMaximo: limita, validaValorMinimo: limita };
  expect(reparoDeValor(valor, limites)).toBe(esperado);
});
