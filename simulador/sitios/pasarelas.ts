/**
 * The pages of the simulated payment gateways. The customer chooses the result of the payment
 * there. GLIC differs from the other gateways: it receives a signed form and signs its answer, and
 * the back end learns the result only when the app forwards that answer.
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

/**
 * `app` signs the form of the app, and `pasarela` signs GLIC's answer. The app gets the private key
 * of `app` and the public key of `pasarela`. They have different formats, and the app must read both.
 */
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
    // In a browser this page continues to the app with GLIC's answer. On a phone the app closes the
    // in-app browser at this address.
    case '/paginas/vuelta-glic':
      return pagina(
        'Volviendo a la aplicación',
        '<script>if (top === window) location.replace("/" + location.search)</script>',
      );
    default:
      return undefined;
  }
}

/**
 * Shows the possible results of the payment. After the customer has chosen one, the page returns to
 * the app.
 */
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

/** Wompi learns the amount and the customer's data only from this form, so no field may be empty. */
function recibirTarjeta(campos: URLSearchParams): string {
  const faltan = CAMPOS_TARJETA.filter((campo) => !campos.get(campo));
  if (faltan.length) return pagina('Pasarela de pagos', `<p>Falta ${faltan.join(', ')}.</p>`);
  return seguirA(`/paginas/pasarela?transaccion=${Number(campos.get('reference'))}`);
}

function seguirA(direccion: string, titulo = 'Pasarela de pagos'): string {
  // The simulated phone only notices redirects that happen after the page has loaded.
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
