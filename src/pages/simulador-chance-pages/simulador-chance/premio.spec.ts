/*
 * Compares all five amounts as one text: IVA, net bet, gross prize, tax and net prize.
 */
import { calcularPremio } from './premio';

const CIFRAS = { textoEmulador: '4 cifras', iva: '19.9', premioPorPeso: 4500 };
const RETENCION = { porcentaRetencionPremio: 20, numeroUvt: '48', valorUvt: 50_000 };

// In the first row the IVA of 19.9 is cut to 19%, so 1000 leaves 810. Times 4500 that is
// 3.645.000, above the threshold of 48 × 50.000 = 2.400.000, so 20% is withheld. For a bet of 50,
// the IVA of 9,5 is rounded to 10.
it.each([
  [1000, {}, '$190 $810 $3.645.000 $729.000 $2.916.000'],
  [50, {}, '$10 $40 $180.000 $0 $180.000'],
  [0, {}, '$0 $0 $0 $0 $0'],
  // A prize exactly at the threshold is taxed.
  [100, { numeroUvt: 1, valorUvt: 364_500 }, '$19 $81 $364.500 $72.900 $291.600'],
  [100, { numeroUvt: 1, valorUvt: 364_501 }, '$19 $81 $364.500 $0 $364.500'],
  [1000, { valorUvt: undefined as unknown as number }, '$190 $810 $3.645.000 $0 $3.645.000'],
])('calculates the prize for a bet of %s with %o', (apuesta, cambios, esperado) => {
  const {
    apuesta: filas,
    premio,
    neto,
  } = calcularPremio(apuesta, CIFRAS, {
    ...RETENCION,
    ...cambios,
  });
  expect([...filas, ...premio].map(({ valor }) => valor).join(' ') + ` ${neto}`).toBe(esperado);
});
