/*
 * Checks the joined registry for names and segments that occur twice, for addresses that must not
 * change and for the data that the confirmation pages declare.
 */
import { registroPaginas } from './registro-paginas';

it('gives each page its own name and its own segment', () => {
  for (const campo of ['nombre', 'segmento'] as const) {
    const valores = registroPaginas.map((entrada) => entrada[campo]);
    // Keeps a value only if it has occurred before, so a failure lists the duplicates: of a, b, a
    // the second a remains.
    expect(valores.filter((valor, i) => valores.indexOf(valor) < i)).toEqual([]);
  }
});

it('keeps the page addresses that the back end and the gateways use', () => {
  const segmentos = Object.fromEntries(
    registroPaginas.map(({ nombre, segmento }) => [nombre, segmento]),
  );
  // `segmentoDe` splits between a digit and a capital, so `P2P` becomes `p2-p`. The segment
  // `redireccion-p2p` can't be derived that way and must be given explicitly.
  expect(segmentos).toMatchObject({
    IngresarNumeroPage: 'ingresar-numero',
    InicioPage: 'inicio',
    ConfirmarCodigoVerificacionP2PPage: 'confirmar-codigo-verificacion-p2-p',
    RecargaSaldoP2pPage: 'recarga-saldo-p2p',
    ResumenCompraPinP2pPage: 'resumen-compra-pin-p2p',
    RedireccionP2PPage: 'redireccion-p2p',
    GirosTransfierePage: 'ingresar-beneficiario',
    JugaliaPage: 'juga-lia',
    RemitenteAdicional_1GirosPage: 'remitente-adicional-1-giros',
  });
});

it.each(registroPaginas.filter(({ nombre }) => nombre.startsWith('Confirmacion')))(
  '$nombre cannot open without its data',
  async ({ cargar }) => {
    expect((await cargar()).necesita).toHaveLength(1);
  },
);
