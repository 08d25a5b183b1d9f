/** A fault without a text of its own. */
export const SIN_MENSAJE = '*';

const REGLAS: [RegExp, string][] = [
  [/[*#"/$\-+_[\]!¡¿?{}<>=%&()`¨~^|°¬@]/, 'No se permiten caracteres especiales.'],
  [/(.)\1\1/is, 'Existen 3 caracteres iguales.'],
  [/\d/, 'No se permiten números.'],
  [/\n/, SIN_MENSAJE],
];

/** Why the network takes no such text as a source of funds; the empty text when it does. */
export function faltaDeLaDeclaracion(texto: string): string {
  return REGLAS.find(([regla]) => regla.test(texto))?.[1] ?? '';
}
