/** A shorter search text would find too many entries. */
export const MINIMO_BUSQUEDA = 3;

export function buscarEntradas<T extends { nombreRecaudo?: string }>(
  entradas: readonly T[],
  texto: string,
): readonly T[] {
  const buscado = texto.trim().toLowerCase();
  return entradas.filter(({ nombreRecaudo = '' }) => nombreRecaudo.toLowerCase().includes(buscado));
}
