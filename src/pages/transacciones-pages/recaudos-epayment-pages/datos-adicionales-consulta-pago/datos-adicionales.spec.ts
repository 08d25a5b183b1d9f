/*
 * Follows the fields of the additional data from the biller's definitions to the values that are
 * sent. Most tests create fields with `crearCampos`, and some then pass them through
 * `llenarCampos` or `datosDe`, in the same order as the page does.
 */
import { DefinicionDato } from 'src/services/recaudos/recaudos';
import { crearCampos, datosDe, llenarCampos } from './datos-adicionales';

/**
 * Builds a complete definition in which "*" stands for an empty text, so each test names only the
 * properties that matter to it.
 */
const definir = (cambios: Partial<DefinicionDato>): DefinicionDato => ({
  orden: 1,
  nameInput: 'dato',
  typeInput: 'text',
  tipoDato: 'T',
  Valor: '*',
  label: '*',
  placeholder: 'Dato',
  required: true,
  minLength: 1,
  pattern: '^[a-z]*$',
  Descripcion: 'DATO',
  ...cambios,
});

it('fields are sorted, and a list field contains its options', () => {
  // `Valor` holds the whole list here: "=" separates the options, and "^" separates a value from
  // its description. The list keeps the default `orden` of 1, so it comes first although it is
  // passed second.
  const lista = { typeInput: 'select', tipoDato: 'L', Valor: 'CC^Cédula=PA^Pasaporte' };
  const campos = crearCampos([definir({ orden: 2, Valor: 'a' }), definir(lista)]);
  // The list starts empty, because its `Valor` holds options and not an answer.
  expect(campos.map(({ valor }) => valor)).toEqual(['', 'a']);
  expect(campos[0].options).toEqual([
    { valor: 'CC', descripcion: 'Cédula' },
    { valor: 'PA', descripcion: 'Pasaporte' },
  ]);
  // The required field shows "Dato *", but the mark is removed before the data is sent.
  expect(datosDe(campos)[1]).toEqual({ descripcion: 'DATO', valor: 'a', placeholder: 'Dato' });
});

it('a field without texts is still created', () => {
  const campos = crearCampos([
    definir({ Valor: null, label: null, placeholder: null, pattern: null }),
  ]);
  expect(datosDe(campos)).toEqual([{ descripcion: 'DATO', valor: '', placeholder: '' }]);
});

it('a number of fixed length is checked only as a whole, so that it can be typed', () => {
  // "{10}" isn't "*" or "+", so the pattern doesn't count as a single class. As a check after each
  // key it would refuse the first digit, so it becomes `regla`, which refuses 300 and accepts
  // 3001234567.
  const [{ reglas, regla }] = crearCampos([definir({ pattern: '^[0-9]{10}$' })]);
  expect(reglas.patron).toBeUndefined();
  expect([regla!('300'), regla!('3001234567')]).toEqual([{ pattern: true }, null]);
});

// A number takes the digits pattern whatever the biller sends. For other types the pattern is kept
// only if it is a single class, which "^.*$" isn't.
it.each([
  ['number', '^.*$', 'tel', '^[0-9]*$'],
  ['password', '^.*$', 'password', undefined],
  ['text', '^[a-z]*$', 'text', '^[a-z]*$'],
])('a field of type "%s" with the pattern %s', (typeInput, pattern, teclado, patron) => {
  const [{ reglas }] = crearCampos([definir({ typeInput, pattern })]);
  expect(reglas).toMatchObject({ teclado, patron });
});

// A field is recognized by a word inside its name, in capitals or not. The address "*" counts as
// empty and still replaces "z", while "otro" matches no word and keeps its value.
it.each([
  ['nombrePagador', 'Ana Ejemplo'],
  ['TELEFONO', '3001234567'],
  ['direccion', ''],
  ['otro', 'z'],
])('the field %s is filled with "%s"', (nameInput, esperado) => {
  const campos = crearCampos([definir({ nameInput, Valor: 'z' })]);
  const cliente = {
    nombreCliente: ' Ana   Ejemplo ',
    telefonoCliente: ' 3001234567',
    direccionCliente: '*',
  };
  const llenos = llenarCampos(campos, cliente);
  expect(llenos[0].valor).toBe(esperado);
  // Only the phone field still equals the number that was filled in, so only it is sent as a
  // number.
  const enviado = nameInput === 'TELEFONO' ? Number(esperado) : esperado;
  expect(datosDe(llenos)[0].valor).toBe(enviado);
});
