/*
 * Checks that `precioDe` returns valid prices with their type unchanged, and that values without a
 * number are rejected.
 */
import { numeroDe, precioDe } from './precio';

it.each([[0], ['0'], ['4700.9'], [25000]])('%j is a valid price and is not changed', (dicho) => {
  expect(precioDe(dicho)).toBe(dicho);
});

it.each([[undefined], [null], [''], [' '], [NaN], ['*']])('%o is not a price', (dicho) => {
  expect(() => precioDe(dicho)).toThrow();
  expect(numeroDe(dicho)).toBeUndefined();
});
