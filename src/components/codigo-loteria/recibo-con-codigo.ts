import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { LoteriaDto } from 'src/services/apuestas/loteria';
import { totalLoteria } from 'src/services/apuestas/venta-loteria';
import { Confir } from 'src/services/recibo';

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
