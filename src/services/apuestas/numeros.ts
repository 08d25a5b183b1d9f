/** A number to bet, drawn digit by digit; a 9 is never drawn. */
export function numeroAlAzar(cifras: number): string {
  const digito = () => Math.floor(9 * Math.random());
  return Array.from({ length: Math.max(cifras, 1) }, digito).join('');
}

/** A number that is there twice: the first one, else the last of them. "07" and "7" differ. */
export function numeroRepetido(numeros: readonly string[]): string | undefined {
  const repetidos = numeros.filter((numero, i) =>
    numeros.some((otro, j) => otro === numero && i !== j),
  );
  return repetidos[0] === numeros[0] ? repetidos[0] : repetidos.at(-1);
}
