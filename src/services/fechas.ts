import { Injectable } from '@angular/core';
import dayjs from 'dayjs';

export function padLeft(valor: number | string, ancho: number, relleno: string): number | string {
  return String(valor).length < ancho ? relleno + valor : valor;
}

const MESES = 'Ene Feb Mar Abr May Jun Jul Ago Sep Oct Nov Dic'.split(' ');

/** Tells whether a date in the format "yyyy-MM-dd" exists. */
export function funExisteFecha(texto: string): boolean {
  return /^\d{4}-\d\d-\d\d$/.test(texto) && dayjs(texto).format('YYYY-MM-DD') === texto;
}

/** Returns today's date on this device as "yyyy-MM-dd". */
export function diaActual(): string {
  return dayjs().format('YYYY-MM-DD');
}

/** The last date that a field offers: the end of the year, `anios` years from now. */
export function finDentroDe(anios: number): string {
  return `${new Date().getFullYear() + anios}-12-31`;
}

/** The date that the modal shows first if a birth date is empty. It is close to most customers' dates. */
export function nacimientoProbable(): string {
  return `${new Date().getFullYear() - 30}-06-15`;
}

/** "2008-05-20" becomes "20/May/2008". */
export function conMesEnLetras(fecha: string): string {
  const [anio, mes, dia] = fecha.slice(0, 10).split('-');
  return `${dia}/${MESES[Number(mes) - 1]}/${anio}`;
}

/** "2008-05-20", the format of the forms, becomes "20/05/2008", the format of most requests. */
export function enDiaMesAnio(fecha: string | null | undefined): string | null {
  return fecha ? fecha.split('-').reverse().join('/') : null;
}

/** "2008-05-20" becomes "20-05-2008", the format of the requests for lists of giros. */
export function conGuiones(fecha: string): string {
  return fecha.split('-').reverse().join('-');
}

/** "20/05/2008" becomes "2008-05-20", the format of the forms. */
export function deDiaMesAnio(fecha: string | null | undefined): string | null {
  return fecha ? fecha.split('/').reverse().join('-') : null;
}

type Fecha = Date | number | string;

/** Formats dates and reads the device's clock, in local time. */
@Injectable({ providedIn: 'root' })
export class FechasProvider {
  static getDiaActual = () => new Date().getDate();
  static getHoraActual = () => new Date().getHours();
  static getMinutosActual = () => new Date().getMinutes();
  static getSegundosActual = () => new Date().getSeconds();

  /** Returns "yyyy-MM-dd", the format of the date fields. */
  funFormatDatePicker(fecha?: Fecha | null): string | undefined {
    return fecha ? dayjs(fecha).format('YYYY-MM-DD') : undefined;
  }

  /** Returns "dd/MM/yyyy", the format of most requests. */
  validarFecha(fecha?: Fecha | null): string | undefined {
    return fecha ? dayjs(fecha).format('DD/MM/YYYY') : undefined;
  }
}
