const sinTildes = (texto: string) =>
  texto
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase();

/** The records whose name holds the text; capitals and accents don't count. */
export function buscar<T>(
  lista: readonly T[],
  nombre: (elemento: T) => string,
  texto: string,
): readonly T[] {
  const buscado = sinTildes(texto.trim());
  if (!buscado) return lista;
  return lista.filter((elemento) => sinTildes(nombre(elemento)).includes(buscado));
}
