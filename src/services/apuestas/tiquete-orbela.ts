import { monedaConComas } from 'src/services/formatos';
import { numeroDe } from 'src/services/precio';
import { Fila } from 'src/services/recibo';
import { TiqueteOrbela } from './orbela';

export interface BloqueApuesta {
  titulo: string;
  lineas: Fila[];
}

/**
 * Formats an amount: "1596.64" reads "$1,596.64". Returns nothing if the back end hasn't sent the
 * amount.
 */
export function importeOrbela(valor: string | number | null | undefined): string | undefined {
  return monedaConComas(numeroDe(valor)) || undefined;
}

export function nombresSorteos({ listadoSorteo }: TiqueteOrbela): string[] {
  return listadoSorteo.map(({ nombre }) => nombre);
}

/** `rotulos` holds the labels of the number, the sign and the value. */
export function bloquesApuestas(
  { apuestas }: TiqueteOrbela,
  rotulos: readonly [string, string, string],
): BloqueApuesta[] {
  return apuestas.map(({ numeroApuesta, signo, valor }, i) => {
    const valores = [String(numeroApuesta), signo.nombre, importeOrbela(valor)];
    return {
      titulo: `Apuesta ${i + 1}.`,
      lineas: rotulos.map((etiqueta, j) => ({ etiqueta, valor: valores[j] })),
    };
  });
}
