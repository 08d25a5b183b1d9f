import { sinTildes } from 'src/services/formatos';

const buscable = (texto: string) => sinTildes(texto).toLowerCase();

/** The records whose name holds the text; capitals and accents don't count. One without a name says nothing. */
export function buscar<T>(
  lista: readonly T[] = [],
  nombre: (elemento: T) => string,
  texto: string,
): readonly T[] {
  const buscado = buscable(texto.trim());
  return lista.filter(nombre).filter((elemento) => buscable(nombre(elemento)).includes(buscado));
}
