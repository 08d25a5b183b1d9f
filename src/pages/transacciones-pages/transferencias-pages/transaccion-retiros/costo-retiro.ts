import { precioDe } from 'src/services/precio';
import { ConceptoRetiro } from 'src/services/retiros/giro-retira';

export interface CostoRetiro {
  costo: number;
  total: number;
  conceptos: ConceptoRetiro[];
}

/**
 * The first concept is the amount itself; the whole pesos of the others are what it costs.
 * Without any, or without the value of one, nobody knows the price.
 */
export function costoDelRetiro(valor: number, conceptos: ConceptoRetiro[] = []): CostoRetiro {
  if (!conceptos.length) throw new Error(`The answer does not tell the price of ${valor}`);
  const costo = conceptos
    .slice(1)
    .reduce((suma, cargo) => suma + Math.trunc(Number(precioDe(cargo.valor))), 0);
  return { costo, total: valor + costo, conceptos };
}
