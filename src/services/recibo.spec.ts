import { Confir, prepararRecibo } from './recibo';

const confir: Confir = {
  titulo: '¡Venta Exitosa!',
  itemsModal: [{ etiqueta: 'Código', valorEtiqueta: 42 }],
  valorTotal: '25.000',
  saldoActual: '1000',
};

describe('prepararRecibo', () => {
  it.each<[string, Partial<Confir>, string, string]>([
    ['an ordinary sale', {}, 'Valor total', '$25.000'],
    ['a total with one dot left', { valorTotal: '1500.000' }, 'Valor total', '$1.500.000'],
    ['a pin', { subproducto: 'Pin', valorTotal: 25000 }, 'Valor de la compra', '$25.000'],
    ['a bill', { recaudoPago: true }, 'Valor de la transacción', '$25.000'],
    [
      'a pin paid as a bill',
      { recaudoPago: true, subproducto: 'Pin' },
      'Valor de la compra',
      '$25.000',
    ],
    ['no product name', { subproducto: '' }, 'Valor total', '$25.000'],
  ])('names and formats the amount of %s', (_caso, cambios, etiqueta, valor) => {
    expect(prepararRecibo({ ...confir, ...cambios }).total).toEqual({ etiqueta, valor });
  });

  it('shows the same amount after a bill was paid in the same run', () => {
    sessionStorage.setItem('recaudo', 'true');
    expect(prepararRecibo(confir).total?.valor).toBe('$25.000');
    sessionStorage.removeItem('recaudo');
  });

  it.each([
    ['0', '$0'],
    ['', '$0'],
    [0, '$0'],
    [125000, '$125.000'],
    [null, undefined],
    [undefined, undefined],
  ])('shows the balance %j as %j', (saldoActual, saldo) => {
    expect(prepararRecibo({ ...confir, saldoActual }).saldo).toBe(saldo);
  });

  it('puts the lines of two bets in blocks, and leaves out what belongs to none', () => {
    const item = (etiqueta: string, producto?: string, valorEtiqueta: string | true = '1') => ({
      etiqueta,
      valorEtiqueta,
      producto,
    });
    const { grupos } = prepararRecibo({
      ...confir,
      itemsModal: [
        item('Código', ''),
        item('Número', 'chance'),
        item('Serie', 'vireno'),
        item('Lotería', 'vireno'),
        item('Otro', 'otro'),
        item('Suelto'),
        item('isVireno', '', true),
      ],
    });
    const etiquetas = grupos.map((grupo) => grupo.map((linea) => linea.etiqueta));
    expect(etiquetas).toEqual([['Serie', 'Lotería'], ['Número'], ['Código']]);
  });

  it('joins the names of several lotteries', () => {
    const itemsModal = [{ etiqueta: 'Loterías', valorEtiqueta: ['Sabana', ' Cóndor', ' Noche'] }];
    const { grupos } = prepararRecibo({ ...confir, itemsModal });
    expect(grupos[0][0].valor).toBe('Sabana, Cóndor, Noche');
  });
});
