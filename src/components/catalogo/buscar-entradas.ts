/** Fewer letters find too much. */
export const MINIMO_BUSQUEDA = 3;

/** What holds the text in its name, whatever the capitals. */
export function buscarEntradas<T extends { nombreRecaudo?: string }>(
  entradas: readonly T[],
  texto: string,
): readonly T[] {
  const buscado = texto.trim().toLowerCase();
  return entradas.filter(({ nombreRecaudo = '' }) => nombreRecaudo.toLowerCase().includes(buscado));
}
