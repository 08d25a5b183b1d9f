/*
 * Checks that `enDuda` notices a charge deleted while it waits.
 */
import { cobros, enDuda } from './cobros';

it('a charge that another tab deletes just after releasing its lock is not reported', async () => {
  const [contado, perdido] = [1, 2].map((id) => ({ id, numero: '', cuando: id, mensaje: '' }));
  for (const cobro of [contado, perdido]) cobros.guardar(cobro);
  // This runs within the 200 ms before `enDuda` looks the charge up.
  setTimeout(() => cobros.olvidar(contado));
  expect(await enDuda([contado, perdido])).toEqual([perdido]);
  cobros.olvidar(perdido);
});
