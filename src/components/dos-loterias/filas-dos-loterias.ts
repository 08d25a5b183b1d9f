/*
 * Describes a bet on two lotteries twice: as rows for the summary before the sale, and as a
 * receipt after it. Both read the same sale through the same two helpers, so the numbers and the
 * lotteries can't differ between them. The game's record decides whether the mode is shown.
 */
import { JuegoDosLoterias } from 'src/services/apuestas/dos-loterias';
import { SolicitudJuego } from 'src/services/apuestas/juegos';
import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { formatearNumeroMonedaDecimas } from 'src/services/formatos';
import { Fila, Recibo } from 'src/services/recibo';

type Venta = Pick<
  SolicitudJuego,
  'nombreProductoColaborador' | 'listadoLoteria' | 'numerosApostados' | 'valor'
>;

const nombres = (venta: Venta) => venta.listadoLoteria.map(({ nombre }) => nombre);
/**
 * The numbers travel as one text joined by "+": "123+456" gives ["123", "456"]. A missing text
 * gives one empty value, not an empty list, so `FilasComponent` still shows the row.
 */
const numeros = (venta: Venta) => (venta.numerosApostados ?? '').split('+');

export function filasDosLoterias({ muestraModo }: JuegoDosLoterias, venta: Venta): Fila[] {
  const modo = { etiqueta: 'MODO DE JUEGO:', valor: venta.nombreProductoColaborador };
  return [
    ...(muestraModo ? [modo] : []),
    { etiqueta: 'LOTERÍAS', valor: nombres(venta) },
    { etiqueta: 'NÚMEROS APOSTADOS', valor: numeros(venta) },
    { etiqueta: 'VALOR TOTAL', valor: formatearNumeroMonedaDecimas(venta.valor), esTotal: true },
  ];
}

/**
 * Needs the response to the sale for the code and the balance. Unlike the summary row,
 * `valorTotal` keeps the plain amount of the sale.
 */
export function reciboDosLoterias(
  { muestraModo }: JuegoDosLoterias,
  venta: Venta,
  { transaccionId, saldoActual }: RespuestaVentaJuego,
  titulo: string,
): Recibo {
  const modo = { etiqueta: 'Modo de juego', valor: venta.nombreProductoColaborador };
  return {
    titulo,
    lineas: [
      ...(muestraModo ? [modo] : []),
      { etiqueta: 'Números apostados', valor: numeros(venta) },
      { etiqueta: 'Loterías', valor: nombres(venta) },
      { etiqueta: 'Código Transacción', valor: transaccionId },
    ],
    valorTotal: venta.valor,
    saldoActual,
  };
}
