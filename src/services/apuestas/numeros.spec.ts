/*
 * Checks which number `numeroRepetido` reports: the first number if it is repeated, otherwise the
 * last repeated one, so "22 11 44 11 44" gives "44".
 */
import { numeroRepetido } from './numeros';

it.each([
  ['12 34 56', undefined],
  ['7 07 70', undefined],
  ['123 456 123 789 345', '123'],
  ['11 22 11 33 33', '11'],
  ['22 11 44 11 44', '44'],
  ['11 22 33 44 11', '11'],
])('in %s the repeated number is %s', (numeros, repetido) => {
  expect(numeroRepetido(numeros.split(' '))).toBe(repetido);
});
