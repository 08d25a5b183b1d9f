/*
 * Checks that the price of a giro is the sum of its concepts, that incomplete price lists are
 * rejected, and that the result is written into the giro record.
 */
import { anotarCosto, leerCosto } from './costo-giro';
import { Concepto, nuevoGiro } from './giro';

const conceptos = (flags: Partial<Concepto> = {}, descripcion = 'GIRO POSTAL'): Concepto[] => [
  { descripcion, valor: 500, ...flags },
  { descripcion: 'FLETE', valor: '70' },
  { descripcion: 'IVA', valor: 30 },
];

// The 500 of the first concept is the amount itself, so the cost is 70 + 30 = 100 and the total is
// 600. An additional concept of '10' raises both by 10, although it is text.
it('adds all costs to the amount, and records the required declarations', () => {
  const giro = nuevoGiro();
  const listaConceptos = conceptos({ declaraDOFAutomatico: true });
  const costo = leerCosto(500, { listaConceptos });
  expect(costo).toMatchObject({ costo: 100, total: 600 });
  const conSeguro = [...listaConceptos, { descripcion: 'SEGURO', valor: '10' }];
  expect(leerCosto(500, { listaConceptos: conSeguro })).toMatchObject({ costo: 110, total: 610 });
  anotarCosto(giro, costo);
  expect(giro).toMatchObject({
    giro: { valorGiro: 500 },
    constanciaMonedaExtranjera: 'N',
    constanciaParticipacionAccionaria: 'N',
    terceroRemitente: { declaracionAutomatica: 'S', declaracionNormativa: 'N' },
  });
});

it.each([
  ['without one of its costs', conceptos().slice(0, 2)],
  ['with a cost of no amount', [...conceptos().slice(0, 2), { descripcion: 'IVA' } as Concepto]],
  ['without the concept that contains the declarations', conceptos({}, 'Giro Postal')],
])('rejects a price %s', (_caso, listaConceptos) => {
  // The call is wrapped in a function so that `toThrow` can catch the error.
  expect(() => leerCosto(500, { listaConceptos })).toThrow();
});
