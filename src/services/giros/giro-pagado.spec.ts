/*
 * Checks that English and Spanish states in mixed case are recognized, and that unknown or missing
 * ones stay pending.
 */
import { estadoDelCobro } from './giro-pagado';

it.each([
  ['approved', 'aprobado'],
  ['APROBADA', 'aprobado'],
  ['FAILED', 'rechazado'],
  ['Rechazada', 'rechazado'],
  ['PENDING', 'pendiente'],
  ['something new', 'pendiente'],
  [undefined, 'pendiente'],
])('a payment that is %s counts as %s', (estado, cobro) => {
  expect(estadoDelCobro(estado)).toBe(cobro);
});
