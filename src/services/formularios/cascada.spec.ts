/*
 * Tests a chain of choices whose requests overlap, fail or arrive out of order. Most tests take
 * their chain from `crear`, where each request adds an entry to `pedidos` and stays open until the
 * test calls `llegar` or `fallar`. The index in `pedidos` is thus the order of the requests, not
 * the level in the chain.
 */
import { Eslabon } from './cascada';

/** Department, city and agency. Each test decides when their lists arrive. */
function crear() {
  const pedidos: { de: string; llegar(...lista: string[]): void; fallar(): void }[] = [];
  const pedir = (de: string) =>
    new Promise<string[]>((llegar, rechazar) =>
      pedidos.push({
        de,
        llegar: (...lista) => llegar(lista),
        fallar: () => rechazar(new Error('Sin red')),
      }),
    );
  const departamento = new Eslabon<string>();
  // Each link registers itself with the one before it, so the earlier link must exist first.
  const ciudad = new Eslabon(departamento, pedir);
  const agencia = new Eslabon(ciudad, pedir);
  return { departamento, ciudad, agencia, pedidos };
}

it('a new choice clears the lists that depend on it', async () => {
  const { departamento, ciudad, agencia, pedidos } = crear();
  const boyaca = departamento.elegir('Boyacá');
  pedidos[0].llegar('Tunja', 'Duitama');
  await boyaca;
  const tunja = ciudad.elegir('Tunja');
  pedidos[1].llegar('Centro');
  await tunja;
  // The last link has no next list to load, so this sends no request.
  await agencia.elegir('Centro');
  expect([ciudad.opciones, agencia.elegida]).toEqual([['Tunja', 'Duitama'], 'Centro']);

  // Not awaited, because the later lists must be empty before the new answer arrives.
  void departamento.elegir('Huila');
  expect([ciudad, agencia]).toMatchObject([
    { opciones: [], elegida: undefined },
    { opciones: [], elegida: undefined },
  ]);
});

it('uses only the answer to the latest choice, even if the department is the same', async () => {
  const { departamento, ciudad, pedidos } = crear();
  const elecciones = ['Boyacá', 'Huila', 'Boyacá'].map((nombre) => departamento.elegir(nombre));
  // The newest request is answered first. The late failure must end as false, since a rejection
  // would make `Promise.all` throw.
  pedidos[2].llegar('Tunja');
  pedidos[0].llegar('Una lista vieja');
  pedidos[1].fallar();
  expect(await Promise.all(elecciones)).toEqual([false, false, true]);
  expect(departamento.elegida).toBe('Boyacá');
  expect(ciudad).toMatchObject({ opciones: ['Tunja'], hayRespuesta: true });
});

it('ignores the agencies of a city after the department has changed', async () => {
  const { departamento, ciudad, agencia, pedidos } = crear();
  const tunja = ciudad.elegir('Tunja');
  void departamento.elegir('Huila');
  pedidos[0].llegar('Centro');
  expect([await tunja, agencia.opciones]).toEqual([false, []]);
});

it('treats a missing list as an empty list', async () => {
  const departamento = new Eslabon<string>();
  const ciudad = new Eslabon(departamento, async () => undefined);
  expect([await departamento.elegir('Boyacá'), ciudad.opciones]).toEqual([true, []]);
});

it('requests the first options until they arrive, and reports a failure to only one caller', async () => {
  const respuestas = [Promise.reject(new Error('Sin red')), Promise.resolve(['Boyacá'])];
  const pedir = vi.fn(() => respuestas.shift()!);
  const departamento = new Eslabon(undefined, pedir);
  const aLaVez = [departamento.cargar(), departamento.cargar()];
  await expect(aLaVez[0]).rejects.toThrow('Sin red');
  // The second caller shared the failed request but gets the list as it stands, still empty.
  expect(await aLaVez[1]).toEqual([]);
  expect([await departamento.cargar(), await departamento.cargar()]).toEqual([
    ['Boyacá'],
    ['Boyacá'],
  ]);
  // Four calls make two requests: the first two share the failed one, the third tries again and
  // the fourth finds the list filled.
  expect(pedir).toHaveBeenCalledTimes(2);
});

it('clears a choice whose options failed to load, so that it can be made again', async () => {
  const { departamento, pedidos } = crear();
  const eleccion = departamento.elegir('Boyacá');
  pedidos[0].fallar();
  // The cities failed to load, yet the error reaches whoever chose the department.
  await expect(eleccion).rejects.toThrow('Sin red');
  expect(departamento.elegida).toBeUndefined();
});
