import { celularOculto, emailOculto } from './remitente';

it.each([
  ['3001234567', '*******567'],
  ['12', '*******12'],
])('shows the end of %s', (celular, oculto) => {
  expect(celularOculto(celular)).toBe(oculto);
});

it.each([
  ['angela@ejemplo.co', 'ang******@ejemplo.co'],
  ['al@ejemplo.co', 'al******@ejemplo.co'],
])('hides the mailbox of %s', (email, oculto) => {
  expect(emailOculto(email)).toBe(oculto);
});
