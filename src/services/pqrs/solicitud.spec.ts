/*
 * Checks how a customer's data and choices become the body of a complaint request and the details
 * shown afterwards. The fixture `usuario` goes through `solicitante`, whose result then feeds
 * `detalleSolicitud` and `solicitudPqrs`. The three functions only build objects, so nothing has
 * to be mocked.
 */
import { detalleSolicitud, eleccionVacia, solicitante, solicitudPqrs } from './solicitud';

const CELULAR = '3001234567';
/**
 * The first name has 35 letters to exceed the limit of 30, and `*` marks the fields that must come
 * out empty.
 */
const usuario = {
  nombres: `${'A'.repeat(35)} MARÍA JOSÉ`,
  primerApellido: 'EJEMPLO',
  segundoApellido: '*',
  telefono: '*',
  usuarioEmail: 'a@ejemplo.co',
  direccion: '*',
  usuarioIdentificacion: '1012345678',
  nombreDocumento: 'Cédula',
  tipoDocumentoId: 9,
  codigoDocumento: 'CC',
};

it('splits the names of the customer, and uses the document types of the complaints', () => {
  // Two types are called CC. The expected id 3 shows that the last match wins over id 2 and over
  // the customer's own 9.
  const tipos = [
    { id: 1, nombreCorto: 'TI' },
    { id: 2, nombreCorto: 'CC' },
    { id: 3, nombreCorto: 'CC' },
  ];
  expect(solicitante(usuario, CELULAR, tipos)).toMatchObject({
    primerNombre: 'A'.repeat(30),
    segundoNombre: 'MARÍA',
    segundoApellido: '',
    telefono: '',
    direccion: '',
    tipoDocumentoId: 3,
  });
  expect(solicitante({ ...usuario, nombres: 'ANA' }, CELULAR)).toMatchObject({
    segundoNombre: '',
    tipoDocumentoId: 9,
  });
  // Spread over `usuario`, these values replace the fixture's and exercise the path for missing
  // fields.
  const falta = undefined;
  const sinDatos = { nombres: falta, segundoApellido: falta, telefono: falta, direccion: falta };
  expect(solicitante({ ...usuario, ...sinDatos }, CELULAR)).toMatchObject({
    primerNombre: '',
    segundoApellido: '',
    telefono: '',
    direccion: '',
    email: 'a@ejemplo.co',
  });
});

it('shows the data of the request if the answer lacks them', () => {
  const eleccion = { ...eleccionVacia(), describirSolicitud: 'No llegó.' };
  const quien = solicitante(usuario, CELULAR);
  expect(detalleSolicitud(undefined, quien, eleccion)).toMatchObject({
    numeroIdentificacion: '1012345678',
    nombres: 'A'.repeat(30),
    comentario: 'No llegó.',
  });
  expect(detalleSolicitud({ id: 7, comentario: 'OTRO' }, quien, eleccion)).toMatchObject({
    numeroCaso: 7,
    comentario: 'OTRO',
  });
});

it('leaves out fields without a choice', () => {
  const datos = {
    uuid: 'u',
    quien: solicitante(usuario, CELULAR),
    lugar: { pais: { id: 57 }, departamento: { id: 5 }, ciudad: { id: 5001 } },
    captcha: 'x',
  };
  // The trip through JSON drops keys whose value is `undefined`. Without it, `pin` would still
  // exist as a key and the check below would fail.
  const enviada = (eleccion: Partial<ReturnType<typeof eleccionVacia>>) =>
    JSON.parse(
      JSON.stringify(solicitudPqrs({ ...datos, eleccion: { ...eleccionVacia(), ...eleccion } })),
    );
  const sinElegir = enviada({});
  for (const campo of ['areaCode', 'userType', 'pin']) expect(sinElegir).not.toHaveProperty(campo);
  const opcion = { id: 4, descripcion: 'Cuatro' };
  expect(enviada({ indicativo: opcion, solicitante: opcion, pin: '' })).toMatchObject({
    areaCode: { id: 4 },
    userType: { id: 4 },
    pin: '',
  });
});
