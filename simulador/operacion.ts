import type { Cliente, Mundo } from './mundo';

type Funcion<C> = (peticion: unknown, mundo: Mundo, cliente: C, jwt: string) => unknown;

/**
 * An operation of the back end: it gets the decrypted request and returns the answer. Without
 * `acceso` it needs a customer who has logged in.
 */
export type Operacion = Funcion<Cliente> & { acceso?: 'libre' | 'ficha' };
export type Operaciones = Record<string, Operacion>;

/** For operations that need no session token, such as those before the log-in. */
export function libre(funcion: Funcion<Cliente | undefined>): Operacion {
  return Object.assign(funcion, { acceso: 'libre' as const });
}

/**
 * For operations that accept any session token, also the temporary one of a sign-up or a PIN
 * recovery.
 */
export function conFicha(funcion: Funcion<Cliente | undefined>): Operacion {
  return Object.assign(funcion, { acceso: 'ficha' as const });
}
