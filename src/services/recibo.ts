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
