/*
 * Checks when a failure shows the back end's text with the payment number, and when the fallback.
 */
import { clasificarFallo } from 'src/services/respuesta-error';
import { textoConPago } from './texto-con-pago';

// The number follows without a separator: "Ahora no." becomes "Ahora no.900000001".
it.each([
  [409, 'Sin datos del pago ', 'Sin datos del pago 900000001'],
  [409, '', 'No pagues otra vez.'],
  [500, 'Ahora no.', 'Ahora no.900000001'],
  [401, '', 'No pagues otra vez.'],
  [423, '', 'No pagues otra vez.'],
  [503, '', 'No pagues otra vez.'],
  [0, '', 'No pagues otra vez.'],
])('status %i with the text "%s" reads "%s"', (status, mensaje, esperado) => {
  const fallo = clasificarFallo({ status }, () => ({ mensaje }));
  expect(textoConPago(fallo, 900_000_001, 'No pagues otra vez.')).toBe(esperado);
});
