import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';

const SEPARADOR = constantesProviders.SEPARADOR_QNM_CEDULAS;

/** An address such as "Avenida 12A # 45 - 67": the id of its type ("Avenida") and three texts. */
export interface PartesDireccion {
  tipoId?: Id;
  partes: [string, string, string];
}

/**
 * Joins an address to one text for the back end, such as "3||12A||45||67". A "|" that the customer
 * has typed is removed, because it would shift the parts after it.
 */
export function unirDireccion({ tipoId, partes }: PartesDireccion): string {
  return [tipoId, ...partes.map((parte) => parte.replaceAll('|', ''))].join(SEPARADOR);
}

/** If the address wasn't saved in parts, the three texts are empty. */
export function separarDireccion(texto: string | null | undefined): PartesDireccion {
  if (!texto?.includes(SEPARADOR)) return { partes: ['', '', ''] };
  const [tipo, uno = '', dos = '', tres = ''] = texto.split(SEPARADOR);
  const tipoId = parseInt(tipo, 10);
  return { tipoId: Number.isNaN(tipoId) ? undefined : tipoId, partes: [uno, dos, tres] };
}
