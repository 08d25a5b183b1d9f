import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';

const SEPARADOR = constantesProviders.SEPARADOR_QNM_CEDULAS;

/** An address such as "Avenida 12A # 45 - 67": its type and the three texts. */
export interface PartesDireccion {
  tipoId?: Id;
  partes: [string, string, string];
}

/** One text for the back end: 3||12A||45||67. A typed bar would move the parts after it. */
export function unirDireccion({ tipoId, partes }: PartesDireccion): string {
  return [tipoId, ...partes.map((parte) => parte.replaceAll('|', ''))].join(SEPARADOR);
}

/** An address that was not saved in parts gives empty ones. */
export function separarDireccion(texto: string | null | undefined): PartesDireccion {
  if (!texto?.includes(SEPARADOR)) return { partes: ['', '', ''] };
  const [tipo, uno = '', dos = '', tres = ''] = texto.split(SEPARADOR);
  const tipoId = parseInt(tipo, 10);
  return { tipoId: Number.isNaN(tipoId) ? undefined : tipoId, partes: [uno, dos, tres] };
}
