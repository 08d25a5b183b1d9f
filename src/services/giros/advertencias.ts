import { pagos } from 'src/nucleo/pagos';
import { formatearSaldo, unirTextos } from 'src/services/formatos';
import { comoTexto } from 'src/services/textos-html';
import { EnviarGiroDto } from './solicitud-giro';

/**
 * What will never happen once the customer has closed the session. The menu asks, which comes with the
 * first page: nothing here may bring the gateways along.
 */
export function advertencias(): string[] {
  return pagos.suyos().flatMap(({ id, datosGiros, publicKey }) => {
    if (datosGiros) {
      const { giro, beneficiario } = datosGiros as EnviarGiroDto;
      const para = comoTexto(unirTextos(beneficiario.nombres, beneficiario.primerApellido));
      return `Tu giro de ${formatearSaldo(giro.valorSinConcepto)} a ${para} espera su pago #${id}. Si cierras la sesión, no se enviará.`;
    }
    return publicKey
      ? `Tu recarga espera su pago #${id}. Si cierras la sesión, no se acreditará.`
      : [];
  });
}
