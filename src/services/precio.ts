type Dicho<P> = P | null | undefined;

/** Tells whether the value is a number. 0 is a valid price. */
export function esPrecio<P extends string | number>(dicho: Dicho<P>): dicho is P {
  return dicho != null && String(dicho).trim() !== '' && !Number.isNaN(Number(dicho));
}

/**
 * Reads a number of an answer, such as a limit. An empty text gives `undefined`, because `Number('')` would
 * be 0.
 */
export function numeroDe(dicho: Dicho<string | number>): number | undefined {
  return esPrecio(dicho) ? Number(dicho) : undefined;
}

/** Returns the price in an answer, or throws if there is none. Without a price, nothing may be sold. */
export function precioDe<P extends string | number>(dicho: Dicho<P>): P {
  if (!esPrecio(dicho)) throw new Error('The answer does not tell the price');
  return dicho;
}
