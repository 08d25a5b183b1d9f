import { textoDe } from 'src/services/alerta';
import { RespuestaError } from 'src/services/respuesta-error';
import { urlify } from 'src/services/textos-html';

/** The text of a notice; some server texts announce a link ("href") and bring its bare address. */
export function textoDelAviso(mensaje: string | RespuestaError | undefined): string {
  const texto = textoDe({ mensaje });
  return texto.includes('href') && !texto.includes('</a>') ? urlify(texto) : texto;
}
