/*
 * Checks how the data for a change of beneficiary is converted between the sent giro, the
 * registry's answer, the request and the receipt. The functions are called directly with plain
 * records, without Angular or a back end. Casts such as `{} as DetalleGiro` fill in for records
 * whose fields don't matter to the case.
 */
import {
  CambioAutenticado,
  cambioHecho,
  giroDelCambio,
  GiroEnviado,
  paisDelDocumento,
  PeticionCambio,
  solicitudValidacion,
} from './cambio-beneficiario';
import { DetalleGiro } from './detalle-giro';
import { nuevoGiro } from './giro';
import { TerceroRegistrado } from './transacciones-giros';

// The flag is changed through `una` and read through `otra`, so both requests must hold the giro's
// own object. With a copy, `otra` would still say false.
it('a second face check knows that the first one has enrolled the customer', () => {
  const enrolamientoUsuario = { existeEnrolamiento: false, fotoEnrolamiento: null };
  const giro = { pin: '1', enrolamientoUsuario } as GiroEnviado;
  const una = solicitudValidacion(giro, {} as DetalleGiro);
  una.enrolamientoUsuario.existeEnrolamiento = true;
  const otra = solicitudValidacion(giro, {} as DetalleGiro);
  expect(otra.enrolamientoUsuario.existeEnrolamiento).toBe(true);
});

// `toEqual` compares the whole record, so any additional field with a defined value fails the
// test.
it('a person who is not in the registry has only a document', () => {
  const tipo = { id: 3, codigoQuenda: 'CE', nombre: 'Cédula extranjera' };
  const tercero = { exiteEnTarn: false } as TerceroRegistrado;
  const { terceroBeneficiario } = giroDelCambio({} as CambioAutenticado, tipo, '512', tercero);
  expect(terceroBeneficiario).toEqual({
    identificacion: '512',
    tipoDocumento: { id: 3, codigoQuenda: 'CE', nombre: 'Cédula extranjera' },
    exiteEnTarn: false,
    tipoPersona: {},
    pais: {},
    peps: {},
  });
});

it('a registered person without a document number gets the number of the search', () => {
  const tipoDocumento = { id: 1, codigoQuenda: 'CC', nombre: 'Cédula de ciudadanía' };
  const tercero = { exiteEnTarn: true, tipoDocumento, identificacion: '' } as TerceroRegistrado;
  const giro = giroDelCambio({} as CambioAutenticado, tipoDocumento, '512', tercero);
  expect(giro.terceroBeneficiario.identificacion).toBe('512');
});

it('shows the name of a new beneficiary without a surname', () => {
  const nuevo = { ...nuevoGiro().terceroBeneficiario, nombres: 'LUZ' };
  expect(cambioHecho({} as PeticionCambio, nuevo).beneficiario).toBe('LUZ');
});

// The text '2' must work like a number, because the function converts the id before it compares.
it.each([
  [1, 57, '170'],
  ['2', 57, '170'],
  [3, 0, null],
  [5, 0, null],
])('a document of type %s has the country %s', (tipo, id, codigoDane) => {
  // Italy comes first, so a function that just took the first entry would fail.
  const paises = [
    { id: 39, codigo: '380', nombre: 'ITALIA' },
    { id: 57, codigo: '170', nombre: 'COLOMBIA' },
  ];
  expect(paisDelDocumento(tipo, paises)).toMatchObject({ id, codigoDane });
});
