/**
 * What the identity documents ask of a form. Dates are "yyyy-MM-dd" texts of
 * the device's calendar, which compare as they stand.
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
  /** Shown for a number that the pattern refuses. */
  mensaje?: string;
  sinFiltro?: boolean;
  conBorrar?: boolean;
}

type DeCada<T> = Record<'pasaporte' | 'otros', T>;

export type NombreForma =
  'registro' | 'llamada' | 'pagador' | 'giro' | 'giroPorPasos' | 'transferencia' | 'cambio';

interface FormaDocumento {
  mensajes?: DeCada<string>;
  /** Shortest and longest number; the server tells them otherwise. */
  largos?: DeCada<[number, number]>;
  /** Each type has limits of its own. */
  porTipo?: boolean;
  letrasPasaporte?: string;
  /** A passport is what is called one, whatever its id. */
  porNombre?: boolean;
  /** What the pattern refuses can be typed, and is told. */
  sinFiltro?: boolean;
  conBorrar?: boolean;
  sinCeroInicial?: boolean;
  /** The number can be typed before its type is chosen. */
  abierto?: boolean;
  /** What was typed stays when another type is chosen. */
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

/** What each kind of form takes as the number of a document. */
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

/** The documents of foreigners. */
export function esDeOtroPais(tipoId: Id | undefined): boolean {
  return esPasaporte(tipoId) || Number(tipoId) === constantesProviders.CED_EXTRANJERA_ID;
}

/** Which countries can have issued a document. */
export function paisesDelDocumento<P extends IdNombre>(
  paises: readonly P[],
  tipoId: Id | undefined,
): P[] {
  const { DESCRIPCION_COLOMBIA } = constantesProviders;
  return paises.filter(({ nombre }) => esDeOtroPais(tipoId) || nombre === DESCRIPCION_COLOMBIA);
}

/** The passport has limits of its own; all the others share those of the last one listed. */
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

/** Who was born on 29 February comes of age on the 28th. */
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

/** Why an adult's document can't be taken; on its last day it no longer counts. */
export function faltaDelDocumento(
  { nacimiento, expedicion, vencimiento }: FechasDocumento,
  hoy: string,
): FaltaDocumento | undefined {
  if (!esMayorDeEdad(nacimiento, hoy)) return 'menorDeEdad';
  if (!esMayorDeEdad(nacimiento, expedicion)) return 'expedidoAntes';
  return vencimiento && vencimiento <= hoy ? 'vencido' : undefined;
}
