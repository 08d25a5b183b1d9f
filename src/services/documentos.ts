/**
 * What the identity documents ask of a form. Dates are "yyyy-MM-dd" texts of
 * the device's calendar, which compare as they stand.
 */
import dayjs from 'dayjs';
import { constantesProviders } from '../app/constantes';
import { Id } from '../app/contex';
import { TipoDocumento } from './registros';

export interface ReglasNumero {
  minimo: number | null;
  largoMaximo: number | null;
  patron: string;
  teclado: 'tel' | 'text';
  /** Shown for a number that the pattern refuses. */
  mensaje: string;
}

export function esPasaporte(tipoId: Id | undefined): boolean {
  return Number(tipoId) === constantesProviders.PASAPORTE_ID;
}

/** The passport has limits of its own; all the others share those of the last one listed. */
export function reglasNumero(tipos: TipoDocumento[], tipoId: Id | undefined): ReglasNumero {
  const pasaporte = esPasaporte(tipoId);
  const limites = tipos.filter(({ id }) => esPasaporte(id) === pasaporte).at(-1);
  return {
    minimo: limites ? Number(limites.minValue) : null,
    largoMaximo: limites ? Number(limites.maxValue) : null,
    ...(pasaporte
      ? {
          patron: '^[a-zA-Z0-9]*$',
          teclado: 'text',
          mensaje: 'Este campo solo permite el ingreso de letras.',
        }
      : {
          patron: '^[0-9]*$',
          teclado: 'tel',
          mensaje: 'Este campo solo permite el ingreso de números.',
        }),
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

/** Why an adult's document can't be taken; on its last day it no longer counts. */
export function faltaDelDocumento(
  { nacimiento, expedicion, vencimiento }: FechasDocumento,
  hoy: string,
): FaltaDocumento | undefined {
  if (!esMayorDeEdad(nacimiento, hoy)) return 'menorDeEdad';
  if (!esMayorDeEdad(nacimiento, expedicion)) return 'expedidoAntes';
  return vencimiento && vencimiento <= hoy ? 'vencido' : undefined;
}
