import { resumenDeVisita } from './pasarelas';

const guardado = (pasarela: string) => ({
  idTransaccion: '900000001',
  context: JSON.stringify({ pasarela }),
});

it.each([
  [guardado('PAYU'), 'ResumenCompraPinPage'],
  [guardado('P2P'), 'ResumenCompraPinP2pPage'],
  [guardado('GLIC'), 'ResumenCompraPinGlicPage'],
  [guardado('WOMPI'), 'ResumenRecargaWompiPage'],
  [{ ...guardado('PAYU'), isPagoDirectoGiro: 'true' }, 'ResumenPagoDirectoPage'],
  [{ idTransaccion: '1', context: '{roto', isPagoDirectoGiro: 'true' }, 'ResumenPagoDirectoPage'],
  [{ ...guardado('GLIC'), vista: 'true' }, undefined],
  [{ ...guardado('GLIC'), vista: 'true', respuesta: '/?a=b' }, 'ResumenCompraPinGlicPage'],
  [guardado('OTRA'), undefined],
  [{ idTransaccion: '1', context: '{roto' }, undefined],
  [{ idTransaccion: '1', context: 'null' }, undefined],
  [{ idTransaccion: '1' }, undefined],
  [{ ...guardado('PAYU'), idTransaccion: '0' }, undefined],
  [{}, undefined],
])('after the visit %o comes %s', (visita, pagina) => {
  expect(resumenDeVisita(visita)).toBe(pagina);
});
