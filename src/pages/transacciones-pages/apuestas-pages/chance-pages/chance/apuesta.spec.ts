/*
 * Checks the pure helpers of the Chance form: how amounts are calculated, when a price difference
 * raises a question, and which texts apply.
 */
import { VentaCruzada } from 'src/services/apuestas/juegos-registros';
import { avisoDePrecio, calcularImportes, textosDePierna } from './apuesta';

/**
 * The cast is enough because `calcularImportes` reads only `valorVenta` from an offer.
 */
const oferta = { valorVenta: 5000 } as VentaCruzada;

// An offer of 5000 over 3 lotteries gives 1666 each, rounded down. With 0 lotteries the divisor
// becomes 1, so the full 5000 appears as the value.
it.each([
  ['2.000', '', 3, undefined, '2.000', '6.000'],
  ['99.999', '', 12, undefined, '99.999', '1.199.988'],
  ['', '6.000', 3, undefined, '', ''],
  ['2.000', '6.000', 0, undefined, '2.000', '6.000'],
  ['', '', 3, oferta, '1.666', '5.000'],
  ['1.666', '5.000', 0, oferta, '5.000', '5.000'],
])(
  'value "%s", total "%s", %i lotteries and offer %o give "%s" each and "%s" in total',
  (varValorFormato, varTotalFormato, loterias, venta, valor, total) => {
    expect(calcularImportes({ varValorFormato, varTotalFormato }, loterias, venta)).toEqual({
      varValorFormato: valor,
      varTotalFormato: total,
    });
  },
);

it.each([
  [1500, undefined],
  [1000, 'Cuesta más: $1500 ¿Desea continuar con la apuesta?'],
  [2000, 'Cuesta menos: $1500 ¿Desea continuar con la apuesta?'],
])('a bet of %i whose price is 1500 asks: %s', (apostado, esperado) => {
  const textos = {
    masCara: { mensaje: 'Cuesta más: $' },
    masBarata: { mensaje: 'Cuesta menos: $' },
  };
  expect(avisoDePrecio(apostado, 1500, textos)).toBe(esperado);
});

// Entries with an empty `mensaje` are dropped before merging, so `minimo` keeps its default.
it('an empty text of the server leaves the built-in one', () => {
  const { minimo, masCara } = textosDePierna({
    minimo: { mensaje: '' },
    masCara: { mensaje: 'Cuesta más: $' },
  });
  expect([minimo.mensaje, masCara.mensaje]).toEqual(['El valor mínimo es $', 'Cuesta más: $']);
});
