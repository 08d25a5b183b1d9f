import { Id } from 'src/nucleo/contex';

export type ReparoClave = 'distintas' | 'en-el-numero' | 'debil';

/**
 * Returns the first rule that a new PIN breaks, or nothing if the PIN is good. `numero` is the
 * customer's mobile number, which the back end may return as a number instead of text.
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

/** True for four digits that each increase by one, such as 1234, and for four equal digits. */
export function esClaveDebil(clave: string): boolean {
  const [d1, d2, d3, d4] = Array.from(clave, Number);
  const pasos = [d2 - d1, d3 - d2, d4 - d3];
  return pasos.every((paso) => paso === 1) || pasos.every((paso) => paso === 0);
}
