import { soloDigitos } from 'src/services/formatos';

export interface ConPrecio {
  valor: string | number;
}

/** "Mayor precio" begins with the dearest; any other order begins with the cheapest. */
export function ordenar<T extends ConPrecio>(articulos: readonly T[], orden: string): T[] {
  const sentido = orden.includes('Mayor') ? -1 : 1;
  return [...articulos].sort((a, b) => sentido * (Number(a.valor) - Number(b.valor)));
}

/** What costs from one amount to another, as in "$1.000 - $6.000". Nothing when these aren't told. */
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
