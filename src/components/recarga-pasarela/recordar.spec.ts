import { recordar } from './recordar';

it('repeats the request until it gets an answer, and then keeps the answer', async () => {
  const respuestas = [Promise.reject(new Error('no network')), Promise.resolve(undefined)];
  let veces = 0;
  const preguntar = recordar(() => respuestas[veces++] ?? Promise.resolve(veces));
  await expect(preguntar()).rejects.toThrow('no network');
  // Calls at the same time share one request, even if it brings no answer.
  expect(await Promise.all([preguntar(), preguntar()])).toEqual([undefined, undefined]);
  expect(await Promise.all([preguntar(), preguntar()])).toEqual([3, 3]);
});
