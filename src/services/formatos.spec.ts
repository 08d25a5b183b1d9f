/*
 * Runs a table of inputs and expected outputs against the formatters. Each entry names an exported
 * function, which becomes a group with one test for each pair. Because the names are typed as keys
 * of the module, a renamed function breaks compilation here.
 */
import * as formatos from './formatos';

// In "$12.3456" the misplaced dot is dropped, and 123456 is grouped anew from the right as
// "$123.456".
describe.each<[keyof typeof formatos, [unknown, string | number | boolean | undefined][]]>([
  [
    'formatearNumeroMoneda',
    [
      [1234, '1.234'],
      ['12.345', '12.345'],
      [1234567, '1.234.567'],
      [999, '999'],
      ['007', '7'],
      ['12a', '12'],
      ['a12', 'NaN'],
      ['', ''],
      [0, ''],
    ],
  ],
  [
    'formatearNumeroMonedaSigno',
    [
      ['', '$'],
      ['$', '$'],
      ['$12.3456', '$123.456'],
    ],
  ],
  [
    'formatearNumeroMonedaDecimas',
    [
      ['0', '$0'],
      [0, ''],
      ['', ''],
      [null, ''],
      [undefined, ''],
      [1234, '$1.234'],
      ['1.234.567', '$1.234.567'],
      ['25000', '$25.000'],
      [-2500, '$-2.500'],
    ],
  ],
  [
    'formatearSaldo',
    [
      [0, '$0'],
      ['0', '$0'],
      [null, ''],
      ['185000', '$185.000'],
    ],
  ],
  [
    'monedaConComas',
    [
      [25000, '$25,000'],
      [1680.674, '$1,680.67'],
      ['1.234.567', '$1,234,567'],
      [undefined, ''],
    ],
  ],
  [
    'monedaConDecimal',
    [
      [150000, '$150,000.0'],
      ['1500.25', '$1,500.25'],
      [0, '$0.0'],
      [undefined, ''],
    ],
  ],
  [
    'porcentaje',
    [
      [19, '19%'],
      [0, '0%'],
      [null, undefined],
    ],
  ],
  ['capitalizar', [['ÁNGELA  de la o', 'Ángela  De La O']]],
  [
    'celularOculto',
    [
      ['3001234567', '*******567'],
      [3001234567, '*******567'],
      [null, '*******'],
    ],
  ],
  [
    'emailOculto',
    [
      ['angela@ejemplo.co', 'ang******@ejemplo.co'],
      ['al@ejemplo.co', 'al******@ejemplo.co'],
    ],
  ],
])('%s', (nombre, casos) => {
  // The cast lets one call fit functions with different parameter types.
  const funcion = formatos[nombre] as (valor: unknown) => unknown;

  it.each(casos)('%j gives %j', (valor, esperado) => {
    // `toBe` doesn't convert, so the number 7 would fail where "7" is expected.
    expect(funcion(valor)).toBe(esperado);
  });
});
