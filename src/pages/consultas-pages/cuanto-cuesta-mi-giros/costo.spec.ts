/*
 * Checks the rows of a giro's cost, joined into one text that ends with the total.
 */
import { filasDelCosto } from './costo';

// The amounts come as numbers and as texts. The third case leaves out `valorOtros`, which then
// counts as 0.
it.each([
  ['100000', { valorFlete: 5000, valorOtros: '950' }, '$100.000 $5.000 $950 $105.950'],
  ['100000', { valorFlete: '5000', valorOtros: 0 }, '$100.000 $5.000 $0 $105.000'],
  ['100000', { valorFlete: 5000 }, '$100.000 $5.000 $0 $105.000'],
  // The total is rounded down only after adding the exact amounts.
  ['1000', { valorFlete: '10.6', valorOtros: 0.6 }, '$1.000 $10 $0 $1.011'],
])('a giro of %s with %j costs %s', (valor, costo, filas) => {
  expect(
    filasDelCosto(valor, costo)
      .map((fila) => fila.valor)
      .join(' '),
  ).toBe(filas);
});
