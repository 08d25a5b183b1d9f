import { separarDireccion, unirDireccion } from './direcciones';

it('gives an address back as it was saved', () => {
  const texto = '3||12A||45||67';
  const direccion = separarDireccion(texto);
  expect(direccion).toEqual({ tipoId: 3, partes: ['12A', '45', '67'] });
  expect(unirDireccion(direccion)).toBe(texto);
});

it('keeps every part in its place whatever was typed', () => {
  expect(unirDireccion({ tipoId: 3, partes: ['12||A', '45|', ''] })).toBe('3||12A||45||');
});

it.each([
  [null, undefined, ['', '', '']],
  ['Calle 12 # 34-56', undefined, ['', '', '']],
  ['3||12A', 3, ['12A', '', '']],
  ['||12A||45||67', undefined, ['12A', '45', '67']],
  ['3||12A||45||67||Apto 2', 3, ['12A', '45', '67']],
])('separates %s', (texto, tipoId, partes) => {
  expect(separarDireccion(texto)).toEqual({ tipoId, partes });
});
