import { constantesProviders as C } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';

/** What the code on the back of a national ID card tells of its holder. */
export interface InfoCodeDocument {
  /** The id of the document type, as text. */
  tipoDocumento: string;
  /** Up to ten digits; a short number keeps its leading zeros. */
  numeroDocumento: string;
  primerApellido: string;
  segundoApellido: string;
  primerNombre: string;
  segundoNombre: string;
  /** Year-month-day. */
  fechaNacimientoCompleta: string;
  /** Codes of the civil registry. */
  deptoNacimiento: string;
  ciudadNacimiento: string;
}

const ENTRE_CAMPOS = C.SEPARADOR_QNM_CEDULAS.repeat(2);

/**
 * Reads the text of the card's code, whose fields stand between two or more
 * separators: spaces on the older cards, NUL characters on the newer ones.
 * Nothing for a text that lacks fields.
 */
export function leerTarjeta(texto: string): InfoCodeDocument | undefined {
  const campos = texto
    .replaceAll(C.SEP_ESP_CEDULA_ANT, C.SEP_ESP_CEDULA_MOD)
    .replaceAll(C.SEP_ESP_CEDULA_MOD, C.SEPARADOR_QNM_CEDULAS)
    .split(ENTRE_CAMPOS)
    .filter(Boolean)
    .map((campo) => campo.replaceAll(C.SIMBOLO_PIPE, C.SIMBOLO_ESPACIO));
  const conSegundoNombre = !/^\d/.test(campos[5] ?? '');
  const nacimiento = campos[conSegundoNombre ? 6 : 5];
  if (nacimiento === undefined) return undefined;

  const [tipo, , numeroYApellido, segundoApellido, primerNombre] = campos;
  // The number and the first surname run together, after one character that belongs to neither.
  const numeroYPrimerApellido = numeroYApellido.slice(1);
  return {
    tipoDocumento: String(
      tipo.startsWith(C.IDENTIFICADOR_TARJETA_IDENTIDAD)
        ? C.TARJETA_IDENTIDAD_ID
        : C.CED_CIUDADANIA_ID,
    ),
    numeroDocumento: numeroYPrimerApellido.replace(/\D/g, '').slice(-10),
    primerApellido: numeroYPrimerApellido.replace(/\d/g, ''),
    segundoApellido,
    primerNombre,
    segundoNombre: conSegundoNombre ? campos[5] : '',
    fechaNacimientoCompleta: [
      nacimiento.slice(2, 6),
      nacimiento.slice(6, 8),
      nacimiento.slice(8, 10),
    ].join('-'),
    ...leerLugarNacimiento(nacimiento),
  };
}

/** The birthplace follows the birth date, on some cards after a zero. */
function leerLugarNacimiento(nacimiento: string) {
  const inicio = nacimiento[10] === '0' ? 11 : 10;
  return {
    deptoNacimiento: nacimiento.slice(inicio, inicio + 2),
    ciudadNacimiento: nacimiento.slice(inicio + 2, inicio + 5),
  };
}

/** Whether a code read from a card is that of a place; a place's code may have come as a number. */
export function esElCodigo(leido: string, codigo: Id | undefined): boolean {
  return typeof codigo === 'number' ? Number(leido) === codigo : leido === codigo;
}
