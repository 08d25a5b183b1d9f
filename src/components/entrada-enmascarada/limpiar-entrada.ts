/**
 * The rules of each kind of masked field. A PIN has no maximum length here: the page reports a wrong length
 * when the customer submits it.
 */
export const ENTRADAS = {
  clave: { patron: /^\d*$/, largo: Infinity, teclado: 'tel', autocomplete: 'off' },
  codigo: { patron: /^(\d[\d$]*)?$/, largo: 4, teclado: 'tel', autocomplete: 'one-time-code' },
  /** This code may contain any character. */
  codigoLibre: { patron: /^/, largo: 4, teclado: 'text', autocomplete: 'one-time-code' },
} as const;

export type TipoEntrada = keyof typeof ENTRADAS;

/** Removes each character that isn't allowed after the previous ones. */
export function limpiarEntrada(tipo: TipoEntrada, texto: string): string {
  const { patron, largo } = ENTRADAS[tipo];
  let limpio = '';
  for (const caracter of texto) {
    if (limpio.length < largo && patron.test(limpio + caracter)) limpio += caracter;
  }
  return limpio;
}
