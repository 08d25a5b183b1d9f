/*
 * Checks how the fields of a receipt become blocks of labelled rows. Most cases override single
 * fields of one sample. `cierre` then picks the last block, with the total at index 0 and the
 * balance at index 1.
 */
import { bloquesDe, Recibo } from './recibo';

const recibo: Recibo = {
  titulo: '¡Venta Exitosa!',
  lineas: [{ etiqueta: 'Código', valor: 42 }],
  valorTotal: '25.000',
  saldoActual: '1000',
};
/** Returns the last rows of a receipt: the total and the balance. */
const cierre = (cambios: Partial<Recibo>) => bloquesDe({ ...recibo, ...cambios }).at(-1)!;

describe('bloquesDe', () => {
  // Without `valorTotal` the row of the total stays, because the balance keeps its block from
  // being dropped.
  it.each<[string, Partial<Recibo>, string, string | undefined]>([
    ['an ordinary sale', {}, 'Valor total:', '$25.000'],
    ['a total with a missing dot', { valorTotal: '1500.000' }, 'Valor total:', '$1.500.000'],
    ['a pin', { etiquetaTotal: 'Valor de la compra' }, 'Valor de la compra:', '$25.000'],
    ['a bet without a total', { valorTotal: undefined }, 'Valor total:', undefined],
  ])('names and formats the amount of %s', (_caso, cambios, etiqueta, valor) => {
    expect(cierre(cambios)[0]).toMatchObject({ etiqueta, valor });
  });

  it('shows the same amount after a bill payment in the same session', () => {
    sessionStorage.setItem('recaudo', 'true');
    expect(cierre({})[0].valor).toBe('$25.000');
    // Later tests share this storage.
    sessionStorage.removeItem('recaudo');
  });

  // Zero and an empty text count as a balance of "$0", but null and undefined leave the row
  // without a value.
  it.each([
    ['0', '$0'],
    ['', '$0'],
    [0, '$0'],
    [125000, '$125.000'],
    [null, undefined],
    [undefined, undefined],
  ])('shows the balance %j as %j', (saldoActual, saldo) => {
    expect(cierre({ saldoActual })[1].valor).toBe(saldo);
  });

  it('shows the rows of two bets in separate blocks', () => {
    const otrosBloques = [[{ etiqueta: 'Número', valor: '4321' }]];
    const etiquetas = bloquesDe({ ...recibo, otrosBloques }).map(([{ etiqueta }]) => etiqueta);
    expect(etiquetas).toEqual(['Código:', 'Número:', 'Valor total:']);
  });

  it('leaves out an empty block', () => {
    // With neither total nor balance the last block has no values, so only `lineas` remains.
    expect(bloquesDe({ titulo: '', lineas: recibo.lineas })).toHaveLength(1);
  });
});
