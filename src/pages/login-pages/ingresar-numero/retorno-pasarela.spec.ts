import { hayPagoPendiente, resumenDelPago } from './retorno-pasarela';

const sesion = (datos: Record<string, string>) => ({
  getItem: (clave: string) => datos[clave] ?? null,
});
/**
 * The gateway sits inside a JSON text, which is why the cases below can also try a text that
 * doesn't parse.
 */
const guardado = (pasarela: string) => ({ context: JSON.stringify({ pasarela }) });

describe('the return from a payment gateway', () => {
  it.each([
    [{}, false],
    [{ idTransaccion: '0' }, false],
    [{ idTransaccion: '900000001' }, true],
  ])('with %o in the session a payment waits: %s', (datos, pendiente) => {
    expect(hayPagoPendiente(sesion(datos))).toBe(pendiente);
  });

  // The flag for a direct payment wins over the gateway, even beside a damaged context. An unknown
  // gateway gives no page.
  it.each([
    [guardado('PAYU'), 'ResumenCompraPinPage'],
    [guardado('P2P'), 'ResumenCompraPinP2pPage'],
    [guardado('WOMPI'), 'ResumenRecargaWompiPage'],
    [{ ...guardado('PAYU'), isPagoDirectoGiro: 'true' }, 'ResumenPagoDirectoPage'],
    [{ context: '{roto', isPagoDirectoGiro: 'true' }, 'ResumenPagoDirectoPage'],
    [guardado('OTRA'), undefined],
    [{ context: '{roto' }, undefined],
    [{ context: 'null' }, undefined],
    [{}, undefined],
  ])('%o opens %s', (datos, pagina) => {
    expect(resumenDelPago(sesion(datos), 'https://app/?a=1')?.pagina).toBe(pagina);
  });

  it('hands the answer in the address to the gateway that gives it there', () => {
    expect(resumenDelPago(sesion(guardado('GLIC')), 'https://app/?estado=OK')).toEqual({
      pagina: 'ResumenCompraPinGlicPage',
      parametros: { callback: 'https://app/?estado=OK' },
    });
  });
});
