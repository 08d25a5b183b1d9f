/** A number in [0, 1) from the platform's secure source. */
const azarSeguro = () => crypto.getRandomValues(new Uint32Array(1))[0] / 2 ** 32;

/** The ten digits in an order of its own for each keypad, so that the places tapped tell nothing. */
export function generarTeclado(azar = azarSeguro): number[] {
  const digitos = Array.from({ length: 10 }, (_, digito) => digito);
  for (let i = digitos.length; i > 0; i--) {
    const j = Math.floor(azar() * i);
    [digitos[i - 1], digitos[j]] = [digitos[j], digitos[i - 1]];
  }
  return digitos;
}
