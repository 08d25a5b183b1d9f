import { soloDigitos } from 'src/services/formatos';

export interface ConPrecio {
  valor: string | number;
}

/** Sorts by price. If `orden` contains "Mayor", the highest price comes first, and otherwise the lowest. */
export function ordenar<T extends ConPrecio>(articulos: readonly T[], orden: string): T[] {
  const sentido = orden.includes('Mayor') ? -1 : 1;
  return [...articulos].sort((a, b) => sentido * (Number(a.valor) - Number(b.valor)));
}

/**
 * Returns the articles within a price range such as "$1.000 - $6.000", or `undefined` if the text holds no
 * range.
 */
export function enRango<T extends ConPrecio>(
  articulos: readonly T[],
  rango: string,
): T[] | undefined {
  const [desde, hasta] = rango.split('-').map(soloDigitos);
  if (!desde || !hasta) return undefined;
  return articulos.filter(
    ({ valor }) => Number(valor) >= Number(desde) && Number(valor) <= Number(hasta),
  );
}
