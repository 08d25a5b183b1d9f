/*
 * Checks the greeting name for accents, hyphens, apostrophes, a leading space and a missing name.
 */
import { nombreDeSaludo } from './nombre-saludo';

test.each([
  ['ÁNGELA MARÍA EJEMPLO', 'Ángela'],
  ['JEAN-PAUL', 'Jean-Paul'],
  ["D'ÉLIA ROJAS", "D'Élia"],
  [' PEDRO', ''],
  [undefined, ''],
])('%j is greeted as %j', (nombreCompleto, saludo) => {
  expect(nombreDeSaludo(nombreCompleto)).toBe(saludo);
});
