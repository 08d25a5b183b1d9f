/*
 * Runs the option lists and the filter against one small week that mixes text, numeric and empty
 * days.
 */
import { diasDe, filtrarResultados, loteriasDe } from './resultados';

const fila = (loteriaNom: string, resultado: string) => ({ loteriaNom, resultado });
const SEMANA = [
  { dia: '0', resultados: [fila('Sabana', '1111'), fila('Noche', '2222')] },
  { dia: 2, resultados: [fila('Sabana', '3333')] },
  { dia: 3 },
];

it('offers each lottery and each day once', () => {
  expect(loteriasDe(SEMANA)).toEqual(['Sabana', 'Noche']);
  expect(diasDe(SEMANA)).toEqual(['DÍA ACTUAL', 'LUNES', 'MARTES']);
});

// `MARTES` has no rows, so the filter falls back to the whole week and then applies the lottery.
// `LUNES` does have a row, so asking it for `Noche` gives nothing instead of falling back.
it.each([
  [{}, '1111 2222 3333'],
  [{ loteria: 'Sabana' }, '1111 3333'],
  [{ dia: 'DÍA ACTUAL' }, '1111 2222'],
  [{ loteria: 'Sabana', dia: 'LUNES' }, '3333'],
  [{ loteria: 'Noche', dia: 'LUNES' }, ''],
  [{ dia: 'MARTES' }, '1111 2222 3333'],
  [{ loteria: 'Sabana', dia: 'MARTES' }, '1111 3333'],
])('the filter %j shows the results %s', (filtro, esperado) => {
  const resultados = filtrarResultados(SEMANA, filtro);
  expect(resultados.map(({ resultado }) => resultado).join(' ')).toBe(esperado);
});
