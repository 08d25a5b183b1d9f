/** A random number to bet. Its digits go from 0 to 8, so it never contains a 9. */
export function numeroAlAzar(cifras: number): string {
  const digito = () => Math.floor(9 * Math.random());
  return Array.from({ length: Math.max(cifras, 1) }, digito).join('');
}

/**
 * Finds a number that appears more than once. If several do, the first number of the list has
 * priority, then the last repeated one. "07" and "7" are different numbers.
 */
export function numeroRepetido(numeros: readonly string[]): string | undefined {
  const repetidos = numeros.filter((numero, i) =>
    numeros.some((otro, j) => otro === numero && i !== j),
  );
  return repetidos[0] === numeros[0] ? repetidos[0] : repetidos.at(-1);
}
