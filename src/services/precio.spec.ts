import { numeroDe, precioDe } from './precio';

it.each([[0], ['0'], ['4700.9'], [25000]])('%j is a price, as it came', (dicho) => {
  expect(precioDe(dicho)).toBe(dicho);
});

it.each([[undefined], [null], [''], [' '], [NaN], ['*']])('%j is none, and no limit', (dicho) => {
  expect(() => precioDe(dicho)).toThrow();
  expect(numeroDe(dicho)).toBeUndefined();
});
