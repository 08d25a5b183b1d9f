import { formatearSaldo, unirTextos } from 'src/services/formatos';
import { comoTexto } from 'src/services/textos-html';
import { EnviarGiroDto } from './solicitud-giro';

/** Describes a giro in a notice, for example "$50.000 a ANA RUIZ". */
export function giroBreve({ giro, beneficiario }: EnviarGiroDto): string {
  const { nombres, primerApellido, segundoApellido } = beneficiario;
  const para = unirTextos(nombres, primerApellido, segundoApellido);
  return comoTexto(`${formatearSaldo(giro.valorSinConcepto)} a ${para}`);
}
