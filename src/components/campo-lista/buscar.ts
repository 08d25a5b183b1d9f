import { sinTildes } from 'src/services/formatos';

const buscable = (texto: string) => sinTildes(texto).toLowerCase();

/**
 * Finds the records whose name contains the text. Capitals and accents don't matter. Records without a name
 * are left out.
 */
export function buscar<T>(
  lista: readonly T[] = [],
  nombre: (elemento: T) => string,
  texto: string,
): readonly T[] {
  const buscado = buscable(texto.trim());
  return lista.filter(nombre).filter((elemento) => buscable(nombre(elemento)).includes(buscado));
}
