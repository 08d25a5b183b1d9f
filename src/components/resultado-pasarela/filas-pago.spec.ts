/*
 * Checks which state a receipt shows for a gateway's state and reason code, and how its rows are
 * built.
 */
import { estadoDelPago } from './estado-pago';
import { filasDelPago } from './filas-pago';

describe('the receipt of a payment', () => {
  // A reason code only refines FALLIDA: EX leaves PENDIENTE as it is, and the unlisted 99 keeps
  // FALLIDA.
  it.each([
    ['FINALIZADA', '00', 'FINALIZADA'],
    ['FALLIDA', 'EX', 'EXPIRADA'],
    ['FALLIDA', '01', 'RECHAZADA'],
    ['FALLIDA', '99', 'FALLIDA'],
    ['PENDIENTE', 'EX', 'PENDIENTE'],
    ['APROBADA', undefined, 'APROBADA'],
  ])('shows the state %s with the reason %s as %s', (estado, codigoRazon, mostrado) => {
    expect(estadoDelPago({ estado, codigoRazon })).toBe(mostrado);
  });

  it('has only the requested rows, and leaves a missing tax or amount empty', () => {
    const pago = { saldoActual: 0, estado: 'X' };
    const conMoneda = { ...pago, moneda: 'COP', valor: 20_000, iva: 'null' };
    expect(filasDelPago(conMoneda, ['valor', 'iva'])).toEqual([
      { etiqueta: 'Valor:', valor: 'COP 20000' },
      { etiqueta: 'Iva:', valor: undefined },
    ]);
    // Without an amount, the row stays.
    expect(filasDelPago(pago, ['valor'])[0].valor).toBeUndefined();
  });
});
