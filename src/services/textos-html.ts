/**
 * Converts texts of the back end to HTML. The templates must show them with `[innerHTML]`, which removes
 * scripts.
 */

export interface TextoConEnlaces {
  texto?: string;
  /** A link without its word or its URL is ignored. */
  links?: { palabra?: string; link?: string }[];
}

function enlazar(parte: string, links: TextoConEnlaces['links'] = []): string {
  return links.reduce((texto, { palabra, link }) => {
    if (!palabra || !link) return texto;
    const enlace = `<a href="${link.replaceAll('"', '%22')}" target="_blank">${palabra}</a>`;
    return texto.replace(palabra, () => enlace);
  }, parte);
}

/**
 * Creates an `<h5>` for each sentence. A part with one or two characters, such as the number of a clause,
 * belongs to the next sentence.
 */
export function funTransformTextToHTML(
  { texto = '', links }: TextoConEnlaces,
  conPunto: boolean,
): string {
  let html = '';
  let abierto = false;
  for (const parte of texto.split('.').filter(Boolean)) {
    if (parte.length < 3) {
      html += `<h5>${parte}.`;
      abierto = true;
      continue;
    }
    html += (abierto ? '' : '<h5>') + enlazar(parte, links) + (conPunto ? '.</h5>' : '</h5>');
    abierto = false;
  }
  return html;
}

/** Creates a single paragraph. The text of a link may contain a ".". */
export function funTransformTextTyCToHTML(
  { texto, links }: TextoConEnlaces,
  conPunto: boolean,
): string {
  if (!texto) return '';
  if (texto.length < 3) return `<p>${texto}.`;
  return `<p>${enlazar(texto, links)}${conPunto ? '.' : ''}</p>`;
}

/** Converts a configured text in which one word may be a link. */
export function textoConEnlace(
  texto: string | undefined,
  { palabra, url }: { palabra?: string; url?: string },
): string {
  return funTransformTextToHTML({ texto, links: [{ palabra, link: url }] }, true);
}

/** Splits a text at "|" into the part before the link, the link's text, its URL, and the part behind it. */
export function funExtraerLinks(texto: string): string[] {
  return texto.split('|');
}

/**
 * Escapes a value, so that it can be part of a configured text. It can't add HTML or links, and a "." in it
 * doesn't end a sentence.
 */
export function comoTexto(valor: string): string {
  return valor.replace(/[^\p{L}\d ]/gu, (signo) => `&#${signo.codePointAt(0)};`);
}

/** Turns the web addresses in a text into links. */
export function urlify(texto: string): string {
  return texto.replace(/https?:\/\/\S+/g, (url) => `<a href="${url}" target="_blank">${url}</a>`);
}

/** Joins texts as paragraphs, for a notice with several parts. */
export function parrafos(...textos: string[]): string {
  return textos.map((texto) => `<p>${texto}</p>`).join('');
}
