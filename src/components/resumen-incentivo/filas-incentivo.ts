import { Fila } from 'src/components/filas/filas';
import { ChanceDto, RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { Pierna } from 'src/services/apuestas/piernas';
import { formatearNumeroMonedaDecimas } from 'src/services/formatos';
import { Confir, ItemModal, LineaRecibo } from 'src/services/recibo';

const nombres = (chance: ChanceDto) => chance.listadoLoteria.map(({ nombre }) => nombre);

export function filasIncentivo(
  chance: ChanceDto,
  { juego, apuesta }: Pierna,
): Record<'juego' | 'chance' | 'total', Fila[]> {
  const valor = (pesos: number): Fila => ({
    etiqueta: 'VALOR',
    valor: formatearNumeroMonedaDecimas(pesos),
  });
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

/** One receipt for both bets, in a block each. */
export function reciboIncentivo(
  chance: ChanceDto,
  { juego, apuesta }: Pierna,
  { iva, transaccionId, saldoActual }: RespuestaVentaJuego,
  titulo: string,
): Confir {
  const bloque = (producto: string, lineas: LineaRecibo[]): ItemModal[] =>
    lineas.map(({ etiqueta, valor }) => ({ etiqueta, valorEtiqueta: [valor].flat(), producto }));
  const valor = (pesos: number) => ({
    etiqueta: 'Valor',
    valor: formatearNumeroMonedaDecimas(pesos),
  });
  return {
    titulo,
    itemsModal: [
      ...bloque('vireno', [...juego.describir(apuesta).recibo, valor(apuesta.valor)]),
      ...bloque('chance', [
        { etiqueta: 'Chance', valor: chance.numeroApostado },
        { etiqueta: 'Tipo de Chance', valor: chance.subProducto.nombre },
        { etiqueta: 'Lotería', valor: nombres(chance) },
        valor(chance.valor),
      ]),
      ...bloque('', [
        { etiqueta: 'Iva', valor: `${iva}%` },
        { etiqueta: 'Código Transacción', valor: String(transaccionId) },
      ]),
      { etiqueta: 'isVireno', valorEtiqueta: true, producto: '' },
    ],
    valorTotal: chance.valor + apuesta.valor,
    saldoActual,
    esVireno: true,
  };
}
