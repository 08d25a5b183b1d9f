/*
 * Runs the simulator on a temporary folder with a one-page app and checks log-in, sessions,
 * attempt limits, forced answers and file serving. One server lasts for the whole file, but the
 * data are reset and the client is replaced before each test, so no test relies on another. Tests
 * act as the app through `pedir` and `entrar`, and steer or inspect the simulator through `mundo`.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { conSimulador } from './prueba';

/**
 * Created while the file loads, because `conSimulador` below needs the path as an argument, before
 * its hooks run.
 */
const carpeta = mkdtempSync(join(tmpdir(), 'simulador-'));
writeFileSync(join(carpeta, 'index.html'), '<!doctype html><head></head><p>Hola');
afterAll(() => rmSync(carpeta, { recursive: true }));
const prueba = conSimulador(carpeta);

test('a customer sees the balance after the log-in, and gets a 401 before it', async () => {
  const inicio = () =>
    prueba.app.pedir('/api/usuario/init-pantalla-inicio', { numero: '3001234567' });
  expect((await inicio()).estado).toBe(401);
  expect(await prueba.app.entrar()).toMatchObject({
    loginExitoso: true,
    dispositivoRegistrado: true,
  });
  expect((await inicio()).valor).toMatchObject({ saldo: '185000', saldoCongelado: '0' });
});

test('a restarted simulator continues the saved sessions', async () => {
  await prueba.app.entrar();
  const guardado = prueba.simulador.mundo.guardar();
  // The reset drops the session, so the 401 proves that the later 200 comes from `retomar` alone.
  await prueba.app.mundo('reiniciar', {});
  const datos = () => prueba.app.pedir('/api/usuario/consultar-datos-usuario', '');
  expect((await datos()).estado).toBe(401);
  prueba.simulador.mundo.retomar(guardado);
  expect((await datos()).estado).toBe(200);
});

test('three wrong PINs block the wallet, even for the right PIN', async () => {
  const intentos = [];
  for (const pin of ['1111', '1111', '1111', '2580']) {
    intentos.push((await prueba.app.entrar('3001234567', pin))['intentosRestantes']);
  }
  // The fourth value belongs to the right PIN: it still reports 0 attempts left.
  expect(intentos).toEqual([2, 1, 0, 0]);
  expect((await prueba.app.entrar())['loginExitoso']).toBe(false);
});

test('a test can set the next answers of an operation and read all requests in order', async () => {
  const ruta = 'api/general/validar-version';
  await prueba.app.mundo('respuesta', {
    ruta,
    estado: 505,
    cuerpo: { mensaje: 'Actualiza' },
    veces: 2,
  });
  // With `veces: 2` the counter goes 2, 1, 0 and the entry is removed, so the third request
  // reaches the real operation.
  const estados = [];
  for (let i = 0; i < 3; i++) estados.push((await prueba.app.pedir(`/${ruta}`, {})).estado);
  expect(estados).toEqual([505, 505, 200]);
  expect(await prueba.app.mundo('peticiones')).toEqual(
    estados.map((estado) => ({ ruta: `/${ruta}`, cuerpo: {}, estado })),
  );
});

test('status 0 carries out the operation and then cuts the connection', async () => {
  await prueba.app.entrar();
  await prueba.app.mundo('respuesta', { ruta: '/api/autenticacion/salir', estado: 0 });
  await expect(prueba.app.pedir('/api/autenticacion/salir', {})).rejects.toThrow();
  // The 401 shows that the log-out took effect although its answer never arrived.
  expect((await prueba.app.pedir('/api/usuario/consultar-datos-usuario', '')).estado).toBe(401);
});

test('the customer has three attempts to enter a one-time code', async () => {
  const dispositivo = { numero: '3001112222', identificadorFisico: 'otro' };
  await prueba.app.entrar('3001112222');
  await prueba.app.pedir('/api/general/generar-codigo', {
    ...dispositivo,
    plataforma: 'web',
    tipoRegistro: 'DIS',
  });
  const { codigo } = (await prueba.app.mundo('codigo?numero=3001112222')) as { codigo: string };
  const validar = (codigoVerificacion: string) =>
    prueba.app.pedir('/api/general/valida-codigo-activacion', {
      ...dispositivo,
      tipoRegistro: 'DIS',
      codigoVerificacion,
    });
  expect((await validar('xxxx')).estado).toBe(409);
  expect((await validar('xxxx')).estado).toBe(409);
  expect((await validar('xxxx')).valor).toEqual({ intentos: 0 });
  // Even the right code fails once the attempts are used up.
  expect((await validar(codigo)).valor).toEqual({ intentos: 0 });
});

// The encoded slashes keep `fetch` from collapsing the `..` parts, so the server itself has to
// refuse the decoded path. The last path is cut-off UTF-8: `decodeURIComponent` throws a
// `URIError`, which becomes a 400.
test.each([
  ['/', 200],
  ['/index.html', 200],
  ['/assets/imgs/confeti.png', 200],
  ['/nada.js', 404],
  ['/..%2f..%2f..%2fetc%2fpasswd', 404],
  ['/%E0%A4%A', 400],
])('a request for the file %s gets the status %i', async (ruta, estado) => {
  expect((await fetch(`http://127.0.0.1:${prueba.simulador.puerto}${ruta}`)).status).toBe(estado);
});
