import { ChanceDto, RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { Confir } from 'src/services/recibo';

export function reciboChance(
  { subProducto, listadoLoteria, numeroApostado, valor, venta }: ChanceDto,
  { iva, transaccionId, saldoActual }: RespuestaVentaJuego,
): Confir {
  return {
    titulo: '¡Chance Exitoso!',
    itemsModal: [
      { etiqueta: 'Modo de juego', valorEtiqueta: subProducto.nombre },
      { etiqueta: 'Loterías', valorEtiqueta: listadoLoteria.map(({ nombre }) => nombre) },
      { etiqueta: 'Número apostado', valorEtiqueta: numeroApostado },
      { etiqueta: 'Valor de la apuesta', valorEtiqueta: `$${formatearNumeroMoneda(valor)}` },
      { etiqueta: 'IVA', valorEtiqueta: `${iva}%` },
      { etiqueta: 'Valor total', valorEtiqueta: `$${formatearNumeroMoneda(venta.valor ?? 0)}` },
      { etiqueta: 'Código transacción', valorEtiqueta: transaccionId },
    ],
    valorTotal: String(venta.valor),
    saldoActual,
  };
}
