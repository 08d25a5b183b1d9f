import { MensajeParametrizable } from 'src/services/mensajes-parametrizables';
import { textoConEnlace } from 'src/services/textos-html';

/** The length of the first word, such as "Recuerda". */
const LARGO_SALUDO = 8;

/**
 * Adds a link to an error message that contains the configured special text. Returns `undefined` for other
 * messages, which stay as they are.
 */
export function rechazoConEnlace(
  rechazo: string,
  especial: MensajeParametrizable,
): string | undefined {
  const { mensajeEspecial } = especial;
  if (!mensajeEspecial || !rechazo.includes(mensajeEspecial)) return undefined;
  return textoConEnlace(`${rechazo.slice(0, LARGO_SALUDO)}, ${mensajeEspecial}`, especial);
}
