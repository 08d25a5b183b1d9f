/*
 * Checks which names `buscar` returns, and in what order, for several search texts.
 */
import { buscar } from './buscar';

it.each([
  ['bogota', ['Bogotá, D.C.']],
  [' NARIÑO ', ['Nariño']],
  ['o', ['Bogotá, D.C.', 'Nariño']],
  ['', ['Bogotá, D.C.', 'Nariño', 'Cali']],
  ['x', []],
])('finds "%s" regardless of capitals and accents', (texto, esperado) => {
  // The empty name is left out even when the search text is empty.
  const lugares = ['Bogotá, D.C.', '', 'Nariño', 'Cali'];
  expect(buscar(lugares, (nombre) => nombre, texto)).toEqual(esperado);
  expect(buscar(undefined, String, texto)).toEqual([]);
});
