import { Regla } from 'src/components/campo-texto/reglas-texto';
import { TerceroApostador } from 'src/services/registro/registro-contrasena';

type Nombre = Pick<TerceroApostador, 'primerNombre' | 'segundoNombre' | 'primerApellido'>;

/**
 * The second word is a surname if there are only two words. Otherwise it is a second first name, and the rest
 * are surnames.
 */
export function partirNombre(nombreCompleto: string): Nombre {
  const [primerNombre, ...resto] = nombreCompleto.trim().split(/\s+/);
  if (resto.length < 2) return { primerNombre, primerApellido: resto[0] };
  return { primerNombre, segundoNombre: resto[0], primerApellido: resto.slice(1).join(' ') };
}

export const nombreYApellido: Regla = (nombreCompleto) =>
  partirNombre(nombreCompleto).primerApellido ? null : { diferte: true };
