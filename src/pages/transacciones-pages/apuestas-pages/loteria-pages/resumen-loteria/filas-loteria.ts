/*
 * Turns a lottery ticket into data for display: rows for the summary before the sale, and a
 * receipt once the back end has answered. Both functions take the price from `totalLoteria`, so
 * the two views agree on it. The labels and the choice of rows differ, so a new field has to be
 * added in each function.
 */
import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { LoteriaDto } from 'src/services/apuestas/loteria';
import { totalLoteria } from 'src/services/apuestas/venta-loteria';
import { formatearNumeroMonedaDecimas, porcentaje } from 'src/services/formatos';
import { Fila, Recibo } from 'src/services/recibo';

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

/**
 * The ticket says what was bought; the response adds the tax, the transaction code and the new
 * balance. `valorTotal` is passed on unformatted, while the amounts in the rows are already text.
 */
export function reciboLoteria(
  billete: LoteriaDto,
  { iva, transaccionId, saldoActual }: RespuestaVentaJuego,
): Recibo {
  const valorFraccion = formatearNumeroMonedaDecimas(billete.valorFraccion);
  return {
    titulo: '¡Lotería Exitosa!',
    lineas: [
      { etiqueta: 'Lotería', valor: billete.subProducto.nombre },
      { etiqueta: 'Número', valor: billete.numeroApostado },
      { etiqueta: 'Serie', valor: billete.serie },
      { etiqueta: 'Fracción', valor: billete.cantidadFracciones },
      { etiqueta: 'Valor Fracción', valor: valorFraccion },
      { etiqueta: 'Iva', valor: porcentaje(iva) },
      { etiqueta: 'Código Transacción', valor: transaccionId },
    ],
    valorTotal: totalLoteria(billete),
    saldoActual,
  };
}
