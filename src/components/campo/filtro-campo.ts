import { sinTildes } from 'src/services/formatos';

const SIN_CERO_INICIAL = '^[1-9,0]*$';

/**
 * Whether a text may be put into a field. The pattern is tried on the inserted
 * text alone, so it must be a class of characters repeated with "*".
 */
export function admite(patron: string, insertado: string, valorActual: string): boolean {
  if (patron === SIN_CERO_INICIAL && insertado === '0' && !valorActual) return false;
  return new RegExp(patron).test(allanar(patron, insertado));
}

/** What remains of a value once the characters that its pattern refuses are gone. */
export function limpiar(patron: string, valor: string): string {
  const limpio = Array.from(allanar(patron, valor))
    .filter((caracter) => new RegExp(patron).test(caracter))
    .join('');
  return patron === SIN_CERO_INICIAL ? limpio.replace(/^0+/, '') : limpio;
}

/**
 * A name without its accents is still that name: where "é" is refused, it becomes "e". The form
 * refuses it too where a pattern without "^" and "$" lets it be typed.
 */
function allanar(patron: string, texto: string): string {
  const admitida = new RegExp(`^(?:${patron})$`);
  return Array.from(texto, (letra) => (admitida.test(letra) ? letra : sinTildes(letra))).join('');
}

/** Whether only accents are wrong with a text. */
export function soloSobranTildes(patron: string, valor: string): boolean {
  return limpiar(patron, valor) === allanar(patron, valor);
}
