/*
 * Tests the profile form from the stored record to the request that saves it. `datos` supplies a
 * complete adult record, and each case overrides only what it is about. `campos` feeds such
 * records to `CamposPerfil`, which is asked which fields and headings to show. `leerPerfil` turns
 * the same kind of record into the form's profile, from which `avisoFechas` and `solicitudDe` get
 * the date notice and the request.
 */
import { Ciudad, eleccionCiudad } from 'src/services/agencias-ciudade';
import { CiudadUsuario, DatosUsuario } from 'src/services/perfil/actualizar-datos';
import { CampoPerfil, CamposPerfil } from './campos-perfil';
import { avisoFechas, leerPerfil, solicitudDe } from './perfil';

const CIUDAD: CiudadUsuario = { id: 1, nombre: 'Cali', departamento: { id: 7, nombre: 'Valle' } };
/**
 * A place that was never stored has ids of 0, not null, in both the city and its department.
 */
const SIN_CIUDAD: CiudadUsuario = { id: 0, nombre: '', departamento: { id: 0, nombre: null } };
const CC = { id: 1, codigo: 'CC', nombre: 'Cédula' };
const TI = { id: 2, codigo: 'TI', nombre: 'Tarjeta' };
const CE = { id: 3, codigo: 'CE', nombre: 'Cédula extranjera' };
const PA = { id: 5, codigo: 'PA', nombre: 'Pasaporte' };

/**
 * The overrides are spread last and replace whole properties, so a nested value such as `genero`
 * or `pais` must be given complete. The dates are in the day/month/year form of the record, which
 * `leerPerfil` converts.
 */
function datos(cambios: Partial<DatosUsuario> = {}): DatosUsuario {
  return {
    tipoDocumento: CC,
    identificacion: '1012345678',
    primerNombre: 'ÁNGELA',
    segundoNombre: null,
    primerApellido: 'EJEMPLO',
    segundoApellido: null,
    fechaNacimiento: '12/05/1990',
    fechaExpedicion: '20/05/2008',
    fechaVencimientoPasaporte: null,
    lugarExpedicion: 'Cali',
    ciudadExpedicion: CIUDAD,
    ciudadNacimiento: CIUDAD,
    ciudadResidencia: CIUDAD,
    genero: { id: 2, nombre: 'Femenino' },
    pais: { id: 57, nombre: 'COLOMBIA' },
    email: 'angela@ejemplo.co',
    celular: '3001234567',
    telefono: '',
    direccion: 'Calle 1',
    autorizacionComercial: 'S',
    fechaAutorizacionComercial: null,
    debeActualizarDatos: true,
    actualizarTI: false,
    listadoTiposDocumento: [],
    listadoGeneros: [],
    listadoPaises: [],
    ...cambios,
  };
}

/**
 * Each record is registered in the given order with the same `CamposPerfil`, so a second one
 * stands for a later load of the data.
 */
function campos(soloLoQueFalta: boolean, ...cargas: DatosUsuario[]): CamposPerfil {
  const campos = new CamposPerfil(soloLoQueFalta);
  cargas.forEach((carga) => campos.registrar(carga));
  return campos;
}

describe('a department or a city', () => {
  // All three places are missing together, so a case can ask for any city or department without
  // more overrides.
  const FALTAN = {
    ciudadExpedicion: SIN_CIUDAD,
    ciudadNacimiento: SIN_CIUDAD,
    ciudadResidencia: SIN_CIUDAD,
  };

  // An expected `undefined` means that the field isn't shown. The first two cases have the same
  // complete record and differ only in the flag: a stored city is shown locked in the full form
  // and left out of the one that asks for missing data.
  it.each<[string, boolean, CampoPerfil, Partial<DatosUsuario>, string | undefined]>([
    ['is locked once it is stored', false, 'ciudadExpedicion', {}, 'fija'],
    ['is hidden if only missing data are asked', true, 'ciudadExpedicion', {}, undefined],
    [
      'stays locked and empty while no update is required',
      true,
      'ciudadNacimiento',
      { ...FALTAN, debeActualizarDatos: false },
      'fija',
    ],
    ['must be chosen by a citizen', false, 'departamentoNacimiento', FALTAN, 'requerida'],
    [
      'must be chosen with a CE',
      true,
      'ciudadExpedicion',
      { ...FALTAN, tipoDocumento: CE },
      'requerida',
    ],
    [
      'may be chosen by a minor',
      false,
      'ciudadExpedicion',
      { ...FALTAN, tipoDocumento: TI },
      'opcional',
    ],
    [
      'is not needed with a passport',
      false,
      'ciudadExpedicion',
      { ...FALTAN, tipoDocumento: PA },
      undefined,
    ],
    [
      'of residence may be chosen with a passport',
      false,
      'departamentoResidencia',
      { ...FALTAN, tipoDocumento: PA },
      'opcional',
    ],
  ])('%s', (_caso, soloLoQueFalta, campo, cambios, esperada) => {
    // `CamposPerfil` registers the raw record, while `formaLugar` takes the profile that
    // `leerPerfil` makes of it. Both must come from the same data.
    const perfil = datos(cambios);
    expect(campos(soloLoQueFalta, perfil).formaLugar(campo, leerPerfil(perfil))).toBe(esperada);
  });
});

describe('a form that asks only for missing data', () => {
  const ENCABEZADOS = ['expedicion', 'nacimiento', 'residencia'] as const;
  // The result follows the order of `ENCABEZADOS`, so the expected lists must use that order too.
  const visibles = (estado: CamposPerfil, extranjero = false) =>
    ENCABEZADOS.filter((encabezado) => !estado.sinEncabezado(encabezado, extranjero));

  // The headings don't match the field names one to one: a missing birth date brings up
  // "expedicion", not "nacimiento". For a foreigner, a missing city of birth brings up no heading,
  // but a missing gender does, even if its id of 0 is a text.
  it.each<[string, Partial<DatosUsuario>, boolean, string[]]>([
    ['no heading for a complete profile', {}, false, []],
    ['the heading "residencia" without an address', { direccion: '' }, false, ['residencia']],
    [
      'the heading "expedicion" without a birth date',
      { fechaNacimiento: null },
      false,
      ['expedicion'],
    ],
    [
      'no heading for a foreigner whose country and gender are known',
      { ciudadNacimiento: SIN_CIUDAD },
      true,
      [],
    ],
    [
      'the heading "nacimiento" without a gender',
      { genero: { id: '0', nombre: null } },
      true,
      ['nacimiento'],
    ],
  ])('shows %s', (_caso, cambios, extranjero, esperados) => {
    expect(visibles(campos(true, datos(cambios)), extranjero)).toEqual(esperados);
  });

  it('hides an empty telephone, but asks for a missing e-mail', () => {
    // The telephone is already empty in `datos`, so only the e-mail needs an override.
    const estado = campos(true, datos({ email: '' }));
    expect([estado.oculto('telefono'), estado.oculto('email')]).toEqual([true, false]);
  });

  it('keeps a field hidden after the data load again', () => {
    // The first record has an e-mail and the second has none. The field must stay hidden, so the
    // first load decides.
    expect(campos(true, datos(), datos({ email: null })).oculto('email')).toBe(true);
  });
});

it('a form that asks for all data hides nothing', () => {
  // With this same complete record, the form for missing data shows no heading at all.
  const estado = campos(false, datos());
  expect([estado.oculto('email'), estado.sinEncabezado('residencia', false)]).toEqual([
    false,
    false,
  ]);
});

it.each([
  ['blocks a passport', { tipoDocumento: PA }, /expiro/],
  ['is ignored for an ID card', {}, undefined],
  [
    'of a minor is ignored once the adult card is chosen',
    { tipoDocumento: TI, listadoTiposDocumento: [CC] },
    undefined,
  ],
])('an old expiry date %s', (_caso, cambios, aviso) => {
  const perfil = leerPerfil(datos({ ...cambios, fechaVencimientoPasaporte: '22/11/2016' }));
  // The id 1 is set in each case, but only the last one lists a type with that id. `avisoFechas`
  // decides by the stored document type whether the expiry date counts. For the passport,
  // 2016-11-22 lies before 2026-03-15, so the notice appears.
  const texto = avisoFechas({ ...perfil, tipoElegidoId: 1 }, '2026-03-15');
  if (aviso) expect(texto).toMatch(aviso);
  else expect(texto).toBeUndefined();
});

describe('the profile', () => {
  const COLOMBIA = { id: 57, nombre: 'COLOMBIA' };
  const ITALIA = { id: 39, nombre: 'ITALIA' };

  // Builds the request for a record whose place of issue has just been chosen in the form, while
  // the other two places are left without a choice.
  async function solicitud(cambios: Partial<DatosUsuario>) {
    const itagui: Ciudad = { id: 51, nombre: 'Itagüí', codigoDane: '05360' };
    // This is a function so that each place gets its own choice. With one shared object, choosing
    // the place of issue would also fill the other two.
    const lugar = () =>
      eleccionCiudad({
        funConsultarDepartamento: async () => ({ listadoDepartamentos: [] }),
        // The stub returns the very object that is chosen below. `solicitudDe` looks for the
        // chosen city among the options with `===`, so an equal copy would not be found.
        funConsultarCiudadesPorDepartamento: async () => ({ listadoCiudades: [itagui] }),
      });
    const expedicion = lugar();
    // The department comes first, because the list of cities depends on it.
    await expedicion.departamento.elegir({ id: 5, nombre: 'Antioquia' });
    await expedicion.ciudad.elegir(itagui);
    const perfil = leerPerfil(datos(cambios));
    return solicitudDe(perfil, { expedicion, nacimiento: lugar(), residencia: lugar() });
  }

  it('is sent with the dates and places of the form', async () => {
    // The dates come back as they were stored, although the profile holds them as "yyyy-MM-dd" in
    // between: "12/05/1990" becomes "1990-05-12" and then "12/05/1990" again.
    expect(await solicitud({})).toMatchObject({
      fechaNacimiento: '12/05/1990',
      fechaExpedicion: '20/05/2008',
      fechaVencimientoPasaporte: null,
      ciudadExpedicion: { id: 51, departamento: { id: 5 } },
      paisId: 57,
      generoId: 2,
    });
  });

  it('is sent without a document type if the record has none', async () => {
    const tipoDocumento = { id: 0, codigo: '', nombre: '' };
    // `solicitudDe` sets both keys to `undefined`, and `toHaveProperty` would still find them. The
    // trip through JSON drops them, as happens when the request is sent as JSON.
    const enviada = JSON.parse(JSON.stringify(await solicitud({ tipoDocumento })));
    expect(enviada).not.toHaveProperty('tipoDocumentoId');
    expect(enviada).not.toHaveProperty('codigoTipoDocumento');
  });

  // Itagüí is chosen in all three cases. It is used only when the stored place is empty, and the
  // country of a foreign document goes before both.
  it.each<[string, Partial<DatosUsuario>, string]>([
    ['the stored place', {}, 'Cali'],
    ['the chosen city if none was stored', { lugarExpedicion: '' }, 'Itagüí'],
    ['the country of a foreign document', { tipoDocumento: PA, pais: ITALIA }, 'ITALIA'],
  ])('is sent with this place of issue: %s', async (_caso, cambios, esperado) => {
    expect((await solicitud(cambios)).lugarExpedicion).toBe(esperado);
  });

  it('offers only the adult card to a minor who comes of age, even if its id is a text', () => {
    // `leerPerfil` compares the ids as numbers, so the text "1" is kept and the id 2 of the other
    // card is dropped.
    const listadoTiposDocumento = [TI, { ...CC, id: '1' }];
    const perfil = leerPerfil(datos({ listadoTiposDocumento }));
    expect(perfil.listadoTiposDocumento.map(({ codigo }) => codigo)).toEqual(['CC']);
  });

  it('offers a citizen only Colombia as the country', () => {
    // The list of countries is the same for both documents, so only the document type can make the
    // difference.
    const paises = (tipoDocumento: typeof CC) =>
      leerPerfil(datos({ tipoDocumento, listadoPaises: [COLOMBIA, ITALIA] })).listadoPaises;
    expect([paises(CC), paises(CE)]).toEqual([[COLOMBIA], [COLOMBIA, ITALIA]]);
  });
});
