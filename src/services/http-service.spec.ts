/*
 * Tests `HttpServiceProvider` against a fake `fetch`. `responder` queues the answers and records
 * each call in `pedidos`, `trama` wraps an answer in the encrypted form that the service decodes,
 * and `cuerpo` reads the encrypted message of a recorded request. The setup empties the session
 * and `pedidos` before each test, and the teardown checks that no loading layer is left.
 */
import { TestBed } from '@angular/core/testing';
import { conexiones } from 'src/nucleo/conexiones';
import { Cargando } from 'src/plataforma/cargando';
import { funDecryptMsj, funEncryptMsj } from 'src/plataforma/trama';
import { HttpServiceProvider } from './http-service';

/**
 * The encrypted token record takes up this many characters at the start of `message`. The
 * encrypted body follows without a separator.
 */
const LARGO_FICHA = 460;
const trama = (valor: unknown) => ({ message: funEncryptMsj(valor) });
const { URL: APP_SETTINGS } = conexiones.MICROSERVICIO_APP_SETTINGS;

let http: HttpServiceProvider;
let pedidos: { url: string; opciones: RequestInit & { headers: Record<string, string> } }[];

function responder(...respuestas: (Promise<Response> | Response)[]): void {
  vi.stubGlobal('fetch', (url: string, opciones: RequestInit) => {
    pedidos.push({ url, opciones: opciones as (typeof pedidos)[number]['opciones'] });
    return Promise.resolve(respuestas.shift());
  });
}

const cuerpo = (i = 0): string => JSON.parse(String(pedidos[i].opciones.body)).message;

beforeEach(() => {
  conexiones.REST.URL = 'https://servidor/vx-rest/';
  sessionStorage.clear();
  pedidos = [];
  http = TestBed.inject(HttpServiceProvider);
});
afterEach(() => {
  expect(TestBed.inject(Cargando).visible).toBeUndefined();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('sends the exact path, and the token before the body', async () => {
  // Months count from 0, so 11 is December and the date sent is "5/12/2027".
  vi.setSystemTime(new Date(2027, 11, 5));
  responder(Response.json(trama({ saldo: 1 })), Response.json(trama([])));
  expect(await http.post('/api/uno', { a: undefined, b: null })).toEqual({ saldo: 1 });
  sessionStorage.setItem('JWT', 'ficha');
  expect(await http.post('api/dos', '')).toEqual([]);

  expect(pedidos.map(({ url }) => url)).toEqual([
    'https://servidor/vx-rest//api/uno',
    'https://servidor/vx-rest/api/dos',
  ]);
  // Without a stored `JWT`, the template string turns `null` into the word "null".
  expect(pedidos.map(({ opciones }) => opciones.headers['Authorization'])).toEqual([
    'Bearer null',
    'Bearer ficha',
  ]);
  // The token is 50 characters of one byte each, written as two hex digits: 100.
  expect(funDecryptMsj(cuerpo().slice(0, LARGO_FICHA))).toEqual({
    date: '5/12/2027',
    token: expect.stringMatching(/^[0-9A-F]{100}$/),
  });
  expect(funDecryptMsj(cuerpo().slice(LARGO_FICHA))).toEqual({ b: null });
  expect(funDecryptMsj(cuerpo(1).slice(LARGO_FICHA))).toBe('');
});

it('removes empty values from an answer, except in records that are sent back', async () => {
  const respuesta = {
    texto: null,
    lista: [null, { a: null, b: 0 }],
    // In these three lists, the position of a record has a meaning. An empty record must keep its place.
    listaConceptos: [{ valor: 5000 }, null],
    listadoMensajes: [null, { mensaje: 'Dos' }],
    detalleTransaccion: [null, { valor: 'Dos' }],
    tercero: { email: null, telefonos: [null, 7] },
  };
  // A `Response` body can be read only once, so each request gets its own.
  responder(...Array.from({ length: 2 }, () => Response.json(trama(respuesta))));
  // These fields come out the same in both calls. `telefonos` loses its `null` even inside
  // `tercero`, because the exception covers fields, not list items.
  const listas = {
    listaConceptos: [{ valor: 5000 }, {}],
    listadoMensajes: [{}, { mensaje: 'Dos' }],
    detalleTransaccion: [{}, { valor: 'Dos' }],
    tercero: { email: null, telefonos: [7] },
  };
  expect(await http.post<{ tercero: unknown }>('/a', {}, { conNulos: ['tercero'] })).toStrictEqual({
    lista: [{ b: 0 }],
    ...listas,
  });
  expect(await http.post('/a', {}, { conNulos: true })).toStrictEqual({
    texto: null,
    lista: [{ a: null, b: 0 }],
    ...listas,
  });
});

it('fails with the message of the back end or with a connection error', async () => {
  // The last answer has status 200 but isn't JSON, so it fails only when its missing `message` is
  // decoded. That error has no `status`, while the failed `fetch` becomes status 0, so the two get
  // different titles.
  responder(
    Response.json(trama({ mensaje: 'No.' }), { status: 409 }),
    Promise.reject(new TypeError('Failed to fetch')),
    new Response('<html>'),
  );
  await expect(http.post('/a')).rejects.toMatchObject({ retorno: 1, error: { mensaje: 'No.' } });
  await expect(http.get('/a')).rejects.toMatchObject({ tituloAlerta: 'Problemas de conexión' });
  await expect(http.get('/a')).rejects.toMatchObject({ tituloAlerta: 'Error inesperado' });
});

it('uploads a file to the given address without other data of the app', async () => {
  responder(new Response(''), new Response('<Error/>', { status: 409 }));
  const archivo = new File(['hola'], 'nota.pdf', { type: 'application/pdf' });
  await http.subir('https://almacen/a?firma=1', archivo);
  expect(pedidos[0]).toMatchObject({
    url: 'https://almacen/a?firma=1',
    opciones: { method: 'PUT', body: archivo },
  });
  // `toEqual` also fails on extra headers, such as `Authorization` or `Version`, which
  // `toMatchObject` would let pass.
  expect(pedidos[0].opciones.headers).toEqual({ 'Content-Type': 'application/pdf' });
  await expect(http.subir('https://almacen/b', archivo)).rejects.toMatchObject({
    retorno: 1,
    error: { mensaje: '' },
  });
});

it('a request fails after a minute and a half', async () => {
  vi.useFakeTimers();
  // This `fetch` settles only when the timer in `enviar` aborts it.
  vi.stubGlobal(
    'fetch',
    (_url: string, { signal }: RequestInit) =>
      new Promise((_, rechazar) =>
        signal?.addEventListener('abort', () =>
          rechazar(new DOMException('Aborted', 'AbortError')),
        ),
      ),
  );
  // The handler is attached before the clock moves. Otherwise the rejection would come while
  // nothing handles it.
  const fallo = expect(http.get('/a')).rejects.toMatchObject({
    retorno: 0,
    tituloAlerta: 'Error inesperado',
  });
  await vi.advanceTimersByTimeAsync(90_000);
  await fallo;
});

it('shows the loading layer until the first of several answers arrives', async () => {
  let contestar!: (respuesta: Response) => void;
  responder(new Promise((resolver) => (contestar = resolver)), Response.json(trama(2)));
  const cargando = TestBed.inject(Cargando);
  const lenta = http.get('/lenta');
  const rapida = http.get('/rapida');
  // `enviar` shows the layer before its first `await`, so it is visible as soon as `get` returns.
  expect(cargando.visible).toBeDefined();
  await rapida;
  expect(cargando.visible).toBeUndefined();
  // The late answer finds no `indicador` and so hides nothing.
  contestar(Response.json(trama(1)));
  await lenta;
});

it('sends the three kinds of requests to the app-settings service', async () => {
  sessionStorage.setItem('JWTMSC_APP_SETTINGS', 'otra');
  // Only the login answer has its message inside `entity`. The 401 body is plain, and it reaches
  // the caller undecoded.
  responder(
    Response.json({ entity: trama('entra') }),
    Response.json(trama('pantallas')),
    Response.json(trama('noticias')),
    Response.json({ message: 'Vencida' }, { status: 401 }),
  );
  expect(await http.postMSC_APP_SETTINGS('validarLogin', { a: 1 }, true)).toBe('entra');
  expect(await http.postMSC_APP_SETTINGS('consultar-pantallas', {}, false, true)).toBe('pantallas');
  expect(await http.postMSC_APP_SETTINGS('consultarNoticias', {})).toBe('noticias');
  await expect(http.postMSC_APP_SETTINGS('consultarNoticias')).rejects.toEqual({
    status: 401,
    error: { message: 'Vencida' },
  });
  expect(
    pedidos
      .slice(0, 3)
      .map(({ url, opciones }) => [url, opciones.method, opciones.headers['Authorization']]),
  ).toEqual([
    [`${APP_SETTINGS}validarLogin`, 'POST', undefined],
    [`${APP_SETTINGS}consultar-pantallas`, 'POST', 'otra'],
    [`${APP_SETTINGS}consultarNoticias`, 'GET', 'otra'],
  ]);
  // Here `message` has no token record in front, so it is decoded whole.
  expect(funDecryptMsj(cuerpo())).toEqual({ a: 1 });
});
