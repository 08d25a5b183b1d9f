/*
 * Checks the two rules for documents by changing a few fields of one valid adult document. Type 1
 * isn't a passport, so its empty expiry date counts as no error.
 */
import { fechaInexistente, revisarDocumento } from './reglas-registro';

const documento = {
  tipoId: 1,
  nacimiento: '1990-05-12',
  expedicion: '2008-05-20',
  vencimiento: '',
};

it.each([
  ['a citizen', {}, 'apto'],
  ['an expired passport', { tipoId: 5, vencimiento: '2026-03-14' }, 'vencido'],
  ["a minor with a minor's card", { tipoId: 2, nacimiento: '2012-01-01' }, 'apto'],
  ['an unknown document type', { tipoId: 9 }, 'desconocido'],
])('%s: %o is %s', (_caso, cambios, esperado) => {
  // Today is fixed at 2026-03-15, one day after the passport in the second row expires.
  expect(revisarDocumento({ ...documento, ...cambios }, '2026-03-15')).toBe(esperado);
});

it.each([
  [{}, undefined],
  [{ nacimiento: '1990-02-30' }, 'Nacimiento'],
  [{ expedicion: '' }, 'Expedición'],
  [{ tipoId: 5 }, 'Vencimiento'],
])('with %o the invalid date is %s', (cambios, esperada) => {
  expect(fechaInexistente({ ...documento, ...cambios })).toBe(esperada);
});
