/*
 * Checks that `funExisteFecha` refuses impossible days and dates written in another format.
 */
import { funExisteFecha } from './fechas';

it.each([
  ['2024-02-29', true],
  ['2023-02-29', false],
  ['2024-02-30', false],
  ['2024/02/28', false],
  ['2024-2-28', false],
])('the day %s exists: %s', (texto, existe) => {
  expect(funExisteFecha(texto)).toBe(existe);
});
