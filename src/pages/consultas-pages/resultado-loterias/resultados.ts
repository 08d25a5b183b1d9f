import { Id } from 'src/nucleo/contex';
import { ResultadosDia } from 'src/services/consultas/resultados-loteria';

const DIAS = 'DÍA ACTUAL,DOMINGO,LUNES,MARTES,MIÉRCOLES,JUEVES,VIERNES,SÁBADO'.split(',');

export interface Resultado {
  loteriaNom: string;
  resultado: string;
  /** The name of the weekday, or "DÍA ACTUAL" for today. */
  fecha: string;
}

const nombreDelDia = (dia: Id) => DIAS[Number(dia)] ?? '';

/** Returns the names of the lotteries without duplicates. */
export function loteriasDe(semana: ResultadosDia[]): string[] {
  const nombres = semana.flatMap(({ resultados = [] }) =>
    resultados.map((fila) => fila.loteriaNom),
  );
  return [...new Set(nombres)];
}

export function diasDe(semana: ResultadosDia[]): string[] {
  return [...new Set(semana.map(({ dia }) => nombreDelDia(dia)).filter(Boolean))];
}

/** Returns the results of a week, optionally only those of one lottery or one weekday. */
export function filtrarResultados(
  semana: ResultadosDia[],
  { loteria, dia }: { loteria?: string; dia?: string },
): Resultado[] {
  const filas = semana.flatMap(({ dia: codigo, resultados = [] }) =>
    resultados.map((fila) => ({ ...fila, fecha: nombreDelDia(codigo) })),
  );
  const delDia = dia ? filas.filter(({ fecha }) => fecha === dia) : filas;
  // If the chosen weekday has no results, all weekdays are shown.
  const vistas = delDia.length ? delDia : filas;
  return loteria ? vistas.filter(({ loteriaNom }) => loteriaNom === loteria) : vistas;
}
