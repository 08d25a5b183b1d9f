import { Fila } from 'src/components/filas/filas';
import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { LoteriaDto } from 'src/services/apuestas/loteria';
import { totalLoteria } from 'src/services/apuestas/venta-loteria';
import { formatearNumeroMonedaDecimas } from 'src/services/formatos';
import { Confir } from 'src/services/recibo';

export function filasLoteria(billete: LoteriaDto): Fila[] {
  const total = formatearNumeroMonedaDecimas(totalLoteria(billete));
  return [
    { etiqueta: 'LOTERÍA', valor: billete.subProducto.nombre },
    { etiqueta: 'NÚMERO APOSTADO', valor: billete.numeroApostado },
    { etiqueta: 'SERIE', valor: billete.serie },
    { etiqueta: 'CANTIDAD DE FRACCIONES', valor: billete.cantidadFracciones },
    { etiqueta: 'VALOR FRACCIÓN', valor: formatearNumeroMonedaDecimas(billete.valorFraccion) },
    { etiqueta: 'VALOR TOTAL', valor: total, esTotal: true },
  ];
}

export function reciboLoteria(
  billete: LoteriaDto,
  { iva, transaccionId, saldoActual }: RespuestaVentaJuego,
): Confir {
  const valorFraccion = formatearNumeroMonedaDecimas(billete.valorFraccion);
  return {
    titulo: '¡Lotería Exitosa!',
    itemsModal: [
      { etiqueta: 'Lotería', valorEtiqueta: billete.subProducto.nombre },
      { etiqueta: 'Número', valorEtiqueta: billete.numeroApostado },
      { etiqueta: 'Serie', valorEtiqueta: billete.serie },
      { etiqueta: 'Fracción', valorEtiqueta: billete.cantidadFracciones },
      { etiqueta: 'Valor Fracción', valorEtiqueta: valorFraccion },
      { etiqueta: 'Iva', valorEtiqueta: `${iva}%` },
      { etiqueta: 'Código Transacción', valorEtiqueta: transaccionId },
    ],
    valorTotal: totalLoteria(billete),
    saldoActual,
  };
}
