import { afterAll, beforeAll, beforeEach, vi } from 'vitest';
import { conversar } from './conversar';
import { iniciarServidor, type Simulador } from './servidor';

/** A stand-in of its own for a test file, with the world as at the start before each test. */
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
