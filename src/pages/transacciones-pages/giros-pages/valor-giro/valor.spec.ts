/*
 * Checks the limits of the amount, both at the edge and one peso beyond it, and the comparison
 * with the confirmed amount.
 */
import { nuevoGiro } from 'src/services/giros/giro';
import { reparoConfirmacion, reparoRango } from './valor';

it.each([
  [4_999, true],
  [5_000, false],
  [2_000_000, false],
  [2_000_001, true],
])('%i pesos are out of range: %s', (valor, fuera) => {
  // Overrides only the limits of a new giro, because the range check reads nothing else from it.
  const giro = { ...nuevoGiro(), giro: { valorMinimo: 5_000, valorMaximo: 2_000_000 } };
  expect(!!reparoRango(valor, giro)).toBe(fuera);
});

it('does not check a limit that the caller has not passed', () => {
  const giro = { ...nuevoGiro(), giro: { valorMinimo: 5_000 } };
  expect(reparoRango(20_000, giro)).toBeUndefined();
});

it.each([
  [20_000, 20_000, undefined],
  [20_000, 2_000, /no es igual/],
  [0, 0, /Cero Pesos/],
])('the amount %i confirmed as %i', (valor, confirmacion, mensaje) => {
  const reparo = reparoConfirmacion(valor, confirmacion)?.mensaje;
  // The first row expects no objection at all, and `toMatch` can't express that.
  if (mensaje) expect(reparo).toMatch(mensaje);
  else expect(reparo).toBeUndefined();
});
