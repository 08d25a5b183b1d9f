/*
 * Shows that one field with a typed value, here `celular`, keeps its whole group from being filled
 * in.
 */
import { Relleno } from './relleno';

it('converts numbers to texts, and fills only empty fields', () => {
  const formulario = { documento: '', celular: '300', confirmacion: '' };
  new Relleno(formulario).poner({ documento: 1012 }, { celular: 311, confirmacion: 311 });
  expect(formulario).toEqual({ documento: '1012', celular: '300', confirmacion: '' });
});
