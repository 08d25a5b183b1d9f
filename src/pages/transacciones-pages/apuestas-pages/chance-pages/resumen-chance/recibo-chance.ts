/*
 * Builds the receipt of a paid Chance bet from two sources: the bet as it was sent, and the answer
 * to the sale, which supplies the tax, the transaction code and the new balance.
 */
import { ChanceDto, RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { formatearNumeroMoneda, porcentaje } from 'src/services/formatos';
import { Recibo } from 'src/services/recibo';

/**
 * A sale without a `valor` shows a total of $0. The lottery names are joined with commas into a
 * single line.
 */
export function reciboChance(
  { subProducto, listadoLoteria, numeroApostado, valor, venta }: ChanceDto,
  { iva, transaccionId, saldoActual }: RespuestaVentaJuego,
): Recibo {
  return {
    titulo: '¡Chance Exitoso!',
    lineas: [
      { etiqueta: 'Modo de juego', valor: subProducto.nombre },
      { etiqueta: 'Loterías', valor: listadoLoteria.map(({ nombre }) => nombre).join(', ') },
      { etiqueta: 'Número apostado', valor: numeroApostado },
      { etiqueta: 'Valor de la apuesta', valor: `$${formatearNumeroMoneda(valor)}` },
      { etiqueta: 'IVA', valor: porcentaje(iva) },
      { etiqueta: 'Valor total', valor: `$${formatearNumeroMoneda(venta.valor ?? 0)}` },
      { etiqueta: 'Código transacción', valor: transaccionId },
    ],
    saldoActual,
  };
}
