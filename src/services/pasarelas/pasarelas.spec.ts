/*
 * Checks which result page belongs to each payment, including giros and an unknown gateway.
 */
import { resumenDelPago } from './pasarelas';

const pago = { id: 900_000_001, numero: '3001234567', cuando: 0 };

// Giro data outranks the gateway: "PAYU" with an empty `datosGiros` object still opens
// `ResumenPagoDirectoPage`, because any object is truthy.
it.each([
  [{ ...pago, pasarela: 'PAYU' }, 'ResumenCompraPinPage'],
  [{ ...pago, pasarela: 'P2P' }, 'ResumenCompraPinP2pPage'],
  [{ ...pago, pasarela: 'GLIC' }, 'ResumenCompraPinGlicPage'],
  [{ ...pago, pasarela: 'WOMPI' }, 'ResumenRecargaWompiPage'],
  [{ ...pago, pasarela: 'PAYU', datosGiros: {} }, 'ResumenPagoDirectoPage'],
  [{ ...pago, pasarela: 'PAYU', giroPerdido: {} }, 'ResumenPagoDirectoPage'],
  [{ ...pago, pasarela: 'OTRA' }, 'InicioPage'],
])('the payment %o opens the page %s', (uno, pagina) => {
  expect(resumenDelPago(uno)).toBe(pagina);
});
