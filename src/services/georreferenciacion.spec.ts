/*
 * Runs the search for the customer's place with a replaced browser position and geocoder. `situar`
 * must set up both before `ubicar` starts a search. The place found is kept in the shared
 * `contex`, so it is cleared before each test. After each test, the loading layer must be gone,
 * whether the search succeeded or failed.
 */
import { TestBed } from '@angular/core/testing';
import { contex, deleteContext, write } from 'src/nucleo/contex';
import { Cargando } from 'src/plataforma/cargando';
import { ResultadoGeocodificador } from 'src/plataforma/mapas';
import { elegirLugar, GeorreferenciacionProvider } from './georreferenciacion';

const BOGOTA = { nombreCiudad: 'Bogotá', nombreDepartamento: 'Bogotá D.C.' };
const INCONVENIENTES =
  'Estamos presentando inconvenientes. Por favor vuelve a intentar en unos minutos. ';

/**
 * The order of `nombres` counts, because `elegirLugar` reads the components by position: for level
 * 2, first the city and then the department.
 */
const resultado = (nivel: number, ...nombres: string[]): ResultadoGeocodificador => ({
  types: [`administrative_area_level_${nivel}`, 'political'],
  address_components: nombres.map((long_name) => ({ long_name })),
});

type Geolocalizar = Geolocation['getCurrentPosition'];
const enBogota: Geolocalizar = (alLlegar) =>
  alLlegar({ coords: { latitude: 4.7, longitude: -74 } } as GeolocationPosition);

/** Replaces the browser's position and the maps service. */
function situar(
  getCurrentPosition: Geolocalizar,
  resultados: ResultadoGeocodificador[] | null = [resultado(2, 'Bogotá', 'Bogotá D.C.')],
  estado = 'OK',
): void {
  // Without `configurable`, a second call of `situar` would throw, because the property could not
  // be defined again.
  Object.defineProperty(navigator, 'geolocation', {
    configurable: true,
    value: { getCurrentPosition },
  });
  window.google = {
    maps: {
      Geocoder: class {
        geocode(_consulta: unknown, responder: (r: typeof resultados, e: string) => void): void {
          responder(resultados, estado);
        }
      },
    } as unknown as NonNullable<Window['google']>['maps'],
  };
}

const ubicar = (recalcular?: boolean) =>
  TestBed.inject(GeorreferenciacionProvider).obtenerGeorreferenciacion(recalcular);

beforeEach(() => deleteContext());
afterEach(() => {
  expect(TestBed.inject(Cargando).visible).toBeUndefined();
  vi.useRealTimers();
});

it('finds the place only once in a session', async () => {
  situar(enBogota);
  expect(await ubicar()).toEqual(BOGOTA);
  expect(contex).toMatchObject({ latitud: 4.7, longitud: -74, ciudad: 'Bogotá' });
  // From here on, a request for the position fails the test, so the second answer can only come
  // from `contex`.
  situar(() => expect.fail('asked again'));
  expect(await ubicar()).toEqual(BOGOTA);
});

it('rejects once after the customer has moved, and then accepts the new place', async () => {
  // Cali plays the earlier place. The first call stores Bogotá before it rejects, so the second
  // one compares Bogotá with Bogotá and succeeds.
  write('ciudad', 'Cali');
  write('departamento', 'Valle del Cauca');
  situar(enBogota);
  await expect(ubicar(true)).rejects.toEqual({
    mensaje: 'Hemos detectado que cambiaste de ubicacion es necesario que reinices la operación.',
  });
  expect(await ubicar(true)).toEqual(BOGOTA);
});

it('gives up after a minute and ignores a later position', async () => {
  vi.useFakeTimers();
  let responder: PositionCallback | undefined;
  situar((alLlegar) => (responder = alLlegar));
  // The expectation is attached before the clock moves. Otherwise the promise would reject with no
  // handler and be reported as an unhandled rejection.
  const fallo = expect(ubicar()).rejects.toEqual({ mensaje: INCONVENIENTES });
  await vi.advanceTimersByTimeAsync(60_000);
  await fallo;
  // The position arrives after the search was aborted, so neither the coordinates nor the city may
  // reach `contex`.
  enBogota(responder!);
  await vi.runAllTimersAsync();
  expect(contex).toMatchObject({ latitud: '', ciudad: '' });
});

// The rows follow the order of the search: position, geocoder, choice of the place. An empty list
// with the status "OK" gets as far as `elegirLugar`, while the same list with "ZERO_RESULTS" is
// stopped before it.
it.each<[string, () => void, string | RegExp]>([
  ['a refused permission', () => situar((_, fallar) => fallar?.({ code: 1 } as never)), /permiso/],
  ['another error', () => situar((_, fallar) => fallar?.({ code: 2 } as never)), INCONVENIENTES],
  ['no answer of the geocoder', () => situar(enBogota, null), /^No se pudo obtener la ciudad/],
  ['a bad status', () => situar(enBogota, [], 'ZERO_RESULTS'), /^No se pudo obtener la ciudad/],
  ['no place', () => situar(enBogota, []), /^Lo sentimos, no fue posible obtener/],
])('%s has its own message', async (_caso, preparar, mensaje) => {
  preparar();
  await expect(ubicar()).rejects.toEqual({ mensaje: expect.stringMatching(mensaje) });
});

it('pedirPosicion gives up after a minute', async () => {
  vi.useFakeTimers();
  situar(() => undefined);
  const posicion = TestBed.inject(GeorreferenciacionProvider).pedirPosicion();
  // The time limit is the same as for the whole search, but `coordenadas` catches its error and
  // replaces the message.
  const fallo = expect(posicion).rejects.toEqual({
    mensaje: expect.stringMatching(/^Ocurrió un error obteniendo su posición/),
  });
  await vi.advanceTimersByTimeAsync(60_000);
  await fallo;
});

it('loads the maps script again after it failed to load', async () => {
  situar(enBogota);
  const { google } = window;
  delete window.google;
  // The script is requested only once the position is known, so the test has to wait for its
  // element.
  const guion = () => vi.waitUntil(() => document.getElementById('mapas'));

  const fallo = expect(ubicar()).rejects.toEqual({
    mensaje: 'Por favor valida tu conexión a internet.',
  });
  (await guion()).dispatchEvent(new Event('error'));
  await fallo;

  const lugar = ubicar();
  const otroIntento = await guion();
  // The geocoder must be back before the `load` event, because the search goes on to use it as
  // soon as the script counts as loaded.
  window.google = google;
  otroIntento.dispatchEvent(new Event('load'));
  expect(await lugar).toEqual(BOGOTA);
});

// In the first row, the last entry of level 2 wins over an earlier one and over a later entry of
// level 1. In the third, "Leticia" comes without a department, so the entry of level 1 is used.
it.each([
  [
    [resultado(2, 'Bello', 'Antioquia'), resultado(2, 'Cali', 'Valle'), resultado(1, 'Valle')],
    'Cali, Valle',
  ],
  [[resultado(1, 'Amazonas', 'Colombia'), resultado(0, 'Colombia')], 'Amazonas, Amazonas'],
  [[resultado(2, 'Leticia'), resultado(1, 'Amazonas')], 'Amazonas, Amazonas'],
  [[resultado(0, 'Colombia')], 'undefined, undefined'],
])('picks the place from %j', (resultados, lugar) => {
  const elegido = elegirLugar(resultados);
  expect(`${elegido?.nombreCiudad}, ${elegido?.nombreDepartamento}`).toBe(lugar);
});
