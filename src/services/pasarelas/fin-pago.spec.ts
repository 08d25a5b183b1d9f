/*
 * Checks that `finDelPago` ignores upper and lower case and treats unknown or absent states as
 * pending.
 */
import { finDelPago } from './fin-pago';

it.each([
  ['approved', 'aprobado'],
  ['APROBADA', 'aprobado'],
  ['FINALIZADA', 'aprobado'],
  ['FAILED', 'rechazado'],
  ['Rechazada', 'rechazado'],
  ['FALLIDA', 'rechazado'],
  ['PENDING', 'pendiente'],
  ['something new', 'pendiente'],
  [undefined, 'pendiente'],
])('a payment that is %s counts as %s', (estado, fin) => {
  expect(finDelPago(estado)).toBe(fin);
});
