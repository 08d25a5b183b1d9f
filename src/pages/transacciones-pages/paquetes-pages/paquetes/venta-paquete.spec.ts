/*
 * Checks which subproduct id a package is sold with.
 */
import { subproductoHomologado } from './venta-paquete';

/**
 * The code can be a number or a string because both sides are compared as text: 7 and '7' are the
 * same package, so 502 replaces 501.
 */
const entrada = (codigoProductoColaborador: string | number, subproductoId: number) => ({
  codigoProductoColaborador,
  subproductoId,
});

it.each([
  ['its last entry in the list', [entrada(7, 501), entrada('7', 502), entrada(8, 503)], 502],
  ['the operator if the list lacks it', [entrada(8, 503)], 401],
  ['the operator if there is no list', undefined, 401],
])('a package is sold with the id of %s', (_caso, paqueteHomo, esperado) => {
  const infoPaquete = { codigoServicio: 7 };
  expect(subproductoHomologado({ infoPaquete, paqueteHomo, subproductoId: 401 })).toBe(esperado);
});
