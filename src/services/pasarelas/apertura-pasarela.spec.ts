/*
 * Checks when `avisoPagoPendiente` creates its notice. Both the payment id and the authorisation
 * must be present and nonzero, as text or as numbers, and the message must then name each of them.
 */
import { avisoPagoPendiente } from './apertura-pasarela';
import { RespuestaCompraPin } from './transacciones-pasarelas';

it.each([
  ['900000001', 'A12', 'su pago #900000001 '],
  ['900000001', 'A12', 'de la transacción A12'],
  [900000001, 12, 'de la transacción 12'],
  ['0', 'A12', undefined],
  ['900000001', '0', undefined],
  ['900000001', 0, undefined],
  ['900000001', '', undefined],
  [undefined, 'A12', undefined],
])('payment %s with authorisation %j is pending: %s', (idTransaccion, autorizacion, texto) => {
  const aviso = avisoPagoPendiente({ idTransaccion, autorizacion } as RespuestaCompraPin);
  if (texto) expect(aviso?.mensaje).toContain(texto);
  else expect(aviso).toBeUndefined();
});
