/*
 * Combines a sold lottery ticket with the response to its sale into a receipt. The ticket supplies
 * what was bought, and the response supplies the transaction code and the balance, so the sale
 * must have been answered first.
 */
import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { LoteriaDto } from 'src/services/apuestas/loteria';
import { totalLoteria } from 'src/services/apuestas/venta-loteria';
import { Recibo } from 'src/services/recibo';

export function reciboConCodigo(
  billete: LoteriaDto,
  { transaccionId, saldoActual }: RespuestaVentaJuego,
): Recibo {
  // `totalLoteria` works out the total from the ticket, not from the response. Amounts go in
  // without any formatting here.
  return {
    titulo: '¡Venta Exitosa!',
    lineas: [
      { etiqueta: 'Lotería', valor: billete.subProducto.nombre },
      { etiqueta: 'Serie', valor: billete.serie },
      { etiqueta: 'Número Apostado', valor: billete.numeroApostado },
      { etiqueta: 'Cantidad de Fracciones', valor: billete.cantidadFracciones },
      { etiqueta: 'Valor Fracción', valor: billete.valorFraccion },
      { etiqueta: 'Código Transacción', valor: transaccionId },
    ],
    valorTotal: totalLoteria(billete),
    saldoActual,
  };
}
