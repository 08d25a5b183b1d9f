/*
 * Checks that a bill without `identificacionCliente` gives a payment with an empty text there, not
 * `undefined`.
 */
import { DetalleRecaudo, ObjPago } from 'src/services/recaudos/recaudos';
import { crearPago } from './pago';

it('a bill without a known payer is paid with an empty payer id', () => {
  const factura = { numeroReferencia: '12345678', valor: 31_700 } as DetalleRecaudo;
  const pago = crearPago({ concepto: {} } as ObjPago, factura);
  expect(pago.identificacionUsuario).toBe('');
});
