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
  const costo = conceptos
    .slice(1)
    .reduce((suma, concepto) => suma + Math.trunc(Number(concepto.valor ?? NaN)), 0);
  if (!conceptos.length || Number.isNaN(costo)) {
    throw new Error(`The answer does not tell the price of ${valor}`);
  }
  return { costo, total: valor + costo, conceptos };
}
