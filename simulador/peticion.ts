/**
 * Functions that read the fields of a decrypted request. If the app leaves out a field that an
 * operation needs, the simulator answers 400 and prints the name of the field. That also makes a
 * browser test fail.
 */

/** The back end rejects the request (HTTP 409). The text is for the customer. */
export class Rechazo extends Error {}

/** The request lacks a field or has an invalid one (HTTP 400). That is a fault of the app. */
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

/**
 * Reads a required text, which may be empty. The app sends some ids as numbers, so numbers are
 * accepted too.
 */
export function texto(peticion: unknown, nombre: string): string {
  const valor = campo(peticion, nombre);
  if (typeof valor === 'string') return valor.trim();
  if (typeof valor === 'number') return String(valor);
  throw new PeticionIlegible(`"${nombre}" must be a text`);
}

export function textoOpcional(peticion: unknown, nombre: string): string {
  return comoRegistro(peticion)[nombre] == null ? '' : texto(peticion, nombre);
}

/** Reads a required whole number. The app sends some numbers as text, such as "5000". */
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

/** Checks fields that the app must send, even if the simulator doesn't use their values. */
export function exigir(peticion: unknown, ...nombres: string[]): void {
  for (const nombre of nombres) campo(peticion, nombre);
}
