import { textoDe } from 'src/services/alerta';
import { RespuestaError } from 'src/services/respuesta-error';
import { urlify } from 'src/services/textos-html';

/**
 * Returns the text of a notice. Some texts of the back end contain "href" and a plain URL instead of a link,
 * so the URL is turned into a link.
 */
export function textoDelAviso(mensaje: string | RespuestaError | undefined): string {
  const texto = textoDe({ mensaje });
  return texto.includes('href') && !texto.includes('</a>') ? urlify(texto) : texto;
}
