/** Pages, pictures and scripts of other sites, which the app opens or loads. */
import type { Mundo } from '../mundo';
import { guionCaptcha } from './captcha';
import { guionChat } from './chat';
import { iconos, noticias } from './dibujos';
import { documentoPdf } from './documento-pdf';
import { guionMapas } from './mapas';
import { pagina } from './pagina-web';
import { paginaPasarela } from './pasarelas';

/**
 * The texts contain accented letters, so the types of the pages, scripts and pictures name their
 * encoding. The PDF needs none, because `documentoPdf` writes every accent as an ASCII octal code.
 */
const HTML = 'text/html; charset=utf-8';
const JS = 'text/javascript; charset=utf-8';
/**
 * Without the underscore, this constant would hide the global `JSON` object in this module.
 */
const JSON_ = 'application/json';
const PDF = 'application/pdf';
const SVG = 'image/svg+xml; charset=utf-8';

/**
 * The key is the page's name in the address, and each entry serves both a web page and a PDF:
 * `/paginas/derechos` and `/paginas/derechos.pdf`. The web page inserts the strings as HTML, while
 * the PDF shows them literally, so an entity such as `&amp;` would suit only the first. Keep to
 * Latin-1 characters, because the PDF writes each accent as three octal digits: "á" is 225, or
 * `\341`. A character with a longer code would come out wrong.
 */
const PARRAFOS: Record<string, [titulo: string, ...parrafos: string[]]> = {
  agencias: [
    'Nuestras agencias',
    'La red tiene agencias en todo el país. Búscalas por ciudad desde la aplicación, en ¿Dónde estamos?',
  ],
  'ayuda-pagos': [
    'Pagos en línea',
    'Esta es la página de demostración de la pasarela que procesa tu pago.',
  ],
  'condiciones-dinero-movil': [
    'Condiciones y restricciones de dinero móvil',
    'Tu billetera está asociada a tu número de celular y a una contraseña de 4 dígitos que solo tú conoces.',
    'El saldo es tuyo: lo puedes enviar, gastar o retirar en cualquier agencia de la red.',
  ],
  'condiciones-giros': [
    'Condiciones y restricciones de los giros',
    'Los giros que recibes pueden entrar solos a tu saldo. Puedes cambiarlo cuando quieras.',
  ],
  derechos: [
    'Derechos de los usuarios',
    'Tienes derecho a recibir información clara sobre cada operación y a presentar peticiones, quejas y recursos sin costo.',
  ],
  descarga: [
    'Descarga Quenda Rozaz',
    'Busca Quenda Rozaz en la tienda de aplicaciones de tu celular.',
  ],
  jugalia: ['Jugalia', 'Esta es la página de demostración del operador de apuestas.'],
  orbela: [
    'ORBELA plus',
    'Acierta las cuatro cifras y el signo. Hay dos sorteos al día: Sol, de día, y Luna, de noche.',
  ],
  'politica-datos': [
    'Política de Tratamiento de Datos Personales',
    'Corvalia S.A. usa tus datos para prestarte los servicios de la billetera y para cumplir la ley.',
    'Puedes conocer, actualizar y corregir tus datos, o pedir que los eliminemos, cuando quieras.',
  ],
  'preguntas-frecuentes': [
    'Preguntas frecuentes',
    '¿Cuánto tarda una recarga? Llega a tu saldo apenas la pasarela confirma el pago.',
    '¿Y si mi pago quedó pendiente? Tu banco lo confirma en unos minutos. No pagues otra vez.',
  ],
  'tirilla-electronica': [
    'Tirilla electrónica',
    'Con el número de tu giro puedes ver aquí su tirilla.',
  ],
  'rastreo-giros': [
    'Seguimiento de giros',
    'Aquí se consulta el estado de un giro con su número. Esta página es de demostración.',
  ],
  regulador: [
    'Juegos autorizados',
    'Aquí está el regulador de los juegos de azar. Esta página es de demostración.',
  ],
  'saldo-transcaribe': [
    'Saldo de tu tarjeta TransCaribe',
    'Aquí se consulta el saldo de la tarjeta del transporte. Esta página es de demostración.',
  ],
  seguridad: [
    'Cuida tu cuenta',
    'No compartas tu contraseña ni tus códigos. Nadie de la red te los va a pedir.',
  ],
  'terminos-comerciales': [
    'Términos y condiciones comerciales',
    'Al aceptar, recibirás novedades y ofertas en tu correo y en tu celular. Puedes dejar de recibirlas cuando quieras.',
  ],
  'terminos-orbela': [
    'Términos y condiciones de Orbela',
    'Solo pueden jugar mayores de edad. Los premios se pagan con el código de la transacción.',
  ],
};

/** Returns nothing when no simulated site has this address. `cuerpo` is the body of a submitted form. */
export function recurso(
  url: URL,
  mundo: Mundo,
  cuerpo = '',
): { tipo: string; texto: string } | undefined {
  const ruta = url.pathname;
  // This has to come before the pattern below, which also matches `/paginas/pasarela` but would
  // find no text for it and return nothing. The call can also change `mundo`: an address with a
  // valid `estado` settles the payment.
  const enPasarela = paginaPasarela(url, mundo, cuerpo);
  if (enPasarela) return { tipo: HTML, texto: enPasarela };
  // This address belongs to a range reserved for documentation, so it identifies no real
  // connection.
  if (ruta === '/ip-publica') return { tipo: JSON_, texto: '{"ip":"203.0.113.7"}' };
  if (ruta === '/mapas/js') return { tipo: JS, texto: guionMapas() };
  if (ruta === '/captcha/api.js') return { tipo: JS, texto: guionCaptcha() };
  if (ruta === '/chat/widget.js') return { tipo: JS, texto: guionChat() };
  // `/paginas/noticias/giros.svg` gives the group `noticias` and the name `giros`, while
  // `/paginas/derechos.pdf` gives no group and the name `derechos`. When nothing matches, `exec`
  // returns null and the empty array leaves both undefined.
  const [, grupo, nombre] =
    /^\/paginas\/(?:(noticias|iconos)\/)?([a-z-]+)(?:\.svg|\.pdf)?$/.exec(ruta) ?? [];
  if (!nombre) return undefined;
  const dibujo = grupo === 'noticias' ? noticias[nombre] : grupo && iconos[nombre];
  if (dibujo) return { tipo: SVG, texto: dibujo };
  // Some names exist both as a picture and as a text. Without this line,
  // `/paginas/iconos/seguridad` would fall through and return the text page `seguridad`.
  if (grupo) return undefined;
  if (nombre === 'app-cerrada') {
    // Any value other than `ios`, or none, counts as `android`, so text from the address never
    // gets into the link.
    const telefono = url.searchParams.get('telefono') === 'ios' ? 'ios' : 'android';
    const enlace = `<p><a href="/?telefono=${telefono}">Abrir la aplicación</a></p>`;
    return { tipo: HTML, texto: pagina('La aplicación se cerró', enlace) };
  }
  // An unknown name gives an empty array, so `titulo` is undefined and the next line returns
  // nothing.
  const [titulo, ...parrafos] = PARRAFOS[nombre] ?? [];
  if (!titulo) return undefined;
  // Only the ending `.pdf` changes the format. The same address without it gives the web page.
  if (ruta.endsWith('.pdf')) return { tipo: PDF, texto: documentoPdf(titulo, parrafos) };
  return {
    tipo: HTML,
    texto: pagina(titulo, parrafos.map((texto) => `<p>${texto}</p>`).join('\n')),
  };
}
