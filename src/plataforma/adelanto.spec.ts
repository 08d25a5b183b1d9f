/*
 * Runs the download with fake timers and a registry whose loaders record their names, so the order
 * and the stopping point can be read from `traidas`.
 */
import { TestBed } from '@angular/core/testing';
import { Adelanto } from './adelanto';
import { Cargando } from './cargando';
import { EntradaRegistro, REGISTRO } from './paginas';

it('loads the pages one after another, and only while no request is running', async () => {
  vi.useFakeTimers();
  const traidas: string[] = [];
  const entrada = (nombre: string): EntradaRegistro => ({
    nombre,
    segmento: nombre,
    cargar: async () => {
      traidas.push(nombre);
      if (nombre === 'Perdida' || nombre === 'SinRed') throw new Error('The file does not come');
      return class {};
    },
  });
  const registro = ['A', 'B', 'Perdida', 'C', 'SinRed', 'D'].map(entrada);
  TestBed.configureTestingModule({ providers: [{ provide: REGISTRO, useValue: registro }] });
  const cargando = TestBed.inject(Cargando);
  const adelanto = TestBed.inject(Adelanto);

  // An open indicator must hold back the first file, even after a second, which is many of the
  // loop's pauses.
  const espera = cargando.mostrar('');
  const hecho = adelanto.traer(['C', 'A']);
  await vi.advanceTimersByTimeAsync(1000);
  expect(traidas).toEqual([]);
  cargando.ocultar(espera);
  await vi.advanceTimersByTimeAsync(1000);
  await hecho;
  expect(traidas).toEqual(['C', 'A']);

  // A missing file doesn't stop the download of the others, but a missing server does.
  vi.spyOn(window, 'fetch')
    .mockResolvedValueOnce(new Response())
    .mockRejectedValueOnce(new TypeError('Failed to fetch'));
  // The two mocked answers are used in order: the first failed page finds the server, the second
  // doesn't.
  await adelanto.traer();
  // The first two names come from the earlier call. `D` is absent because the loop ended at
  // `SinRed`.
  expect(traidas).toEqual(['C', 'A', 'A', 'B', 'Perdida', 'C', 'SinRed']);
  vi.useRealTimers();
});
