/** Marks an error without a message. */
export const SIN_MENSAJE = '*';

const REGLAS: [RegExp, string][] = [
  [/[*#"/$\-+_[\]!¡¿?{}<>=%&()`¨~^|°¬@]/, 'No se permiten caracteres especiales.'],
  [/(.)\1\1/is, 'Existen 3 caracteres iguales.'],
  [/\d/, 'No se permiten números.'],
  [/\n/, SIN_MENSAJE],
];

/** Returns the error in a text about the source of the money, or an empty text if it is valid. */
export function faltaDeLaDeclaracion(texto: string): string {
  return REGLAS.find(([regla]) => regla.test(texto))?.[1] ?? '';
}
