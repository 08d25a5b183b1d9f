/*
 * Checks the customer fields that `camposWompi` derives from the shared `contex` and from the
 * email address.
 */
import { contex } from 'src/nucleo/contex';
import { camposWompi } from './campos-wompi';
import { PagoWompi } from './wompi';

it('sends the data of the customer to the card gateway', () => {
  const quien = { usuario_nombre: 'ana maría', usuario_apellido1: 'PRUEBA', usuario_apellido2: '' };
  Object.assign(contex, quien, { numero: '3001234567' });
  const campos = camposWompi({ amountInCents: 2_000_000 } as PagoWompi, 'Ana@Ejemplo.co');
  // `toMatchObject` ignores the fields copied from the payment, most of which are undefined here.
  expect(Object.fromEntries(campos)).toMatchObject({
    'amount-in-cents': '2000000',
    'customer-data:email': 'ana@ejemplo.co',
    'customer-data:full-name': 'Ana María PRUEBA',
    'customer-data:phone-number': '+573001234567',
  });
});
