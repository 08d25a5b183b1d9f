import { MensajeParametrizable } from 'src/services/mensajes-parametrizables';
import { textoConEnlace } from 'src/services/textos-html';

/** A refusal's first word, such as "Recuerda". */
const LARGO_SALUDO = 8;

/** A refusal that holds the special text is told by that text, with its link; any other one as it is. */
export function rechazoConEnlace(
  rechazo: string,
  especial: MensajeParametrizable,
): string | undefined {
  const { mensajeEspecial } = especial;
  if (!mensajeEspecial || !rechazo.includes(mensajeEspecial)) return undefined;
  return textoConEnlace(`${rechazo.slice(0, LARGO_SALUDO)}, ${mensajeEspecial}`, especial);
}
