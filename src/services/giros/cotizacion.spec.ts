/*
 * Checks that `Cotizacion` keeps a cost only for the current amount, doesn't repeat a request that
 * is still running, and drops results for earlier amounts. The tests settle the promises by hand,
 * so they decide in which order answers and failures arrive.
 */
import { Cotizacion } from './cotizacion';

/** The requests stay open until the test calls `responder` or `negar`. */
function cotizacionDePrueba() {
  const preguntas: { valor: number; responder: (costo: object) => void; negar: () => void }[] = [];
  const cotizacion = new Cotizacion<object>(
    (valor) =>
      new Promise((responder, falla) =>
        preguntas.push({ valor, responder, negar: () => falla(new Error('no')) }),
      ),
  );
  const pedir = (valor: number) => {
    cotizacion.valor = valor;
    return cotizacion.pedir();
  };
  return { cotizacion, preguntas, pedir };
}

it('has a cost only for the current amount, even if an old answer comes late', async () => {
  const { cotizacion, preguntas, pedir } = cotizacionDePrueba();
  const vieja = pedir(5000);
  const nueva = pedir(9000);
  // The newer request is answered first, so the late answer for 5000 arrives when 9000 already has
  // its cost, and must not replace it.
  preguntas[1].responder({ de: 9000 });
  preguntas[0].responder({ de: 5000 });
  await Promise.all([vieja, nueva]);
  expect(cotizacion.costo).toEqual({ de: 9000 });
  cotizacion.valor = 5000;
  expect(cotizacion.costo).toBeUndefined();
});

it('sends one request for an amount, and another one after a failure', async () => {
  const { cotizacion, preguntas, pedir } = cotizacionDePrueba();
  const primera = pedir(5000);
  // Returns at once because `enCurso` is still true. A second request would leave this await
  // hanging, since nothing has been answered yet.
  await cotizacion.pedir();
  expect(preguntas).toHaveLength(1);
  preguntas[0].negar();
  await expect(primera).rejects.toThrow('no');
  void cotizacion.pedir();
  expect(preguntas).toHaveLength(2);
});

it('ignores a failure for an earlier amount', async () => {
  const { cotizacion, preguntas, pedir } = cotizacionDePrueba();
  const primera = pedir(5000);
  cotizacion.valor = 0;
  preguntas[0].negar();
  await expect(primera).resolves.toBeUndefined();
});
