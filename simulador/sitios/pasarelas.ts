/**
 * The pages of the demo gateways: three answers to a payment, and the way back that each
 * gateway has. One of them is told who pays by a signed form and signs its answer, which
 * the back end only believes when the app passes it on.
 */
import { createSign, createVerify, generateKeyPairSync } from 'node:crypto';
import type { Mundo, Pago } from '../mundo';
import { pagina } from './pagina-web';

const ESTADOS = { APROBADA: 'Aprobar', RECHAZADA: 'Rechazar', PENDIENTE: 'Dejar pendiente' };

const CAMPOS_TARJETA = [
  'public-key',
  'amount-in-cents',
  'reference',
  'signature:integrity',
  'redirect-url',
  'customer-data:email',
  'customer-data:full-name',
  'customer-data:phone-number',
];

type Llaves = Record<'publicKey' | 'privateKey', string>;
let llaves: Record<'app' | 'pasarela', Llaves> | undefined;

/** The key pair with which the app signs its form, and the gateway's own: a short one, in the older form. */
export function llavesGlic() {
  const privateKeyEncoding = { type: 'pkcs8', format: 'pem' } as const;
  return (llaves ??= {
    app: generateKeyPairSync('rsa', {
      modulusLength: 2048,
      publicKeyEncoding: { type: 'spki', format: 'pem' },
      privateKeyEncoding,
    }),
    pasarela: generateKeyPairSync('rsa', {
      modulusLength: 1024,
      publicKeyEncoding: { type: 'pkcs1', format: 'pem' },
      privateKeyEncoding,
    }),
  });
}

export function paginaPasarela(url: URL, mundo: Mundo, cuerpo: string): string | undefined {
  switch (url.pathname) {
    case '/paginas/pasarela':
      return cobrar(url, mundo, (pago, estado) => {
        mundo.resolverPago(pago, estado);
        return '/#/ingresar-numero';
      });
    case '/paginas/wompi':
      return recibirTarjeta(url.searchParams);
    case '/paginas/glic':
      return cuerpo ? recibirFormulario(cuerpo) : cobrar(url, mundo, responderFirmado);
    // A browser goes on to the app, with the answer; a phone closes the window that shows this.
    case '/paginas/vuelta-glic':
      return pagina(
        'Volviendo a la aplicación',
        '<script>if (top === window) location.replace("/" + location.search)</script>',
      );
    default:
      return undefined;
  }
}

/** Offers the answers, and with one of them leads back. */
function cobrar(
  url: URL,
  mundo: Mundo,
  responder: (pago: Pago, estado: Pago['estado']) => string,
): string {
  const pago = mundo.pagos.get(url.searchParams.get('transaccion') ?? '');
  if (!pago) return pagina('Pasarela de pagos', '<p>No encontramos esa transacción.</p>');
  const elegido = url.searchParams.get('estado');
  if (elegido && elegido in ESTADOS) {
    return seguirA(responder(pago, elegido as Pago['estado']), 'Volviendo a la aplicación');
  }
  const opciones = Object.entries(ESTADOS).map(
    ([estado, nombre]) =>
      `<p><a href="${url.pathname}?transaccion=${pago.transaccionId}&estado=${estado}">${nombre}</a></p>`,
  );
  opciones.push('<p><a href="bancoapp://pagos">Abrir la app del banco</a></p>');
  return pagina('Pasarela de pagos', `<p>Vas a pagar $${pago.valor}.</p>${opciones.join('')}`);
}

/** The form that opens the card gateway says who pays and what. */
function recibirTarjeta(campos: URLSearchParams): string {
  const faltan = CAMPOS_TARJETA.filter((campo) => !campos.get(campo));
  if (faltan.length) return pagina('Pasarela de pagos', `<p>Falta ${faltan.join(', ')}.</p>`);
  return seguirA(`/paginas/pasarela?transaccion=${Number(campos.get('reference'))}`);
}

function seguirA(direccion: string, titulo = 'Pasarela de pagos'): string {
  // Once it has loaded, so that the simulated phone learns where it goes.
  const guion = `onload = () => setTimeout(() => location.replace(${JSON.stringify(direccion)}))`;
  return pagina(titulo, `<script>${guion}</script>`);
}

function recibirFormulario(cuerpo: string): string {
  const campos = [...new URLSearchParams(cuerpo)];
  const firma = campos.pop()?.[1] ?? '';
  const firmado = campos.map((campo) => campo.join('=')).join('&');
  const valida = createVerify('sha512')
    .update(firmado)
    .verify(llavesGlic().app.publicKey, firma, 'hex');
  if (!valida) return pagina('Pasarela de pagos', '<p>La firma no corresponde a los datos.</p>');
  const { invoiceNumber } = Object.fromEntries(campos);
  return seguirA(`/paginas/glic?transaccion=${Number(invoiceNumber)}`);
}

function responderFirmado(pago: Pago, estado: Pago['estado']): string {
  const respuesta = `invoiceNumber=${pago.transaccionId}&totalAmount=${pago.valor}&status=${estado}`;
  const { privateKey } = llavesGlic().pasarela;
  const firma = createSign('sha512').update(respuesta).sign(privateKey, 'hex');
  return `/paginas/vuelta-glic?${respuesta}&signature=${firma}`;
}
