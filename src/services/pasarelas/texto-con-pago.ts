import { esRespuestaError } from 'src/services/pagina-base';
import { quedoSinRespuesta } from 'src/services/respuesta-error';

/**
 * Returns the text for a failed request about a payment. The back end's text gets the number of the payment,
 * so that the customer can ask for help. Without such a text, the result is `sinTexto`. The usual notice
 * would say "intenta nuevamente", and the customer might pay twice.
 */
export function textoConPago(fallo: unknown, idPago: number, sinTexto: string): string {
  const texto = esRespuestaError(fallo) && !quedoSinRespuesta(fallo) && fallo.error.mensaje;
  return texto ? `${texto}${idPago}` : sinTexto;
}
