import { formatearNumeroMoneda } from 'src/services/formatos';
import { ReglasValor } from 'src/services/recaudos/recaudos';

/** What the biller has against an amount. */
export function reparoDeValor(valor: number, reglas: ReglasValor): string | undefined {
  const { validaValorMaximo, valorMaximo, validaValorMinimo, valorMinimo } = reglas;
  if (validaValorMaximo && valor > valorMaximo) {
    return `La cantidad máxima permitida es de $${formatearNumeroMoneda(valorMaximo)}`;
  }
  if (validaValorMinimo && valor < valorMinimo) {
    return `La cantidad minima permitida es de $${formatearNumeroMoneda(valorMinimo)}`;
  }
  return undefined;
}
