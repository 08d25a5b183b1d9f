/*
 * Checks how charges add up and when no price can be given.
 */
import { costoDelRetiro } from './costo-retiro';

// Charges are truncated one by one: 4700.9 and 100.9 give 4800, while truncating their sum would
// give 4801.
it.each([
  [[20000, 4700, '0'], 4700, 24700],
  [[20000, '4700.9', '100.9'], 4800, 24800],
  [[20000], 0, 20000],
])('the concepts %j cost %i', (valores, costo, total) => {
  const conceptos = valores.map((valor) => ({ valor }));
  expect(costoDelRetiro(20000, conceptos)).toMatchObject({ costo, total });
});

it.each([[undefined], [[]], [[{ valor: 20000 }, { valor: null! }]]])(
  'without concepts or their values (%j) there is no price',
  (conceptos) => {
    expect(() => costoDelRetiro(20000, conceptos)).toThrow();
  },
);
