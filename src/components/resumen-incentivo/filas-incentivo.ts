/*
 * Builds the rows for an incentive game sold together with a Chance bet: grouped for the summary
 * before the sale, and as one receipt from the sale's response afterwards. In both, the game
 * describes its own bet, while the Chance rows and the sum of the two prices are made here.
 */
import { ChanceDto, RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { Pierna } from 'src/services/apuestas/piernas';
import { formatearNumeroMonedaDecimas, porcentaje } from 'src/services/formatos';
import { Fila, Recibo } from 'src/services/recibo';

/**
 * The summary passes this list on as it is, and the receipt joins it with commas.
 */
const nombres = (chance: ChanceDto) => chance.listadoLoteria.map(({ nombre }) => nombre);

export function filasIncentivo(
  chance: ChanceDto,
  { juego, apuesta }: Pierna,
): Record<'juego' | 'chance' | 'total', Fila[]> {
  const valor = (pesos: number): Fila => ({
    etiqueta: 'VALOR',
    valor: formatearNumeroMonedaDecimas(pesos),
  });
  // The prices are added as numbers before formatting, so 2000 and 500 give 2500.
  const total = formatearNumeroMonedaDecimas(chance.valor + apuesta.valor);
  return {
    juego: [...juego.describir(apuesta).resumen, valor(apuesta.valor)],
    chance: [
      { etiqueta: 'LOTERÍA', valor: nombres(chance) },
      { etiqueta: 'NÚMERO APOSTADO', valor: chance.numeroApostado },
      { etiqueta: 'TIPO CHANCE', valor: chance.subProducto.nombre },
      valor(chance.valor),
    ],
    total: [{ etiqueta: 'VALOR TOTAL', valor: total, esTotal: true }],
  };
}

/** One receipt for both bets, with a block for each. */
export function reciboIncentivo(
  chance: ChanceDto,
  { juego, apuesta }: Pierna,
  { iva, transaccionId, saldoActual }: RespuestaVentaJuego,
  titulo: string,
): Recibo {
  const valor = (pesos: number) => ({
    etiqueta: 'Valor',
    valor: formatearNumeroMonedaDecimas(pesos),
  });
  // The total stays a plain number here, unlike the price rows, which already hold formatted text.
  return {
    titulo,
    lineas: [...juego.describir(apuesta).recibo, valor(apuesta.valor)],
    otrosBloques: [
      [
        { etiqueta: 'Chance', valor: chance.numeroApostado },
        { etiqueta: 'Tipo de Chance', valor: chance.subProducto.nombre },
        { etiqueta: 'Lotería', valor: nombres(chance).join(', ') },
        valor(chance.valor),
      ],
      [
        { etiqueta: 'Iva', valor: porcentaje(iva) },
        { etiqueta: 'Código Transacción', valor: transaccionId },
      ],
    ],
    valorTotal: chance.valor + apuesta.valor,
    saldoActual,
  };
}
