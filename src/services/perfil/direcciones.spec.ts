/*
 * Checks that a complete address survives splitting and joining, and how the two functions treat
 * separators typed by the customer and texts that lack parts or have too many.
 */
import { separarDireccion, unirDireccion } from './direcciones';

it('splits a saved address and joins it again', () => {
  const texto = '3||12A||45||67';
  const direccion = separarDireccion(texto);
  expect(direccion).toEqual({ tipoId: 3, partes: ['12A', '45', '67'] });
  expect(unirDireccion(direccion)).toBe(texto);
});

it('removes the separators that the customer has typed', () => {
  expect(unirDireccion({ tipoId: 3, partes: ['12||A', '45|', ''] })).toBe('3||12A||45||');
});

// An empty type parses to NaN, hence `undefined`; text after the third part is dropped.
it.each([
  [null, undefined, ['', '', '']],
  ['Calle 12 # 34-56', undefined, ['', '', '']],
  ['3||12A', 3, ['12A', '', '']],
  ['||12A||45||67', undefined, ['12A', '45', '67']],
  ['3||12A||45||67||Apto 2', 3, ['12A', '45', '67']],
])('splits the address %s', (texto, tipoId, partes) => {
  expect(separarDireccion(texto)).toEqual({ tipoId, partes });
});
