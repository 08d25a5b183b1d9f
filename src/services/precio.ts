/**
 * A price that an answer tells, as it came. Without one nobody knows what would be charged: the step
 * that asked for it fails, and nothing is sold.
 */
export function precioDe<P extends string | number>(dicho: P | null | undefined): P {
  if (dicho == null || dicho === '' || Number.isNaN(Number(dicho))) {
    throw new Error('The answer does not tell the price');
  }
  return dicho;
}
