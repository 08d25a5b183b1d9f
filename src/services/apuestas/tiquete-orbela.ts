import { monedaConComas } from 'src/services/formatos';
import { numeroDe } from 'src/services/precio';
import { Fila } from 'src/services/recibo';
import { TiqueteOrbela } from './orbela';

/** A bet on the page that sells it, or on its receipt. */
export interface BloqueApuesta {
  titulo: string;
  lineas: Fila[];
}

/** An amount as the back end tells it; none where it leaves one out. */
export function importeOrbela(valor: string | number | null | undefined): string | undefined {
  return monedaConComas(numeroDe(valor)) || undefined;
}

export function nombresSorteos({ listadoSorteo }: TiqueteOrbela): string[] {
  return listadoSorteo.map(({ nombre }) => nombre);
}

/** The customer's own bets; `rotulos` name their number, sign and value. */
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
