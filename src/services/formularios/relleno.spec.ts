import { Relleno } from './relleno';

it('fills in numbers as the texts that a form compares', () => {
  const formulario = { documento: '', celular: '300', confirmacion: '' };
  new Relleno(formulario).poner({ documento: 1012 }, { celular: 311, confirmacion: 311 });
  expect(formulario).toEqual({ documento: '1012', celular: '300', confirmacion: '' });
});
