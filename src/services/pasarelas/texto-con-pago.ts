import { constantesProviders } from 'src/nucleo/constantes';
import { esRespuestaError } from 'src/services/pagina-base';
import { INTENTE } from 'src/services/respuesta-error';

/** The texts for these failures come from the app itself. */
const SIN_TEXTO_DEL_SERVIDOR = [
  constantesProviders.RETORNO_ERROR,
  constantesProviders.RETORNO_SESION,
];

/**
 * Returns the text for a failed request about a payment. The back end's text gets the number of the payment,
 * so that the customer can ask for help. Without such a text, the result is `sinTexto`. The usual notice
 * would say "intenta nuevamente", and the customer might pay twice.
 */
export function textoConPago(fallo: unknown, idPago: number, sinTexto: string): string {
  if (!esRespuestaError(fallo) || SIN_TEXTO_DEL_SERVIDOR.includes(fallo.retorno)) return sinTexto;
  const { mensaje } = fallo.error;
  return mensaje && mensaje !== INTENTE ? `${mensaje}${idPago}` : sinTexto;
}
