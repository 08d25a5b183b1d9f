import { afterAll, beforeAll, beforeEach, vi } from 'vitest';
import { conversar } from './conversar';
import { iniciarServidor, type Simulador } from './servidor';

/** Starts a simulator for the tests of one file. Its data are reset before each test. */
export function conSimulador(carpeta = '.') {
  const prueba = {} as { simulador: Simulador; app: ReturnType<typeof conversar> };
  beforeAll(async () => {
    vi.spyOn(console, 'log').mockReturnValue();
    vi.spyOn(console, 'error').mockReturnValue();
    prueba.simulador = await iniciarServidor({ puerto: 0, carpeta });
  });
  beforeEach(async () => {
    prueba.app = conversar(prueba.simulador.puerto);
    await prueba.app.mundo('reiniciar', {});
  });
  afterAll(() => prueba.simulador.cerrar());
  return prueba;
}
