/** Server texts turned into markup. It is shown through the sanitising binding only. */

export interface TextoConEnlaces {
  texto?: string;
  /** Without its word or its address, one leads nowhere. */
  links?: { palabra?: string; link?: string }[];
}

function enlazar(parte: string, links: TextoConEnlaces['links'] = []): string {
  return links.reduce((texto, { palabra, link }) => {
    if (!palabra || !link) return texto;
    const enlace = `<a href="${link.replaceAll('"', '%22')}" target="_blank">${palabra}</a>`;
    return texto.replace(palabra, () => enlace);
  }, parte);
}

/** One heading a sentence; a very short part, such as the number of a clause, opens the next one's heading. */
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

/** The same for terms in one block, where a link's word may hold a ".". */
export function funTransformTextTyCToHTML(
  { texto, links }: TextoConEnlaces,
  conPunto: boolean,
): string {
  if (!texto) return '';
  if (texto.length < 3) return `<p>${texto}.`;
  return `<p>${enlazar(texto, links)}${conPunto ? '.' : ''}</p>`;
}

/** A numbered text of the server, one word of which may lead to an address. */
export function textoConEnlace(
  texto: string | undefined,
  { palabra, url }: { palabra?: string; url?: string },
): string {
  return funTransformTextToHTML({ texto, links: [{ palabra, link: url }] }, true);
}

/** The parts of a text packed with "|": before the link, its words, its address, what follows. */
export function funExtraerLinks(texto: string): string[] {
  return texto.split('|');
}

/**
 * A value as it can stand in a server text. Nothing of it is markup or an address, and a "." of
 * its own ends no sentence.
 */
export function comoTexto(valor: string): string {
  return valor.replace(/[^\p{L}\d ]/gu, (signo) => `&#${signo.codePointAt(0)};`);
}

/** Web addresses in a text become links, unless it already holds one. */
export function urlify(texto: string): string {
  return texto.replace(/https?:\/\/\S+/g, (url) => `<a href="${url}" target="_blank">${url}</a>`);
}

/** What stands apart in one notice. */
export function parrafos(...textos: string[]): string {
  return textos.map((texto) => `<p>${texto}</p>`).join('');
}
