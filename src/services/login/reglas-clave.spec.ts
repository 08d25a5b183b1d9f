/*
 * Checks which objection a new PIN gets, for the mobile number 3001234567.
 */
import { revisarClaveNueva } from './reglas-clave';

describe('revisarClaveNueva', () => {
  // 3456 is weak and also part of the number, so it proves that the number is checked first.
  it.each([
    ['2580', '2580', undefined],
    ['2580', '2581', 'distintas'],
    ['1234', '1235', 'distintas'],
    ['3001', '3001', 'en-el-numero'],
    ['4567', '4567', 'en-el-numero'],
    ['3456', '3456', 'en-el-numero'],
    ['6789', '6789', 'debil'],
    ['7777', '7777', 'debil'],
    ['7654', '7654', undefined],
  ])('the new PIN %s confirmed as %s: %s', (clave, confirmacion, reparo) => {
    expect(revisarClaveNueva(clave, confirmacion, 3001234567)).toBe(reparo);
  });
});
