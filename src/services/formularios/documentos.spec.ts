/*
 * Checks the limits, patterns and date rules for identity documents against a short list of types.
 * The dates that count as today are passed in as texts, so the results don't depend on the day of
 * the run.
 */
import { esMayorDeEdad, faltaDelDocumento, reglasNumero } from './documentos';

describe('reglasNumero', () => {
  // The order matters: the last type that isn't a passport has id 2, so its limits 10 and 11 are
  // expected for id 1 too. The limits of id 1 are texts, so the "pagador" case also covers their
  // conversion to numbers.
  const tipos = [
    { id: 1, nombre: 'Cédula', minValue: '5', maxValue: '10' },
    { id: 5, nombre: 'Pasaporte', minValue: 6, maxValue: 16 },
    { id: 2, nombre: 'Tarjeta', minValue: 10, maxValue: 11 },
  ];

  it.each([
    ['the last type except the passport sets the limits of an ID card', 1, 10, 11, 'tel'],
    ['the passport has its own limits', 5, 6, 16, 'text'],
  ])('%s', (_caso, tipoId, minimo, largoMaximo, teclado) => {
    expect(reglasNumero(tipos, tipoId)).toMatchObject({ minimo, largoMaximo, teclado });
  });

  it('the form "transferencia" has its own limits', () => {
    const largos = { minimo: 7, largoMaximo: 35 };
    expect(reglasNumero(tipos, 5, 'transferencia')).toMatchObject(largos);
  });

  it.each([
    ['Pasaporte', '^[a-zA-Z0-9]*$'],
    ['Pasaporte diplomático', '^[0-9]*$'],
  ])('the form "llamada" accepts letters only for "Pasaporte": %s', (nombre, patron) => {
    // Id 9 isn't the passport's id, so only the name can allow letters here. The whole name must
    // match, which leaves out "Pasaporte diplomático".
    const listados = [...tipos, { id: 9, nombre }];
    expect(reglasNumero(listados, 9, 'llamada').patron).toBe(patron);
    expect(reglasNumero(listados, 9).patron).toBe('^[0-9]*$');
  });

  it('the form "pagador" uses the limits of the chosen type', () => {
    expect(reglasNumero(tipos, 1, 'pagador')).toMatchObject({ minimo: 5, largoMaximo: 10 });
  });

  it.each([[[]], [[{ id: 1, minValue: '', maxValue: '' }]]])('sets no limits for %j', (lista) => {
    expect(reglasNumero(lista, 1)).toMatchObject({ minimo: null, largoMaximo: null });
  });
});

// Adding 18 years to 2008-02-29 gives 2026-02-28, because 2026 has no 29 February.
it.each([
  ['2008-03-15', '2026-03-15', true],
  ['2008-03-16', '2026-03-15', false],
  ['2008-02-29', '2026-02-28', true],
  ['2008-02-29', '2026-02-27', false],
])('a person born on %s is of age on %s: %s', (nacimiento, dia, esperado) => {
  expect(esMayorDeEdad(nacimiento, dia)).toBe(esperado);
});

describe('faltaDelDocumento', () => {
  const bien = { nacimiento: '1990-05-12', expedicion: '2008-05-12' };

  // The second row breaks the rule for the issue date too, so it also shows that the age is
  // checked first.
  it.each([
    [{}, undefined],
    [{ nacimiento: '2008-03-16', expedicion: '2026-03-01' }, 'menorDeEdad'],
    [{ expedicion: '2008-05-11' }, 'expedidoAntes'],
    [{ vencimiento: '' }, undefined],
    [{ vencimiento: '2026-03-15' }, 'vencido'],
    [{ vencimiento: '2026-03-16' }, undefined],
  ])('a document with %o has the fault %s', (cambios, esperado) => {
    expect(faltaDelDocumento({ ...bien, ...cambios }, '2026-03-15')).toBe(esperado);
  });
});
