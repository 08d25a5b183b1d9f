import { numeroCelular } from './numero-celular';

it.each([
  ['3001234567', '3001234567'],
  ['300 123 4567', '3001234567'],
  ['300-123-4567', '3001234567'],
  ['+57 300 1234567', '3001234567'],
  ['(300) 123-4567', '3001234567'],
  ['601 555 0100', undefined],
  ['+593 99 123 4567', undefined],
  ['+34 612 345 678', undefined],
])('the number %s of a contact gives the mobile number %s', (guardado, numero) => {
  expect(numeroCelular(guardado)).toBe(numero);
});
