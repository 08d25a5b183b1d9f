import { subproductoHomologado } from './venta-paquete';

const entrada = (codigoProductoColaborador: string | number, subproductoId: number) => ({
  codigoProductoColaborador,
  subproductoId,
});

it.each([
  ['the last entry for it', [entrada(7, 501), entrada('7', 502), entrada(8, 503)], 502],
  ['the operator’s own product', [entrada(8, 503)], 401],
  ['the same without a list', undefined, 401],
])('a package is sold under %s', (_caso, paqueteHomo, esperado) => {
  const infoPaquete = { codigoServicio: 7 };
  expect(subproductoHomologado({ infoPaquete, paqueteHomo, subproductoId: 401 })).toBe(esperado);
});
