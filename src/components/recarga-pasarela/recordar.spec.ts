import { recordar } from './recordar';

it('repeats the request until it gets an answer, and then keeps the answer', async () => {
  const respuestas = [Promise.reject(new Error('no network')), Promise.resolve(undefined)];
  let veces = 0;
  const preguntar = recordar(() => respuestas[veces++] ?? Promise.resolve(veces));
  await expect(preguntar()).rejects.toThrow('no network');
  expect(await preguntar()).toBeUndefined();
  // The second one doesn't wait for the first, and finds the same answer.
  expect(await Promise.all([preguntar(), preguntar()])).toEqual([3, 3]);
});
