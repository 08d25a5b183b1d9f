import { RespuestaVentaJuego } from '../../services/apuestas/juegos-registros';
import { LoteriaDto } from '../../services/apuestas/loteria';
import { totalLoteria } from '../../services/apuestas/venta-loteria';
import { Confir } from '../../services/recibo';

export function reciboConCodigo(
  billete: LoteriaDto,
  { transaccionId, saldoActual }: RespuestaVentaJuego,
): Confir {
  return {
    titulo: '¡Venta Exitosa!',
    itemsModal: [
      { etiqueta: 'Lotería', valorEtiqueta: billete.subProducto.nombre },
      { etiqueta: 'Serie', valorEtiqueta: billete.serie },
      { etiqueta: 'Número Apostado', valorEtiqueta: billete.numeroApostado },
      { etiqueta: 'Cantidad de Fracciones', valorEtiqueta: billete.cantidadFracciones },
      { etiqueta: 'Valor Fracción', valorEtiqueta: billete.valorFraccion },
      { etiqueta: 'Código Transacción', valorEtiqueta: transaccionId },
    ],
    valorTotal: totalLoteria(billete),
    saldoActual,
  };
}
