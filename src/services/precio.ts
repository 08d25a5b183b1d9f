type Dicho<P> = P | null | undefined;

/** Whether an answer tells the price; 0 is one. */
export function esPrecio<P extends string | number>(dicho: Dicho<P>): dicho is P {
  return dicho != null && String(dicho).trim() !== '' && !Number.isNaN(Number(dicho));
}

/** A number that an answer tells, such as a limit. An empty text is none: it would bind like 0. */
export function numeroDe(dicho: Dicho<string | number>): number | undefined {
  return esPrecio(dicho) ? Number(dicho) : undefined;
}

/**
 * A price that an answer tells, as it came. Without one nobody knows what would be charged: the step
 * that asked for it fails, and nothing is sold.
 */
export function precioDe<P extends string | number>(dicho: Dicho<P>): P {
  if (!esPrecio(dicho)) throw new Error('The answer does not tell the price');
  return dicho;
}
