import { Injectable } from '@angular/core';
import dayjs from 'dayjs';

export function padLeft(valor: number | string, ancho: number, relleno: string): number | string {
  return String(valor).length < ancho ? relleno + valor : valor;
}

const MESES = 'Ene Feb Mar Abr May Jun Jul Ago Sep Oct Nov Dic'.split(' ');

/** A day that exists, written year-month-day. */
export function funExisteFecha(texto: string): boolean {
  return /^\d{4}-\d\d-\d\d$/.test(texto) && dayjs(texto).format('YYYY-MM-DD') === texto;
}

/** The device's calendar day, "yyyy-MM-dd". */
export function diaActual(): string {
  return dayjs().format('YYYY-MM-DD');
}

/** The last day that a date picker offers, so many years ahead. */
export function finDentroDe(anios: number): string {
  return `${new Date().getFullYear() + anios}-12-31`;
}

/** Where most birth dates are near: the wheels of a date picker start there. */
export function nacimientoProbable(): string {
  return `${new Date().getFullYear() - 30}-06-15`;
}

/** "2008-05-20" gives "20/May/2008". */
export function conMesEnLetras(fecha: string): string {
  const [anio, mes, dia] = fecha.slice(0, 10).split('-');
  return `${dia}/${MESES[Number(mes) - 1]}/${anio}`;
}

/** "20/05/2008", as most requests have it, for the "2008-05-20" of a form. */
export function enDiaMesAnio(fecha: string | null | undefined): string | null {
  return fecha ? fecha.split('-').reverse().join('/') : null;
}

/** "20-05-2008", as the lists of giros are asked for. */
export function conGuiones(fecha: string): string {
  return fecha.split('-').reverse().join('-');
}

/** The "2008-05-20" of a form for "20/05/2008". */
export function deDiaMesAnio(fecha: string | null | undefined): string | null {
  return fecha ? fecha.split('/').reverse().join('-') : null;
}

type Fecha = Date | number | string;

/** Reads the device's clock and writes dates for requests and date pickers, in local time. */
@Injectable({ providedIn: 'root' })
export class FechasProvider {
  static getDiaActual = () => new Date().getDate();
  static getHoraActual = () => new Date().getHours();
  static getMinutosActual = () => new Date().getMinutes();
  static getSegundosActual = () => new Date().getSeconds();

  /** "yyyy-MM-dd", the form of the date pickers. */
  funFormatDatePicker(fecha?: Fecha | null): string | undefined {
    return fecha ? dayjs(fecha).format('YYYY-MM-DD') : undefined;
  }

  /** "dd/MM/yyyy", the form of most requests. */
  validarFecha(fecha?: Fecha | null): string | undefined {
    return fecha ? dayjs(fecha).format('DD/MM/YYYY') : undefined;
  }
}
