import { esRespuestaError } from 'src/services/pagina-base';
import { quedoSinRespuesta } from 'src/services/respuesta-error';

/**
 * The notice of a failed request about a payment. The payment's number follows the back end's text, for
 * the help line. Without such a text the usual words, "intenta nuevamente", would invite a second payment.
 */
export function textoConPago(fallo: unknown, idPago: number, sinTexto: string): string {
  const texto = esRespuestaError(fallo) && !quedoSinRespuesta(fallo) && fallo.error.mensaje;
  return texto ? `${texto}${idPago}` : sinTexto;
}
