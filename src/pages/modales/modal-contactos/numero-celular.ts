/**
 * Returns the ten digits of a Colombian mobile number, without the country code. Returns `undefined` for any
 * other number.
 */
export function numeroCelular(texto: string): string | undefined {
  return /^(?:(?:00)?57)?(3\d{9})$/.exec(texto.replace(/\D/g, ''))?.[1];
}
