import { aPesos } from 'src/services/formatos';
import { Apuesta } from './tiquete';

/** The numbers of the configured texts: notes, limits, error messages and links. */
export const TEXTOS = {
  notaManual: 231,
  notaAutomatica: 232,
  minimoApuesta: 233,
  maximoApuesta: 234,
  minimoTiquete: 235,
  apuestaFuera: 236,
  tiqueteFuera: 237,
  repetida: 238,
  colJuegos: 239,
  orbelaPlus: 240,
  maximoTiquete: 269,
  tiqueteExcedido: 270,
};

export type Textos = Record<keyof typeof TEXTOS, { mensaje: string }>;

/** A bet with this sign blocks its number for all later bets, whatever their signs. */
const SIGNO_COMODIN = '13';

const limite = ({ mensaje }: { mensaje: string }) => parseFloat(mensaje);

/** Returns the message for the first error of a ticket, or `undefined` if it can be sold. */
export function reparoManual(
  apuestas: readonly Apuesta[],
  total: number,
  textos: Textos,
): string | undefined {
  const fuera = apuestas.find(({ valor }) => {
    const pesos = aPesos(valor);
    return pesos < limite(textos.minimoApuesta) || pesos > limite(textos.maximoApuesta);
  });
  if (fuera) return `Apuesta ${fuera.lugar}. ${textos.apuestaFuera.mensaje}`;
  if (total > Number(textos.maximoTiquete.mensaje)) return textos.tiqueteExcedido.mensaje;
  if (total < limite(textos.minimoTiquete)) return textos.tiqueteFuera.mensaje;
  return apuestas.some((una, i) => apuestas.slice(i + 1).some((otra) => choca(una, otra)))
    ? textos.repetida.mensaje
    : undefined;
}

/** An automatic ticket has only one bet, so the limits apply to its total. */
export function reparoAutomatico(total: number, textos: Textos): string | undefined {
  return total < limite(textos.minimoTiquete) || total > limite(textos.maximoApuesta)
    ? textos.tiqueteFuera.mensaje
    : undefined;
}

function choca(una: Apuesta, posterior: Apuesta): boolean {
  if (una.numero !== posterior.numero) return false;
  return una.signo === posterior.signo || String(una.signo?.id) === SIGNO_COMODIN;
}
