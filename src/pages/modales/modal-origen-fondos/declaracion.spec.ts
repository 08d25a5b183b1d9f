import { faltaDeLaDeclaracion } from './declaracion';

const NUMEROS = 'No se permiten números.';
const IGUALES = 'Existen 3 caracteres iguales.';
const ESPECIALES = 'No se permiten caracteres especiales.';

it.each([
  ['Comercio de ropa', ''],
  ['Venta de café, panadería. Años', ''],
  ['Arroz', ''],
  ['Venta 24', NUMEROS],
  ['Venta-24', ESPECIALES],
  ['a@b', ESPECIALES],
  ['Carrro', IGUALES],
  ['aAa', IGUALES],
  ['Venta   de ropa', IGUALES],
  ['Venta\nde ropa', '*'],
])('the text %j gives the message %j', (texto, falta) => {
  expect(faltaDeLaDeclaracion(texto)).toBe(falta);
});
