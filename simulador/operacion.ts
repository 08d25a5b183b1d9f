import type { Cliente, Mundo } from './mundo';

type Funcion<C> = (peticion: unknown, mundo: Mundo, cliente: C, jwt: string) => unknown;

/** One back-end operation: the decoded request, the world, who asks and the token, to the answer. */
export type Operacion = Funcion<Cliente> & { acceso?: 'libre' | 'ficha' };
export type Operaciones = Record<string, Operacion>;

/** Needs no token: what happens before the log-in. */
export function libre(funcion: Funcion<Cliente | undefined>): Operacion {
  return Object.assign(funcion, { acceso: 'libre' as const });
}

/** Any valid token will do, also the temporary one of a sign-up or a recovery. */
export function conFicha(funcion: Funcion<Cliente | undefined>): Operacion {
  return Object.assign(funcion, { acceso: 'ficha' as const });
}
