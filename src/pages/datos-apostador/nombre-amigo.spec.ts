/*
 * Checks how the number of words decides the parts of a name.
 */
import { partirNombre } from './nombre-amigo';

it.each([
  ['Ana', 'Ana', undefined, undefined],
  [' Ana  Cruz ', 'Ana', undefined, 'Cruz'],
  ['Ana María Cruz', 'Ana', 'María', 'Cruz'],
  ['Ana María de la Cruz', 'Ana', 'María', 'de la Cruz'],
])('splits the name "%s"', (nombre, primerNombre, segundoNombre, primerApellido) => {
  // `toEqual` ignores undefined properties, so a missing `segundoNombre` passes.
  expect(partirNombre(nombre)).toEqual({ primerNombre, segundoNombre, primerApellido });
});
