import { filasDeEstado } from './filas-de-estado';

const dia = (tiempoCreacion?: string | number) => filasDeEstado({ tiempoCreacion })[0].valor;

it.each([
  [new Date(2024, 2, 5, 12).getTime(), 'Mar 5, 2024'],
  [String(new Date(2024, 2, 5, 12).getTime()), 'Mar 5, 2024'],
  ['2024-03-05', 'Mar 5, 2024'],
  ['hace tres días', 'hace tres días'],
  [undefined, ''],
])('dates a complaint of %s', (momento, esperado) => expect(dia(momento)).toBe(esperado));

it('leaves out the CUN of a complaint that has none', () => {
  expect(filasDeEstado({ cun: '' }).map(({ etiqueta }) => etiqueta)).not.toContain('CUN:');
  expect(filasDeEstado({ cun: '1' }).at(-1)).toEqual({ etiqueta: 'CUN:', valor: '1' });
});
