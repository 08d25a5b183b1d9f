import { pagos } from 'src/nucleo/pagos';
import { giroBreve } from './giro-breve';
import { EnviarGiroDto } from './solicitud-giro';

/**
 * What will never happen once the customer has closed the session. The menu asks, which comes with the
 * first page: nothing here may bring the gateways along.
 */
export function advertencias(): string[] {
  return pagos
    .suyos()
    .filter(({ datosGiros }) => datosGiros)
    .map(({ id, datosGiros }) => {
      const giro = giroBreve(datosGiros as EnviarGiroDto);
      return `Tu giro de ${giro} espera que tu banco confirme el pago #${id}. Si cierras la sesión, no se enviará.`;
    });
}
