/**
 * The app's money, date and text forms. Amounts are whole pesos, and a "." in
 * an amount text always stands between thousands. Nothing here looks at the
 * locale of the machine.
 */

import { esPrecio } from './precio';

/** Every `de` becomes `a`, which must not contain it. */
export function reemplazarCaracter(texto: string | number, de: string, a: string): string {
  return String(texto).split(de).join(a);
}

/** Each letter without its accent, and no accent without its letter: "Muñoz´" gives "Munoz". */
export function sinTildes(texto: string): string {
  return texto.normalize('NFD').replace(/[\p{Diacritic}~]/gu, '');
}

/** The same for names, in which "ñ" is a letter of its own: "Ángela Muñoz" gives "Angela Muñoz". */
export function sinAcentos(nombre: string): string {
  return nombre.normalize('NFC').replace(/[^ñÑ]+/g, (parte) => sinTildes(parte));
}

/** The digits of an amount text: "$1.234.567" gives "1234567". */
export function soloDigitos(texto: string | number | undefined | null): string {
  return String(texto ?? '').replace(/\D/g, '');
}

/** The amount that a text shows: "2.000" gives 2000. */
export function aPesos(texto: string): number {
  return Number(soloDigitos(texto));
}

function agrupar(digitos: string, separador: string): string {
  return digitos.replace(/\B(?=(\d{3})+$)/g, separador);
}

/** 25.000; the empty text and 0 give the empty text, a text with no leading digit "NaN". */
export function formatearNumeroMoneda(valor: string | number): string {
  if (!valor) return '';
  const entero = parseInt(reemplazarCaracter(valor, '.', ''), 10);
  return Number.isNaN(entero) ? 'NaN' : agrupar(String(entero), '.');
}

/** $25.000 while it is typed; an empty field keeps its "$". */
export function formatearNumeroMonedaSigno(texto: string): string {
  return '$' + formatearNumeroMoneda(texto.replace('$', ''));
}

/** $25.000; the empty text and the number 0 give the empty text, the text "0" gives $0. */
export function formatearNumeroMonedaDecimas(valor: string | number | undefined | null): string {
  if (valor === undefined || valor === null || valor === '' || valor === 0) return '';
  const pesos = typeof valor === 'number' ? valor : Number(reemplazarCaracter(valor, '.', ''));
  return '$' + agrupar(String(Math.round(pesos)), '.');
}

/** $25,000, as some receipts show it; nothing gives the empty text. A number may have cents. */
export function monedaConComas(valor: string | number | undefined): string {
  if (typeof valor === 'number') {
    const [pesos, centavos] = String(Math.round(valor * 100) / 100).split('.');
    return `$${agrupar(pesos, ',')}${centavos ? `.${centavos}` : ''}`;
  }
  const pesos = soloDigitos(valor);
  return pesos && `$${agrupar(pesos, ',')}`;
}

/** The same without its "$". */
export function numeroConComas(valor: string | number | undefined): string {
  return monedaConComas(valor).replace('$', '');
}

/** $150,000.0, as the giros have it once they are sold; nothing gives the empty text. */
export function monedaConDecimal(valor: string | number | undefined | null): string {
  if (valor === undefined || valor === null || valor === '') return '';
  const [entero, decimales] = Number(valor).toFixed(2).split('.');
  return `$${agrupar(entero, ',')}.${decimales.replace(/0$/, '')}`;
}

/** $25.000, and $0 for 0; only what isn't told gives the empty text. */
export function formatearSaldo(saldo: string | number | undefined | null): string {
  return formatearNumeroMonedaDecimas(saldo) || (saldo === 0 ? '$0' : '');
}

/** 19%; none where it isn't known. */
export function porcentaje(valor: string | number | undefined | null): string | undefined {
  return esPrecio(valor) ? `${valor}%` : undefined;
}

/** 1234 gives $1.234; for four-digit amounts only. */
export function formateadorValorMiles(texto: string): string {
  return `$${texto.slice(0, 1)}.${texto.slice(1)}`;
}

/** Every word with a capital: the form of names and titles. */
export function capitalizar(texto: string | undefined | null): string {
  return (texto ?? '').toLowerCase().replace(/(^|\s)(\S)/g, (todo) => todo.toUpperCase());
}

/** Those texts that there are, such as the names of a person, with a space between. */
export function unirTextos(...textos: (string | number | undefined | null)[]): string {
  return textos.filter(Boolean).join(' ');
}

/** The last three digits are enough to recognise a number. */
export function celularOculto(celular: string | number | undefined | null): string {
  return '*******' + String(celular ?? '').slice(-3);
}

/** Of the mailbox only its first letters show; the domain does whole. */
export function emailOculto(email: string): string {
  const [buzon, dominio = ''] = email.split('@');
  return `${buzon.slice(0, 3)}******@${dominio}`;
}
