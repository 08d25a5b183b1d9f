import { filasDeEstado } from './filas-de-estado';

const dia = (tiempoCreacion?: string | number) => filasDeEstado({ tiempoCreacion })[0].valor;

it.each([
  [new Date(2024, 2, 5, 12).getTime(), 'Mar 5, 2024'],
  [String(new Date(2024, 2, 5, 12).getTime()), 'Mar 5, 2024'],
  ['2024-03-05', 'Mar 5, 2024'],
  ['hace tres días', 'hace tres días'],
  [undefined, ''],
])('shows the date %j', (momento, esperado) => expect(dia(momento)).toBe(esperado));

it('a complaint without a CUN has no row for it', () => {
  expect(filasDeEstado({ cun: '' }).map(({ etiqueta }) => etiqueta)).not.toContain('CUN:');
  expect(filasDeEstado({ cun: '1' }).at(-1)).toEqual({ etiqueta: 'CUN:', valor: '1' });
});
