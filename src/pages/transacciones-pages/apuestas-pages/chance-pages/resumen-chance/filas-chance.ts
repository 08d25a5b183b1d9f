/*
 * Turns a bet and its bettor into labelled rows for the summary page. Both functions only map
 * their argument, without requests or shared state.
 */
import { ChanceDto } from 'src/services/apuestas/juegos-registros';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/** The person who bets: the customer or a friend. */
export interface Apostador {
  /**
   * The name of the document type as shown to the customer, not its id.
   */
  tipoDocumento?: string;
  identificacion: string;
  nombre: string;
  celular: string;
  email: string;
}

/**
 * The lottery names stay a list here, while the receipt joins them into one text. `valor` is the
 * amount for each lottery and `venta.valor` the total: 2000 on 3 lotteries shows $2.000 and
 * $6.000.
 */
export function filasChance(chance: ChanceDto): Fila[] {
  const { subProducto, listadoLoteria, numeroApostado, valor, venta } = chance;
  return [
    { etiqueta: 'Modo de juego', valor: subProducto.nombre },
    { etiqueta: 'Loterías', valor: listadoLoteria.map(({ nombre }) => nombre) },
    { etiqueta: 'Número apostado', valor: numeroApostado },
    { etiqueta: 'Valor de la apuesta', valor: `$${formatearNumeroMoneda(valor)}` },
    {
      etiqueta: 'Valor total',
      valor: `$${formatearNumeroMoneda(venta.valor ?? 0)}`,
      esTotal: true,
    },
  ];
}

/**
 * `tipoDocumento` is optional, so its row can have an undefined value.
 */
export function filasApostador(apostador: Apostador): Fila[] {
  return [
    { etiqueta: 'Tipo de documento', valor: apostador.tipoDocumento },
    { etiqueta: 'Número de documento', valor: apostador.identificacion },
    { etiqueta: 'Nombres y apellidos', valor: apostador.nombre },
    { etiqueta: 'Número de celular', valor: apostador.celular },
    { etiqueta: 'E-mail', valor: apostador.email },
  ];
}
