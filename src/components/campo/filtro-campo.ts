import { sinTildes } from 'src/services/formatos';

const SIN_CERO_INICIAL = '^[1-9,0]*$';

/**
 * Tells whether a text may be inserted. Only the inserted text is tested, so the pattern must be a character
 * class with "*", such as "^[0-9]*$".
 */
export function admite(patron: string, insertado: string, valorActual: string): boolean {
  if (patron === SIN_CERO_INICIAL && insertado === '0' && !valorActual) return false;
  return new RegExp(patron).test(allanar(patron, insertado));
}

/**
 * Removes the characters that the pattern doesn't allow. An accented letter loses only its accent if that is
 * enough.
 */
export function limpiar(patron: string, valor: string): string {
  const limpio = Array.from(allanar(patron, valor))
    .filter((caracter) => new RegExp(patron).test(caracter))
    .join('');
  return patron === SIN_CERO_INICIAL ? limpio.replace(/^0+/, '') : limpio;
}

/**
 * Replaces an accented letter that the pattern doesn't allow, so that "José" becomes "Jose" and not "Jos".
 * The test adds "^" and "$" to the pattern, as Angular does. Without them, "[a-z]*" would match every letter.
 */
function allanar(patron: string, texto: string): string {
  const admitida = new RegExp(`^(?:${patron})$`);
  return Array.from(texto, (letra) => (admitida.test(letra) ? letra : sinTildes(letra))).join('');
}

/** Tells whether the text would be valid without its accents. */
export function soloSobranTildes(patron: string, valor: string): boolean {
  return limpiar(patron, valor) === allanar(patron, valor);
}
