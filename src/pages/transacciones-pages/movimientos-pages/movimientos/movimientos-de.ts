import { Id } from 'src/nucleo/contex';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { InfoMovimiento, Movimiento } from 'src/services/movimientos/transacciones-movimientos';

/** For whom the movements on screen were made; "1" is everybody. */
export type Filtro = '1' | '2' | '3';

const igual = (una: Id, otra: Id) => String(una) === String(otra);

export const esDeUnAmigo = ({ terceroApostador, usuarioId }: InfoMovimiento): boolean =>
  !igual(terceroApostador, 0) && !igual(terceroApostador, usuarioId);

/** The first record of each transaction. Both lists may hold thousands, so neither is searched. */
export function porTransaccion<T>(lista: T[], transaccion: (uno: T) => Id): Map<string, T> {
  return new Map([...lista].reverse().map((uno) => [String(transaccion(uno)), uno]));
}

/** The customer's own movements or those for a friend, in the order of what is known of them. */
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

/** "-25000" reads "$-25.000", and what comes in "25.000". */
export function importeMovimiento(valor: string | number = ''): string {
  const texto = String(valor);
  return texto.includes('-')
    ? `$${formatearNumeroMoneda(texto.replace('$', ''))}`
    : formatearNumeroMoneda(texto);
}

/** The names of the product and of its kind, which come joined. */
export function nombresDe({ tipo = '' }: Movimiento): {
  nombreProducto: string;
  nombreSubproducto: string;
} {
  const [nombreProducto, nombreSubproducto = ''] = tipo.split('-').map((parte) => parte.trim());
  return { nombreProducto, nombreSubproducto };
}
