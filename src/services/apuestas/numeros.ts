/** A random number to bet. Its digits go from 0 to 8, so it never contains a 9. */
export function numeroAlAzar(cifras: number): string {
  const digito = () => Math.floor(9 * Math.random());
  return Array.from({ length: Math.max(cifras, 1) }, digito).join('');
}

/** Returns a number that is repeated, such as "11" in "11 22 11". "07" and "7" are different numbers. */
export function numeroRepetido(numeros: readonly string[]): string | undefined {
  const repetidos = numeros.filter((numero, i) =>
    numeros.some((otro, j) => otro === numero && i !== j),
  );
  return repetidos[0] === numeros[0] ? repetidos[0] : repetidos.at(-1);
}
