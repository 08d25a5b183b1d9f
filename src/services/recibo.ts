import { formatearNumeroMonedaDecimas, formatearSaldo } from './formatos';

/** One line of a receipt. */
export interface ItemModal {
  etiqueta: string;
  valorEtiqueta: string | number | boolean | string[];
  /** The group of the line on a receipt of two bets. */
  producto?: string;
}

/** The receipt of a sale or payment, built by the page that sold. */
export interface Confir {
  titulo: string;
  subproducto?: string;
  itemsModal: ItemModal[];
  valorTotal?: string | number;
  /** None hides the balance line. */
  saldoActual?: string | number | null;
  recaudoPago?: boolean;
  esVireno?: boolean;
}

export interface Linea {
  etiqueta: string;
  valor: string;
}

/** A line of a receipt; several values stand below each other. */
export interface LineaRecibo {
  etiqueta: string;
  valor: string | readonly string[];
}

/** What a receipt shows. */
export interface Recibo {
  titulo: string;
  /** What was bought, on the receipt of a pin. */
  producto?: string;
  /** The lines, in blocks. */
  grupos: LineaRecibo[][];
  total?: Linea;
  saldo?: string;
}

/** A line with this label tells that the receipt holds two bets; it is never shown. */
const MARCA = 'isVireno';
const GRUPOS = ['vireno', 'chance', ''];

export function prepararRecibo(confir: Confir): Recibo {
  const { titulo, subproducto, itemsModal, valorTotal, saldoActual } = confir;
  const items = itemsModal.filter(({ etiqueta }) => etiqueta !== MARCA);
  const conGrupos = itemsModal.find(({ etiqueta }) => etiqueta === MARCA)?.valorEtiqueta === true;
  const grupos = conGrupos
    ? GRUPOS.map((grupo) => items.filter(({ producto }) => producto === grupo))
    : [items];
  return {
    titulo,
    producto: subproducto || undefined,
    grupos: grupos.filter((grupo) => grupo.length).map((grupo) => grupo.map(aLinea)),
    total: { etiqueta: etiquetaTotal(confir), valor: formatearNumeroMonedaDecimas(valorTotal) },
    saldo:
      saldoActual === undefined || saldoActual === null ? undefined : formatearSaldo(saldoActual),
  };
}

function aLinea({ etiqueta, valorEtiqueta }: ItemModal): Linea {
  const valores = [valorEtiqueta].flat().map((valor) => String(valor ?? '').trim());
  return { etiqueta, valor: valores.join(', ') };
}

/** The values of a line, for the receipts that know their lines by the place. */
export function valoresDe(item?: ItemModal): string[] {
  return item ? aLinea(item).valor.split(/,\s*/) : [];
}

function etiquetaTotal({ subproducto, recaudoPago }: Confir): string {
  if (subproducto) return 'Valor de la compra';
  return recaudoPago ? 'Valor de la transacción' : 'Valor total';
}

/** The receipt of a top-up of the betting operator's wallet. */
export function esReciboJugalia({ itemsModal }: Confir): boolean {
  return itemsModal[0]?.valorEtiqueta === 'Jugalia';
}
