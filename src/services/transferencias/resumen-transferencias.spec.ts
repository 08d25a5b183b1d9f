/*
 * Checks that cost and value are added as numbers, whether the cost is a number or text: 20000 +
 * 1500 gives "$21,500", not "200001500".
 */
import { precioTransferencia } from './resumen-transferencias';

it.each([
  [1500, { costo: '$1,500', total: '$21,500' }],
  ['0', { costo: '$0', total: '$20,000' }],
])('a cost of %s is shown as %o', (costoTransaccion, precio) => {
  const transferencia = {
    nombre: '',
    apellido: '',
    valorTransferencia: '20000',
    costoTransaccion,
    billeteraDestino: '',
    propietarioSistemaId: 1,
  };
  expect(precioTransferencia(transferencia)).toEqual(precio);
});
