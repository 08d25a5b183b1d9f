/** What each kind of masked field takes. A PIN of the wrong length is told when it is sent. */
export const ENTRADAS = {
  clave: { patron: /^\d*$/, largo: Infinity, teclado: 'tel', autocomplete: 'off' },
  codigo: { patron: /^(\d[\d$]*)?$/, largo: 4, teclado: 'tel', autocomplete: 'one-time-code' },
  /** The back end alone judges what was typed. */
  codigoLibre: { patron: /^/, largo: 4, teclado: 'text', autocomplete: 'one-time-code' },
} as const;

export type TipoEntrada = keyof typeof ENTRADAS;

/** Leaves out each character that may not follow those before it. */
export function limpiarEntrada(tipo: TipoEntrada, texto: string): string {
  const { patron, largo } = ENTRADAS[tipo];
  let limpio = '';
  for (const caracter of texto) {
    if (limpio.length < largo && patron.test(limpio + caracter)) limpio += caracter;
  }
  return limpio;
}
