/** A cryptographically random number in [0, 1). */
const azarSeguro = () => crypto.getRandomValues(new Uint32Array(1))[0] / 2 ** 32;

/** Returns the ten digits in random order. Someone who sees where the customer taps can't guess the PIN. */
export function generarTeclado(azar = azarSeguro): number[] {
  const digitos = Array.from({ length: 10 }, (_, digito) => digito);
  for (let i = digitos.length; i > 0; i--) {
    const j = Math.floor(azar() * i);
    [digitos[i - 1], digitos[j]] = [digitos[j], digitos[i - 1]];
  }
  return digitos;
}
