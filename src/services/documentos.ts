/**
 * What the identity documents ask of a form. Dates are "yyyy-MM-dd" texts of
 * the device's calendar, which compare as they stand.
 */
import dayjs from 'dayjs';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { IdNombre, TipoDocumento } from './registros';

interface Caracteres {
  patron: string;
  teclado: 'tel' | 'text';
  /** Shown for a number that the pattern refuses. */
  mensaje: string;
}

export interface ReglasNumero extends Caracteres {
  minimo: number | null;
  largoMaximo: number | null;
  /** What was typed stays when another type is chosen. */
  conserva: boolean;
}

interface FormaNumero {
  pasaporte: Caracteres;
  otros: Caracteres;
  /** Shortest and longest number; the server tells them otherwise. */
  largo?: Record<'pasaporte' | 'otros', [number, number]>;
  conserva?: boolean;
}

const SOLO_NUMEROS: Caracteres = {
  patron: '^[0-9]*$',
  teclado: 'tel',
  mensaje: 'Este campo solo permite el ingreso de números.',
};

const NUMEROS_CAMBIO = 'Éste campo solo permite el ingreso de números';

/** What each kind of form takes as the number of a document. */
const FORMAS = {
  registro: {
    pasaporte: {
      patron: '^[a-zA-Z0-9]*$',
      teclado: 'text',
      mensaje: 'Este campo solo permite el ingreso de letras.',
    },
    otros: SOLO_NUMEROS,
  },
  giro: {
    pasaporte: {
      patron: '^[a-zA-Z0-9]*$',
      teclado: 'text',
      mensaje: 'No se permite el ingreso de carácteres especiales.',
    },
    otros: SOLO_NUMEROS,
  },
  transferencia: {
    pasaporte: {
      patron: '^[a-zA-Z0-9ñÑ]*$',
      teclado: 'text',
      mensaje: 'No se permite el ingreso de carácteres especiales.',
    },
    otros: SOLO_NUMEROS,
    largo: { pasaporte: [7, 35], otros: [7, 35] },
    conserva: true,
  },
  cambio: {
    pasaporte: { patron: '^[a-zA-Z0-9]*$', teclado: 'text', mensaje: NUMEROS_CAMBIO },
    otros: { ...SOLO_NUMEROS, mensaje: NUMEROS_CAMBIO },
    largo: { pasaporte: [3, 37], otros: [3, 10] },
  },
} satisfies Record<string, FormaNumero>;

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
  tipos: (Pick<TipoDocumento, 'id'> & Partial<TipoDocumento>)[],
  tipoId: Id | undefined,
  forma: keyof typeof FORMAS = 'registro',
): ReglasNumero {
  const { largo, conserva = false, ...caracteres }: FormaNumero = FORMAS[forma];
  const pasaporte = esPasaporte(tipoId);
  const clase = pasaporte ? 'pasaporte' : 'otros';
  const ultimo = tipos.filter(({ id }) => esPasaporte(id) === pasaporte).at(-1);
  const [minimo, maximo] = largo?.[clase] ?? [ultimo?.minValue, ultimo?.maxValue];
  return {
    ...caracteres[clase],
    minimo: minimo === undefined ? null : Number(minimo),
    largoMaximo: maximo === undefined ? null : Number(maximo),
    conserva,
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
