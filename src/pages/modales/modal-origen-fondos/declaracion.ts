/** Marks an error without a message. */
export const SIN_MENSAJE = '*';

const REGLAS: [RegExp, string][] = [
  [/[*#"/$\-+_[\]!¡¿?{}<>=%&()`¨~^|°¬@]/, 'No se permiten caracteres especiales.'],
  [/(.)\1\1/is, 'Existen 3 caracteres iguales.'],
  [/\d/, 'No se permiten números.'],
  [/\n/, SIN_MENSAJE],
];

/**
 * Checks what the customer wrote about the source of the money. Returns the error message, or an empty text if
 * there is no error.
 */
export function faltaDeLaDeclaracion(texto: string): string {
  return REGLAS.find(([regla]) => regla.test(texto))?.[1] ?? '';
}
