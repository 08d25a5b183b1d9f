import { pagos } from 'src/nucleo/pagos';
import { giroBreve } from './giro-breve';
import { EnviarGiroDto } from './solicitud-giro';

/**
 * Returns a warning for each giro that won't be sent if the customer closes the session now. The menu needs
 * this function from the start, so this file must not import the code of the gateways.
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
