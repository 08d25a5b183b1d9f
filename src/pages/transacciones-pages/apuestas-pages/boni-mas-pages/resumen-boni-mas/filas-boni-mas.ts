/*
 * Turns a Bonimas sale into rows, once for the summary before payment and once for the receipt
 * after it. Both take the lottery names and the price per lottery from the same helpers, so the
 * two views agree.
 */
import { SolicitudJuego } from 'src/services/apuestas/juegos';
import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { formatearNumeroMonedaDecimas, porcentaje } from 'src/services/formatos';
import { Fila, Recibo } from 'src/services/recibo';

type Venta = Pick<SolicitudJuego, 'listadoLoteria' | 'numeroApostado' | 'valor'>;

const nombres = ({ listadoLoteria }: Venta) => listadoLoteria.map(({ nombre }) => nombre);
/** The price for each lottery, rounded to whole pesos. */
const porLoteria = ({ valor, listadoLoteria }: Venta) =>
  formatearNumeroMonedaDecimas(valor / listadoLoteria.length);

/**
 * Needs at least one lottery, because the total is divided by their number: 4500 for three shows
 * $1.500 each.
 */
export function filasBonimas(venta: Venta): Fila[] {
  const loterias = nombres(venta);
  return [
    { etiqueta: loterias.length > 1 ? 'LOTERÍAS' : 'LOTERÍA', valor: loterias },
    { etiqueta: 'NÚMERO APOSTADO', valor: venta.numeroApostado },
    { etiqueta: 'VALOR UNITARIO', valor: porLoteria(venta) },
    { etiqueta: 'VALOR TOTAL', valor: formatearNumeroMonedaDecimas(venta.valor), esTotal: true },
  ];
}

/**
 * "Valor" is the price per lottery, while `valorTotal` carries the whole price as a number. The
 * names are joined into one text here, whereas the summary keeps them as a list.
 */
export function reciboBonimas(
  venta: Venta,
  { iva, transaccionId, saldoActual }: RespuestaVentaJuego,
  titulo: string,
): Recibo {
  return {
    titulo,
    lineas: [
      { etiqueta: 'Número apostado', valor: venta.numeroApostado },
      { etiqueta: 'Loterías', valor: nombres(venta).join(', ') },
      { etiqueta: 'Valor', valor: porLoteria(venta) },
      { etiqueta: 'Iva', valor: porcentaje(iva) },
      { etiqueta: 'Código transacción', valor: transaccionId },
    ],
    valorTotal: venta.valor,
    saldoActual,
  };
}
