/*
 * Compares an amount with the biller's limits and words the refusal. Each limit has its own flag,
 * and a limit whose flag is off is ignored.
 */
import { formatearNumeroMoneda } from 'src/services/formatos';
import { numeroDe } from 'src/services/precio';
import { ReglasValor } from 'src/services/recaudos/recaudos';

/** Returns an error message if the biller doesn't accept the amount. */
export function reparoDeValor(valor: number, reglas: ReglasValor): string | undefined {
  // The defaults replace only `undefined`. A minimum of 0 and a maximum of Infinity then refuse no
  // positive amount.
  const [minimo = 0, maximo = Infinity] = [reglas.valorMinimo, reglas.valorMaximo].map(numeroDe);
  if (reglas.validaValorMaximo && valor > maximo) {
    return `La cantidad máxima permitida es de $${formatearNumeroMoneda(maximo)}`;
  }
  if (reglas.validaValorMinimo && valor < minimo) {
    return `La cantidad minima permitida es de $${formatearNumeroMoneda(minimo)}`;
  }
  return undefined;
}
