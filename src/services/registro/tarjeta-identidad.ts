import { constantesProviders as C } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';

/** The data that the barcode on the back of a Colombian ID card contains. */
export interface InfoCodeDocument {
  tipoDocumento: string;
  /** Up to ten digits. A short number keeps its leading zeros, such as "0000512345". */
  numeroDocumento: string;
  primerApellido: string;
  segundoApellido: string;
  primerNombre: string;
  segundoNombre: string;
  /** In the form "yyyy-MM-dd". */
  fechaNacimientoCompleta: string;
  /** The codes of the civil registry, not the ids of the places. */
  deptoNacimiento: string;
  ciudadNacimiento: string;
}

const ENTRE_CAMPOS = C.SEPARADOR_QNM_CEDULAS.repeat(2);

/**
 * Reads the text of the barcode. Two or more separators divide its fields: spaces on older cards,
 * NUL characters on newer ones. Returns nothing if fields are missing.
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
  // This field has one character without meaning, then the number and the first surname without a
  // separator, such as "000000001019876543MODELO".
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

/** The code of the birthplace follows the birth date. On some cards there is a zero between them. */
function leerLugarNacimiento(nacimiento: string) {
  const inicio = nacimiento[10] === '0' ? 11 : 10;
  return {
    deptoNacimiento: nacimiento.slice(inicio, inicio + 2),
    ciudadNacimiento: nacimiento.slice(inicio + 2, inicio + 5),
  };
}

/**
 * Compares a code from the card with the code of a place. The back end may return the latter as a
 * number, without its leading zeros.
 */
export function esElCodigo(leido: string, codigo: Id | undefined): boolean {
  return typeof codigo === 'number' ? Number(leido) === codigo : leido === codigo;
}
