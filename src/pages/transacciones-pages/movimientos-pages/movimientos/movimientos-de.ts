import { Id } from 'src/nucleo/contex';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { InfoMovimiento, Movimiento } from 'src/services/movimientos/transacciones-movimientos';

/** "1" shows all movements, "2" the customer's own, and "3" the bets for friends. */
export type Filtro = '1' | '2' | '3';

const igual = (una: Id, otra: Id) => String(una) === String(otra);

export const esDeUnAmigo = ({ terceroApostador, usuarioId }: InfoMovimiento): boolean =>
  !igual(terceroApostador, 0) && !igual(terceroApostador, usuarioId);

/**
 * Indexes a list by transaction and keeps the first record of each. Lists may have thousands of records, so
 * searching them each time would be slow.
 */
export function porTransaccion<T>(lista: T[], transaccion: (uno: T) => Id): Map<string, T> {
  return new Map([...lista].reverse().map((uno) => [String(transaccion(uno)), uno]));
}

/**
 * Returns the customer's own movements or those for friends, in the order of `infos`. With the filter "1",
 * returns all movements unchanged.
 */
export function filtrarMovimientos(
  movimientos: Movimiento[],
  infos: InfoMovimiento[],
  filtro: Filtro,
): Movimiento[] {
  if (filtro === '1') return movimientos;
  const porId = porTransaccion(movimientos, ({ transactionId }) => transactionId);
  return infos
    .filter((info) => esDeUnAmigo(info) === (filtro === '3'))
    .flatMap(({ transaccionTercero }) => porId.get(String(transaccionTercero)) ?? []);
}

/** For example, "-25000" becomes "$-25.000", and "25000" becomes "25.000". */
export function importeMovimiento(valor: string | number = ''): string {
  const texto = String(valor);
  return texto.includes('-')
    ? `$${formatearNumeroMoneda(texto.replace('$', ''))}`
    : formatearNumeroMoneda(texto);
}

/** Splits the names of the product and the subproduct, which the back end sends as "CHANCE - CHANCE". */
export function nombresDe({ tipo = '' }: Movimiento): {
  nombreProducto: string;
  nombreSubproducto: string;
} {
  const [nombreProducto, nombreSubproducto = ''] = tipo.split('-').map((parte) => parte.trim());
  return { nombreProducto, nombreSubproducto };
}
