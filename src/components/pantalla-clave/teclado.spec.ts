/*
 * Tests the shuffle statistically, with the real random source.
 */
import { generarTeclado } from './teclado';

describe('generarTeclado', () => {
  it('puts each digit on each key equally often', () => {
    const veces = Array.from({ length: 10 }, () => Array<number>(10).fill(0));
    const vueltas = 2000;
    for (let i = 0; i < vueltas; i++) {
      generarTeclado().forEach((digito, tecla) => veces[tecla][digito]++);
    }
    // Seven standard deviations. A fair shuffle practically never exceeds them.
    const holgura = 7 * Math.sqrt(vueltas * 0.1 * 0.9);
    // Each count should be near 200. The tolerance is about 93.9, so 107 to 293 pass.
    for (const vez of veces.flat()) expect(Math.abs(vez - vueltas / 10)).toBeLessThan(holgura);
  });
});
