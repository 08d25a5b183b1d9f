import { formatearNumeroMonedaDecimas, formatearSaldo } from './formatos';

/** A label and what stands beside it; several values stand below each other. */
export interface Fila {
  etiqueta: string;
  /** A row without one is left out. */
  valor?: string | number | readonly string[] | null;
  /** The line that the others add up to. */
  esTotal?: boolean;
}

/** What tells of a sale or payment, built by the page that sold. */
export interface Recibo {
  titulo: string;
  /** What was bought, above the rows. */
  subproducto?: string;
  lineas: Fila[];
  /** Rows that stand apart, such as those of a second bet. */
  otrosBloques?: Fila[][];
  /** What was paid, unless a row tells it. */
  valorTotal?: string | number;
  etiquetaTotal?: string;
  saldoActual?: string | number | null;
  /** The numbered text with the operator's own notice, which follows the receipt. */
  avisoOperador?: number;
}

/** The rows of a receipt, in blocks; the amount and the new balance close it, where they are told. */
export function bloquesDe(recibo: Recibo): Fila[][] {
  const { lineas, otrosBloques = [], valorTotal, etiquetaTotal, saldoActual } = recibo;
  const total = formatearNumeroMonedaDecimas(valorTotal) || undefined;
  const cierre: Fila[] = [
    { etiqueta: etiquetaTotal ?? 'Valor total', valor: total, esTotal: true },
    {
      etiqueta: 'Su nuevo saldo es',
      valor: saldoActual == null ? undefined : formatearSaldo(saldoActual) || '$0',
    },
  ];
  return [lineas, ...otrosBloques, cierre]
    .filter((bloque) => bloque.some(({ valor }) => valor != null))
    .map((bloque) => bloque.map((fila) => ({ ...fila, etiqueta: `${fila.etiqueta}:` })));
}
