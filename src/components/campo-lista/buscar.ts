import { sinTildes } from 'src/services/formatos';

const buscable = (texto: string) => sinTildes(texto).toLowerCase();

/** The records whose name holds the text; capitals and accents don't count. */
export function buscar<T>(
  lista: readonly T[] = [],
  nombre: (elemento: T) => string,
  texto: string,
): readonly T[] {
  const buscado = buscable(texto.trim());
  if (!buscado) return lista;
  return lista.filter((elemento) => buscable(nombre(elemento)).includes(buscado));
}
