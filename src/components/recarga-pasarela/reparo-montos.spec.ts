/*
 * Checks that both limits are themselves allowed amounts, that two different amounts are refused,
 * and how the limit appears in the notice.
 */
import { reparoDeMontos } from './reparo-montos';

const DEL_SERVIDOR = { minimo: 10_000, maximo: 1_000_000 };
/**
 * Without `maximo` there is no upper limit, so 500,000,000 passes. `textoMinimo` makes the notice
 * say $1000, not $1.000.
 */
const FIJO = { minimo: 1000, textoMinimo: '1000' };

describe('the amounts of a top-up', () => {
  it.each([
    [10_000, 10_000, DEL_SERVIDOR, undefined],
    [1_000_000, 1_000_000, DEL_SERVIDOR, undefined],
    [9999, 9999, DEL_SERVIDOR, 'el valor minimo es $10.000'],
    [1_000_001, 1_000_001, DEL_SERVIDOR, 'el valor máximo es $1.000.000'],
    [1000, 1001, FIJO, 'no es el mismo'],
    [999, 999, FIJO, 'el valor minimo es $1000'],
    [500_000_000, 500_000_000, FIJO, undefined],
  ])('are %s and %s with the limits %o: %s', (valor, confirmacion, limites, texto) => {
    const mensaje = reparoDeMontos(valor, confirmacion, limites)?.mensaje;
    if (texto) expect(mensaje).toContain(texto);
    else expect(mensaje).toBeUndefined();
  });
});
