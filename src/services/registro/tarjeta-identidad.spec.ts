/*
 * Tests how the text of an ID card's barcode becomes personal data, and how its place codes are
 * compared with those of the back end. A helper joins sample fields into such a text, so a case
 * changes just one or two fields or the separator.
 */
import { esElCodigo, leerTarjeta } from './tarjeta-identidad';

/**
 * The order of these properties matters, because the parser finds fields by position. A case that
 * overrides a property keeps its place.
 */
const CAMPOS = {
  tipo: '03',
  lote: 'PubDSK_1',
  numero: '000000001019876543MODELO',
  segundoApellido: 'PRUEBA',
  primerNombre: 'JULIANA',
  segundoNombre: 'ANDREA',
  nacimiento: '0F1994081716001O+',
};

function tarjeta(cambios: Partial<typeof CAMPOS> = {}, separador = '\0\0'): string {
  // An empty field vanishes with its separator. Without a second name, the birth code therefore
  // moves from index 5 + 1 to 5, where its leading digit identifies it.
  return Object.values({ ...CAMPOS, ...cambios })
    .filter(Boolean)
    .join(separador);
}

const JULIANA = {
  tipoDocumento: '1',
  numeroDocumento: '1019876543',
  primerApellido: 'MODELO',
  segundoApellido: 'PRUEBA',
  primerNombre: 'JULIANA',
  segundoNombre: 'ANDREA',
  fechaNacimientoCompleta: '1994-08-17',
  deptoNacimiento: '16',
  ciudadNacimiento: '001',
};

describe('leerTarjeta', () => {
  // Fields are split at pairs of separators, so a run of 3 or 13 leaves one over. It must not end
  // up in a name.
  it.each([
    ['a new card', tarjeta()],
    ['an old card', tarjeta({}, '  ')],
    ['odd runs of separators', tarjeta({}, '\0\0\0')],
    ['long runs of separators', tarjeta({}, '\0'.repeat(13)) + '\0'.repeat(30)],
  ])('reads %s', (_caso, texto) => {
    expect(leerTarjeta(texto)).toEqual(JULIANA);
  });

  it.each([
    ['the type of a minor', { tipo: 'I3' }, { tipoDocumento: '2' }],
    ['a lower-case i', { tipo: 'i3' }, { tipoDocumento: '1' }],
    ['no second name', { segundoNombre: '' }, { segundoNombre: '' }],
    [
      'an old, short number',
      { numero: '000000000000512345DIAZ' },
      { numeroDocumento: '0000512345' },
    ],
    ['no surname after the number', { numero: '91019876543' }, { primerApellido: '' }],
    ['a surname of two words', { segundoApellido: 'DE\0LEON' }, { segundoApellido: 'DELEON' }],
    [
      'a birthplace after a zero',
      { nacimiento: '0F19940817016001' },
      { deptoNacimiento: '16', ciudadNacimiento: '001' },
    ],
    [
      'a birthplace after a zero, without a second name',
      { segundoNombre: '', nacimiento: '0M20010105031235' },
      { fechaNacimientoCompleta: '2001-01-05', deptoNacimiento: '31', ciudadNacimiento: '235' },
    ],
    [
      'a birth code that is cut short',
      { nacimiento: '0F199408' },
      { fechaNacimientoCompleta: '1994-08-', deptoNacimiento: '' },
    ],
  ])('reads a card with %s', (_caso, cambios, esperado) => {
    // Compares only the fields that the case lists.
    expect(leerTarjeta(tarjeta(cambios))).toMatchObject(esperado);
  });

  // Without birth data, index 5 holds "ANDREA", which isn't a digit, so the parser looks at index
  // 6 and finds nothing.
  it.each([
    ['an empty text', ''],
    ['another code', 'https://ejemplo.co/factura'],
    ['a card without birth data', tarjeta({ nacimiento: '' })],
  ])('returns nothing for %s', (_caso, texto) => {
    expect(leerTarjeta(texto)).toBeUndefined();
  });
});

// Numbers are compared by value, texts exactly: "05" equals 5 but not "5".
it.each([
  ['05', '05', true],
  ['05', 5, true],
  ['05', '5', false],
  ['', undefined, false],
  ['16', 5, false],
])('"%s" from the card is the code %j: %s', (leido, codigo, esperado) => {
  expect(esElCodigo(leido, codigo)).toBe(esperado);
});
