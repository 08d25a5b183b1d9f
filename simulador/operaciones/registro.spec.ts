/*
 * Runs sign-up, profile updates and PIN recovery against the simulator by sending requests through
 * `prueba.app`. The tests look at the status and the decrypted value of an answer, then confirm
 * the effect with a second request, such as a login or a new profile query. Order matters within a
 * test, because each step relies on what the steps before it stored.
 */
import { expect, test } from 'vitest';
import { cifrarPin } from '../conversar';
import { haceAnios } from '../fechas';
import { conSimulador } from '../prueba';

const prueba = conSimulador();

/**
 * Both dates are relative to today, so the customer stays 25 years old whenever the test runs.
 */
const nuevo = {
  primerNombre: 'Nadia',
  segundoNombre: '',
  primerApellido: 'Nueva',
  segundoApellido: '',
  tipoDocumentoId: 1,
  identificacion: '1099999999',
  fechaVencimientoPasaporte: null,
  email: 'nadia@ejemplo.co',
  celular: '3019999999',
  fechaExpedicion: haceAnios(2),
  numero: '3019999999',
  clave: cifrarPin('7391'),
  identificadorFisico: 'equipo-de-prueba',
  ciudadNacimiento: null,
  deptoNacimiento: null,
  fechaNacimiento: haceAnios(25),
  aceptaTerminosCondiciones: 'S',
  aceptaPoliticaTratamientoDatos: 'S',
  aceptacionComercial: 'N',
  departamentoRegistro: 'Bogotá D.C.',
  ciudadRegistro: 'Bogotá',
};

test('a new customer signs up and logs in, but nobody else can use the same document or e-mail', async () => {
  await prueba.app.ficha(nuevo.numero);
  const registrar = (datos: object) => prueba.app.pedir('/api/usuario/registrar-usuario', datos);
  expect((await registrar(nuevo)).estado).toBe(200);
  expect(await prueba.app.entrar(nuevo.numero, '7391')).toMatchObject({
    loginExitoso: true,
    dispositivoRegistrado: true,
  });
  // Only the phone number differs here, so the document causes the 409. The next request changes
  // the document too, which leaves the e-mail as the only clash.
  const otro = { ...nuevo, numero: '3018888888' };
  expect((await registrar(otro)).estado).toBe(409);
  expect((await registrar({ ...otro, identificacion: '1099999998' })).estado).toBe(409);
});

test('an adult customer is asked to replace the ID card of a minor', async () => {
  const numero = '3007778888';
  await prueba.app.entrar(numero);
  const perfil = (await prueba.app.pedir('/api/usuario/consultar-datos-usuario', '')).valor;
  expect(perfil).toMatchObject({ actualizarTI: false, debeActualizarDatos: true });
  // The profile from the server is sent back as the form. It already holds the cities as records
  // with an id and a department, which the update demands.
  const datos = {
    ...perfil,
    tipoDocumentoId: 2,
    codigoTipoDocumento: 'TI',
    generoId: 2,
    paisId: 57,
  };
  const guardar = async (cambio: object) =>
    (await prueba.app.pedir('/api/usuario/actualizar-datos-usuario', { ...datos, ...cambio }))
      .valor;
  // An adult birth date with type 2 sets the notice and stores nothing else, so the text 'true' is
  // the whole answer.
  expect(await guardar({})).toEqual({ mensaje: 'true' });
  const aviso = (await prueba.app.pedir('/api/usuario/consultar-datos-usuario', '')).valor;
  expect(aviso['actualizarTI']).toBe(true);
  // Type 1 skips the notice, so this update is stored in full and clears `actualizarTI`. Gender 2
  // from `datos` is stored as well, which `debeActualizarDatos` needs.
  await guardar({ tipoDocumentoId: 1, codigoTipoDocumento: 'CC', fechaExpedicion: haceAnios(0) });
  expect((await prueba.app.pedir('/api/usuario/consultar-datos-usuario', '')).valor).toMatchObject({
    tipoDocumento: { codigo: 'CC' },
    actualizarTI: false,
    debeActualizarDatos: false,
  });
});

test('a customer gets a new PIN only after entering the one-time code', async () => {
  const dispositivo = { numero: '3002223333', identificadorFisico: 'x', plataforma: 'web' };
  const guardar = async () => {
    const solicitud = { numeroBilletera: '3002223333', nuevaContrasena: cifrarPin('9513') };
    const { valor } = await prueba.app.pedir('/api/billetera/recuperar-contrasena', solicitud);
    return valor['estadoCambioContrasena'];
  };
  await prueba.app.pedir('/api/usuario/valida-correo-usuario', {
    ...dispositivo,
    correoElectronico: 'gloria@ejemplo.co',
  });
  await prueba.app.ficha('3002223333');
  // The code has been requested but not entered yet, so the PIN must stay as it was.
  expect(await guardar()).toBe(false);
  const { codigo } = (await prueba.app.mundo('codigo?numero=3002223333')) as { codigo: string };
  await prueba.app.pedir('/api/general/valida-codigo-activacion', {
    ...dispositivo,
    tipoRegistro: 'RCO',
    codigoVerificacion: codigo,
  });
  expect(await guardar()).toBe(true);
  expect((await prueba.app.entrar('3002223333', '9513'))['loginExitoso']).toBe(true);
});
