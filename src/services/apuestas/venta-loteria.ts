/*
 * Converts a lottery ticket into its sale request. The price is computed from the fractions, and
 * the place of the bet is added when the request is built.
 */
import { lugarDeApuesta } from './juegos-registros';
import { LoteriaDto, VentaLoteria } from './loteria';

/**
 * Three fractions at 2000 each cost 6000.
 */
export function totalLoteria({ valorFraccion, cantidadFracciones }: LoteriaDto): number {
  return valorFraccion * cantidadFracciones;
}

export function ventaLoteria(billete: LoteriaDto): VentaLoteria {
  // The two spreads come last, so their values replace those of fields with the same name above.
  return {
    codigoServicioColaborador: billete.codigoServicio,
    codigoProductoColaborador: billete.codigoProducto,
    numeroSorteo: billete.numeroSorteo,
    numeroApostado: billete.numeroApostado,
    serie: billete.serie,
    cantidadFracciones: billete.cantidadFracciones,
    valorFraccion: billete.valorFraccion,
    idLoteriaColaborador: billete.idLoteriaColaborador,
    nombreLoteria: billete.subProducto.nombre,
    valor: totalLoteria(billete),
    subproductoId: billete.subProducto.subproductoId,
    ...billete.venta,
    ...lugarDeApuesta(),
  };
}
