/**
 * Formats for money, names and phone numbers. Unless a function says otherwise, amounts are whole pesos, and a
 * "." in a text separates the thousands. The language settings of the device have no effect.
 */

import { esPrecio } from './precio';

export function reemplazarCaracter(texto: string | number, de: string, a: string): string {
  return String(texto).split(de).join(a);
}

/** "Muñoz´" becomes "Munoz". */
export function sinTildes(texto: string): string {
  return texto.normalize('NFD').replace(/[\p{Diacritic}~]/gu, '');
}

/** Removes accents but keeps "ñ", which is a letter of its own: "Ángela Muñoz" becomes "Angela Muñoz". */
export function sinAcentos(nombre: string): string {
  return nombre.normalize('NFC').replace(/[^ñÑ]+/g, (parte) => sinTildes(parte));
}

/** "$1.234.567" becomes "1234567". */
export function soloDigitos(texto: string | number | undefined | null): string {
  return String(texto ?? '').replace(/\D/g, '');
}

/** "2.000" becomes 2000. */
export function aPesos(texto: string): number {
  return Number(soloDigitos(texto));
}

function agrupar(digitos: string, separador: string): string {
  return digitos.replace(/\B(?=(\d{3})+$)/g, separador);
}

/**
 * 25000 becomes "25.000". An empty text and the number 0 give an empty text, but the text "0" gives "0". A
 * text that doesn't start with a number gives "NaN".
 */
export function formatearNumeroMoneda(valor: string | number): string {
  if (!valor) return '';
  const entero = parseInt(reemplazarCaracter(valor, '.', ''), 10);
  return Number.isNaN(entero) ? 'NaN' : agrupar(String(entero), '.');
}

/** "25000" becomes "$25.000", and an empty text becomes "$". */
export function formatearNumeroMonedaSigno(texto: string): string {
  return '$' + formatearNumeroMoneda(texto.replace('$', ''));
}

/** 25000 becomes "$25.000". An empty text and the number 0 give an empty text, but the text "0" gives "$0". */
export function formatearNumeroMonedaDecimas(valor: string | number | undefined | null): string {
  if (valor === undefined || valor === null || valor === '' || valor === 0) return '';
  const pesos = typeof valor === 'number' ? valor : Number(reemplazarCaracter(valor, '.', ''));
  return '$' + agrupar(String(Math.round(pesos)), '.');
}

/** 25000 becomes "$25,000", the format of some pages and receipts. Numbers may have cents. */
export function monedaConComas(valor: string | number | undefined): string {
  if (typeof valor === 'number') {
    const [pesos, centavos] = String(Math.round(valor * 100) / 100).split('.');
    return `$${agrupar(pesos, ',')}${centavos ? `.${centavos}` : ''}`;
  }
  const pesos = soloDigitos(valor);
  return pesos && `$${agrupar(pesos, ',')}`;
}

/** The same as `monedaConComas`, without "$". */
export function numeroConComas(valor: string | number | undefined): string {
  return monedaConComas(valor).replace('$', '');
}

/**
 * 150000 becomes "$150,000.0", the format for sent and received giros. In a text such as "1500.25", the "."
 * separates the decimals, not the thousands.
 */
export function monedaConDecimal(valor: string | number | undefined | null): string {
  if (valor === undefined || valor === null || valor === '') return '';
  const [entero, decimales] = Number(valor).toFixed(2).split('.');
  return `$${agrupar(entero, ',')}.${decimales.replace(/0$/, '')}`;
}

/** 25000 becomes "$25.000", and 0 becomes "$0". An unknown balance gives an empty text. */
export function formatearSaldo(saldo: string | number | undefined | null): string {
  return formatearNumeroMonedaDecimas(saldo) || (saldo === 0 ? '$0' : '');
}

/** 19 becomes "19%". An unknown value gives `undefined`. */
export function porcentaje(valor: string | number | undefined | null): string | undefined {
  return esPrecio(valor) ? `${valor}%` : undefined;
}

/** "1234" becomes "$1.234". Only for amounts with four digits. */
export function formateadorValorMiles(texto: string): string {
  return `$${texto.slice(0, 1)}.${texto.slice(1)}`;
}

/** "ÁNGELA de la o" becomes "Ángela De La O". */
export function capitalizar(texto: string | undefined | null): string {
  return (texto ?? '').toLowerCase().replace(/(^|\s)(\S)/g, (todo) => todo.toUpperCase());
}

/** Joins the texts with spaces and leaves out the missing ones. */
export function unirTextos(...textos: (string | number | undefined | null)[]): string {
  return textos.filter(Boolean).join(' ');
}

/** Shows only the last three digits, which are enough to recognise a number. */
export function celularOculto(celular: string | number | undefined | null): string {
  return '*******' + String(celular ?? '').slice(-3);
}

/** Shows only the first three characters and the domain: "ana******@ejemplo.co". */
export function emailOculto(email: string): string {
  const [buzon, dominio = ''] = email.split('@');
  return `${buzon.slice(0, 3)}******@${dominio}`;
}
