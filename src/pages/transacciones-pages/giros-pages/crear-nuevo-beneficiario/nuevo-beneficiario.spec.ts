/*
 * Checks that `correoOculto` keeps at most three leading characters, and its placeholder for
 * missing or incomplete addresses.
 */
import { correoOculto } from './nuevo-beneficiario';

it.each([
  ['olga@ejemplo.co', 'olg******@ejemplo.co'],
  ['ol@ejemplo.co', 'ol******@ejemplo.co'],
  ['@', '******@x.x'],
  [null, '******@x.x'],
  ['sin arroba', '******@x.x'],
])('the e-mail "%s" is shown as "%s"', (email, oculto) => {
  expect(correoOculto(email)).toBe(oculto);
});
