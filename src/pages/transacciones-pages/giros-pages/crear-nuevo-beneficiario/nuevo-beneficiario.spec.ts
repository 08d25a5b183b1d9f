import { correoOculto } from './nuevo-beneficiario';

it.each([
  ['olga@ejemplo.co', 'olg******@ejemplo.co'],
  ['ol@ejemplo.co', 'ol******@ejemplo.co'],
  ['@', '******@x.x'],
  [null, '******@x.x'],
  ['sin arroba', '******@x.x'],
])('"%s" shows as "%s"', (email, oculto) => {
  expect(correoOculto(email)).toBe(oculto);
});
