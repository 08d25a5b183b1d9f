/*
 * Checks that `deleteContext` swaps in a fresh record, which the imported `contex` then shows.
 */
import { contex, deleteContext, write } from './contex';

it('a reset restores the initial values and removes the fields that only pages set', () => {
  write('numero', '3001234567');
  write('existe_login', true);
  write('timeOut', 300_000);
  write('pasarela', 'WOMPI');
  write('objDatosConfiguracion', {});
  deleteContext();
  expect(contex).toMatchObject({ numero: '', existe_login: false, timeOut: '900000' });
  for (const campo of [
    'so',
    'objTransaccion',
    'pasarela',
    'es_pagoDirecto',
    'objDatosConfiguracion',
  ]) {
    // `objDatosConfiguracion` is absent from the initial record; the other four are deleted from
    // it.
    expect(contex).not.toHaveProperty(campo);
  }
});
