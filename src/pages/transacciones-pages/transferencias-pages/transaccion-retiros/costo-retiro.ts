import { precioDe } from 'src/services/precio';
import { ConceptoRetiro } from 'src/services/retiros/giro-retira';

export interface CostoRetiro {
  costo: number;
  total: number;
  conceptos: ConceptoRetiro[];
}

/**
 * Calculates the cost of a withdrawal. The first item is the amount itself, and the others are charges,
 * rounded down to whole pesos. Throws if there are no items or if a charge has no value, because the price
 * would be wrong.
 */
export function costoDelRetiro(valor: number, conceptos: ConceptoRetiro[] = []): CostoRetiro {
  if (!conceptos.length) throw new Error(`The answer does not tell the price of ${valor}`);
  const costo = conceptos
    .slice(1)
    .reduce((suma, cargo) => suma + Math.trunc(Number(precioDe(cargo.valor))), 0);
  return { costo, total: valor + costo, conceptos };
}
