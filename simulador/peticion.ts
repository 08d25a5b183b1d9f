/**
 * Readers for the fields of a decoded request. The stand-in is strict where a
 * real back end would be: a field that an operation needs and the app left out
 * is an answer 400, and the console says which one.
 */

/** A business refusal: the app shows its text to the customer (HTTP 409). */
export class Rechazo extends Error {}

/** A request that the back end can't read (HTTP 400). */
export class PeticionIlegible extends Error {}

export type Registro = Record<string, unknown>;

export function comoRegistro(valor: unknown, nombre = 'The request'): Registro {
  if (typeof valor !== 'object' || valor === null || Array.isArray(valor)) {
    throw new PeticionIlegible(`${nombre} must be a record`);
  }
  return valor as Registro;
}

function campo(peticion: unknown, nombre: string): unknown {
  const valor = comoRegistro(peticion)[nombre];
  if (valor === undefined || valor === null) throw new PeticionIlegible(`"${nombre}" is missing`);
  return valor;
}

/** A required text; ids may come as numbers. The empty text counts as given. */
export function texto(peticion: unknown, nombre: string): string {
  const valor = campo(peticion, nombre);
  if (typeof valor === 'string') return valor.trim();
  if (typeof valor === 'number') return String(valor);
  throw new PeticionIlegible(`"${nombre}" must be a text`);
}

/** An optional text: absent and null read as the empty text. */
export function textoOpcional(peticion: unknown, nombre: string): string {
  return comoRegistro(peticion)[nombre] == null ? '' : texto(peticion, nombre);
}

/** A required whole number, which may come as a text of digits. */
export function numero(peticion: unknown, nombre: string): number {
  const valor = Number(texto(peticion, nombre) || NaN);
  if (!Number.isInteger(valor)) throw new PeticionIlegible(`"${nombre}" must be a whole number`);
  return valor;
}

export function registro(peticion: unknown, nombre: string): Registro {
  return comoRegistro(campo(peticion, nombre), `"${nombre}"`);
}

export function lista(peticion: unknown, nombre: string): unknown[] {
  const valor = campo(peticion, nombre);
  if (!Array.isArray(valor)) throw new PeticionIlegible(`"${nombre}" must be a list`);
  return valor;
}

/** Fields that the contract asks for and the operation itself doesn't read. */
export function exigir(peticion: unknown, ...nombres: string[]): void {
  for (const nombre of nombres) campo(peticion, nombre);
}
