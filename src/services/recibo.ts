import { formatearNumeroMonedaDecimas, formatearSaldo } from './formatos';

/** A row with a label and a value. Several values appear below each other. */
export interface Fila {
  etiqueta: string;
  /** A row without `valor` isn't shown, but a row with an empty text is. */
  valor?: string | number | readonly string[] | null;
  esTotal?: boolean;
}

export interface Recibo {
  titulo: string;
  /** The name of the purchase, above the rows. */
  subproducto?: string;
  lineas: Fila[];
  /** More blocks of rows, for example for a second bet. */
  otrosBloques?: Fila[][];
  /** The total. Missing if one of the rows already contains it. */
  valorTotal?: string | number;
  etiquetaTotal?: string;
  saldoActual?: string | number | null;
  /** The number of a configured text. If the text has a link, a notice offers it after the receipt. */
  avisoOperador?: number;
}

/** Returns the rows of a receipt in blocks. The total and the new balance, if any, are in the last block. */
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
