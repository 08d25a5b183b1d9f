/**
 * The rules for identity documents in forms. Dates are texts such as "2026-03-15" in local time, so
 * `<` and `<=` compare them correctly.
 */
import dayjs from 'dayjs';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { numeroDe } from 'src/services/precio';
import { IdNombre, TipoDocumento } from 'src/services/registros';

export interface ReglasNumero {
  patron: string;
  teclado: 'tel' | 'text';
  minimo: number | null;
  largoMaximo: number | null;
  /** The error for a number that doesn't match the pattern. */
  mensaje?: string;
  sinFiltro?: boolean;
  conBorrar?: boolean;
}

type DeCada<T> = Record<'pasaporte' | 'otros', T>;

export type NombreForma =
  'registro' | 'llamada' | 'pagador' | 'giro' | 'giroPorPasos' | 'transferencia' | 'cambio';

interface FormaDocumento {
  mensajes?: DeCada<string>;
  /**
   * The shortest and the longest number. Without `largos`, the limits of the document types apply,
   * which come from the back end.
   */
  largos?: DeCada<[number, number]>;
  /**
   * Each document type has its own limits. In the other forms, all types except the passport share
   * the same ones.
   */
  porTipo?: boolean;
  letrasPasaporte?: string;
  /** Recognises a passport by the name "Pasaporte" instead of its id. */
  porNombre?: boolean;
  /**
   * The customer can type characters that the pattern forbids, and then sees an error. The other
   * forms block them.
   */
  sinFiltro?: boolean;
  conBorrar?: boolean;
  sinCeroInicial?: boolean;
  /** The customer can type the number before choosing the document type. */
  abierto?: boolean;
  /** The number stays when the customer chooses another document type. */
  conserva?: boolean;
}

const DE_REGISTRO = {
  pasaporte: 'Este campo solo permite el ingreso de letras.',
  otros: 'Este campo solo permite el ingreso de números.',
};
const DE_GIRO = {
  pasaporte: 'No se permite el ingreso de carácteres especiales.',
  otros: DE_REGISTRO.otros,
};
const SOLO_NUMEROS = 'Éste campo solo permite el ingreso de números';

export const FORMAS_DOCUMENTO: Record<NombreForma, FormaDocumento> = {
  registro: { mensajes: DE_REGISTRO, sinCeroInicial: true },
  llamada: { porNombre: true, sinFiltro: true, conBorrar: true, abierto: true },
  pagador: {
    mensajes: DE_REGISTRO,
    porTipo: true,
    sinFiltro: true,
    conBorrar: true,
    abierto: true,
    conserva: true,
  },
  giro: { mensajes: DE_GIRO, conBorrar: true },
  giroPorPasos: {
    mensajes: DE_GIRO,
    largos: { pasaporte: [7, 35], otros: [7, 35] },
    conBorrar: true,
    abierto: true,
  },
  transferencia: {
    mensajes: DE_GIRO,
    largos: { pasaporte: [7, 35], otros: [7, 35] },
    letrasPasaporte: 'a-zA-ZñÑ',
    conBorrar: true,
    conserva: true,
  },
  cambio: {
    mensajes: { pasaporte: SOLO_NUMEROS, otros: SOLO_NUMEROS },
    largos: { pasaporte: [3, 37], otros: [3, 10] },
    conBorrar: true,
  },
};

export function esPasaporte(tipoId: Id | undefined): boolean {
  return Number(tipoId) === constantesProviders.PASAPORTE_ID;
}

export function esDeOtroPais(tipoId: Id | undefined): boolean {
  return esPasaporte(tipoId) || Number(tipoId) === constantesProviders.CED_EXTRANJERA_ID;
}

/**
 * The countries that can have issued a document: only Colombia, unless it is a passport or a
 * foreign ID card.
 */
export function paisesDelDocumento<P extends IdNombre>(
  paises: readonly P[],
  tipoId: Id | undefined,
): P[] {
  const { DESCRIPCION_COLOMBIA } = constantesProviders;
  return paises.filter(({ nombre }) => esDeOtroPais(tipoId) || nombre === DESCRIPCION_COLOMBIA);
}

/**
 * A passport has its own limits. All other types use the limits of the last type in `tipos` that isn't a
 * passport, except in a form with `porTipo`.
 */
export function reglasNumero(
  tipos: readonly (Pick<TipoDocumento, 'id'> & Partial<TipoDocumento>)[],
  tipoId: Id | undefined,
  nombreForma: NombreForma = 'registro',
): ReglasNumero {
  const forma = FORMAS_DOCUMENTO[nombreForma];
  const { porTipo, porNombre, letrasPasaporte = 'a-zA-Z', sinFiltro, conBorrar } = forma;
  const nombre = tipos.find(({ id }) => id === tipoId)?.nombre ?? '';
  const pasaporte = porNombre ? /^\s*pasaporte\s*$/i.test(nombre) : esPasaporte(tipoId);
  const clase = pasaporte ? 'pasaporte' : 'otros';
  const suyo = tipos
    .filter(({ id }) => (porTipo ? id === tipoId : esPasaporte(id) === pasaporte))
    .at(-1);
  const [minimo, maximo] = forma.largos?.[clase] ?? [suyo?.minValue, suyo?.maxValue];
  return {
    patron: `^[${pasaporte ? letrasPasaporte : ''}0-9]*$`,
    teclado: pasaporte ? 'text' : 'tel',
    minimo: numeroDe(minimo) ?? null,
    largoMaximo: numeroDe(maximo) ?? null,
    mensaje: forma.mensajes?.[clase],
    sinFiltro,
    conBorrar,
  };
}

/** A person born on 29 February comes of age on 28 February. */
export function esMayorDeEdad(nacimiento: string, dia: string): boolean {
  return dayjs(nacimiento).add(18, 'year').format('YYYY-MM-DD') <= dia;
}

export interface FechasDocumento {
  nacimiento: string;
  expedicion: string;
  vencimiento?: string;
}

export type FaltaDocumento = 'menorDeEdad' | 'expedidoAntes' | 'vencido';

export const AVISOS_DOCUMENTO: Record<FaltaDocumento, string> = {
  menorDeEdad: 'El usuario debe ser mayor a 18 años.',
  expedidoAntes: 'Por favor, valida la fecha ingresada de expedición del documento.',
  vencido: 'El documento ya expiro, verifique la fecha de vencimiento y vuelva a intentar.',
};

/**
 * The reason why an adult's document can't be accepted. The document must be issued on the
 * 18th birthday or later, and is no longer valid on its expiry date.
 */
export function faltaDelDocumento(
  { nacimiento, expedicion, vencimiento }: FechasDocumento,
  hoy: string,
): FaltaDocumento | undefined {
  if (!esMayorDeEdad(nacimiento, hoy)) return 'menorDeEdad';
  if (!esMayorDeEdad(nacimiento, expedicion)) return 'expedidoAntes';
  return vencimiento && vencimiento <= hoy ? 'vencido' : undefined;
}
