/*
 * Tests the masking for a long mailbox and a two-letter one.
 */
import { emailOculto } from './remitente';

it.each([
  ['angela@ejemplo.co', 'ang******@ejemplo.co'],
  ['al@ejemplo.co', 'al******@ejemplo.co'],
])('hides the mailbox of %s', (email, oculto) => {
  expect(emailOculto(email)).toBe(oculto);
});
