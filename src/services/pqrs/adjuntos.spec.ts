/*
 * Tests the check of chosen files and the `Adjuntos` class, which tracks uploads. The fake service
 * keeps the names of arrived files in `guardados` and lists them as the back end would. Each fake
 * upload hangs until the test settles it through `envios`, so the tests decide the order in which
 * files arrive or fail.
 */
import { Adjuntos, MAXIMO, reparoDeArchivos } from './adjuntos';

const archivo = (name: string, size: number, type = 'application/pdf') =>
  ({ name, size, type }) as File;

// In the last row the wrong type belongs to the second file, named `b.pdf`, so the row passes only
// if later files are checked too, and by `type` rather than by name.
it.each([
  ['the largest allowed file', [archivo('a', MAXIMO)], undefined],
  ['a file of one byte more', [archivo('a', MAXIMO + 1)], 'supere los 15 MB'],
  ['a file of an invalid type', [archivo('a', 1), archivo('b.pdf', 1, 'text/plain')], 'formato'],
])('checks %s', (_caso, archivos, reparo) => {
  const texto = reparoDeArchivos(archivos);
  if (reparo) expect(texto).toContain(reparo);
  else expect(texto).toBeUndefined();
});

describe('files that are uploading', () => {
  /** The uploads that are running, by file name. Each one waits until the test ends it. */
  let envios: Record<string, { resolve: () => void; reject: (fallo: unknown) => void }>;
  let guardados: string[];
  let fallos: unknown[];
  let adjuntos: Adjuntos;

  beforeEach(() => {
    envios = {};
    guardados = [];
    fallos = [];
    const servicio = {
      funAdjuntarArchivo: async ({ nombresArchivos }: { nombresArchivos: string[] }) => ({
        urlsArchivos: nombresArchivos
          .filter((nombre) => nombre !== 'sin dirección')
          .map((nombreArchivo) => ({ nombreArchivo, url: '' })),
      }),
      funCargarArchivosAmazon: async (_url: string, { name }: File) => {
        await new Promise<void>((resolve, reject) => (envios[name] = { resolve, reject }));
        guardados.push(name);
      },
      funConsultarArchivosAdjuntos: async () => ({
        listaArchivos: guardados.map((nombre) => ({ id: nombre, nombre })),
      }),
      funRemoverArchivo: async ({ id }: { id: string | number }) => {
        guardados = guardados.filter((nombre) => nombre !== id);
      },
    };
    adjuntos = new Adjuntos(servicio, 'u', (fallo) => fallos.push(fallo));
  });

  const nombres = () => adjuntos.lista?.map(({ nombre }) => nombre);
  // The timer fires after the pending promise steps, so by then the fake uploads have started and
  // filled `envios`.
  const enPaz = () => new Promise((listo) => setTimeout(listo));

  it('appear in the list as soon as they arrive', async () => {
    const lote = adjuntos.subir([archivo('lento', 1), archivo('ultimo', 1)]);
    await enPaz();
    // `ultimo` has the last upload address, so its arrival refreshes the list while `lento` is
    // still running.
    envios['ultimo'].resolve();
    await enPaz();
    expect(nombres()).toEqual(['ultimo']);
    envios['lento'].resolve();
    await lote;
    expect(nombres()).toEqual(['ultimo', 'lento']);
  });

  it('count towards the size limit until they are removed or fail to upload', async () => {
    const otro = [archivo('otro', MAXIMO / 2 + 1)];
    const lote = adjuntos.subir([archivo('medio', MAXIMO / 2)]);
    const malo = adjuntos.subir([archivo('malo', 10), archivo('sin dirección', 10)]);
    await enPaz();
    // Called while both batches run: a finished batch leaves the set, and an empty set would give
    // true.
    const llegaron = adjuntos.llegaron();
    expect(adjuntos.caben(otro)).toBe(false);

    envios['malo'].reject('se cortó');
    envios['medio'].resolve();
    await Promise.all([lote, malo]);
    expect(fallos).toEqual([expect.objectContaining({ retorno: 1 }), 'se cortó']);
    expect(await llegaron).toBe(false);
    expect(nombres()).toEqual(['medio']);
    // `medio` takes half the limit, so another half fits exactly, while `otro` is one byte too
    // large.
    expect(adjuntos.caben([archivo('justo', MAXIMO / 2)])).toBe(true);
    expect(adjuntos.caben(otro)).toBe(false);

    await adjuntos.quitar({ id: 'medio', nombre: 'medio' });
    expect(adjuntos.caben(otro)).toBe(true);
  });
});
