import { Id } from 'src/nucleo/contex';

/** Why a new PIN is refused. */
export type ReparoClave = 'distintas' | 'en-el-numero' | 'debil';

/**
 * The first rule that a new PIN breaks; nothing when it may be used. The back end, which knows the
 * number of a wallet that moves, may write it as a number.
 */
export function revisarClaveNueva(
  clave: string,
  confirmacion: string,
  numero: Id,
): ReparoClave | undefined {
  if (clave !== confirmacion) return 'distintas';
  if (String(numero).includes(clave)) return 'en-el-numero';
  return esClaveDebil(clave) ? 'debil' : undefined;
}

/** Four digits in ascending order, or the same one four times. */
export function esClaveDebil(clave: string): boolean {
  const [d1, d2, d3, d4] = Array.from(clave, Number);
  const pasos = [d2 - d1, d3 - d2, d4 - d3];
  return pasos.every((paso) => paso === 1) || pasos.every((paso) => paso === 0);
}
