/*
 * Checks how the wallet's balance is stored, hidden and asked for again. `Saldo` keeps its amounts
 * in the shared context and waits between requests, so each test runs on fake timers and clears
 * the context afterwards. The stubbed home request supplies the answers, and the number of its
 * calls shows whether the loop has stopped.
 */
import { TestBed } from '@angular/core/testing';
import { constantesProviders as C } from 'src/nucleo/constantes';
import { contex, deleteContext, write } from 'src/nucleo/contex';
import { TabsProvider } from './inicio/tabs';
import { Saldo } from './saldo';

/**
 * By default the stub answers with 5000, so a loop ends at its first request unless a test
 * overrides the answer.
 */
function preparar() {
  const funInitPantallaInicio = vi.fn(async () => ({ saldo: '5000', saldoCongelado: '0' }));
  TestBed.configureTestingModule({
    providers: [{ provide: TabsProvider, useValue: { funInitPantallaInicio } }],
  });
  return { saldo: TestBed.inject(Saldo), preguntas: funInitPantallaInicio };
}

describe('Saldo', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => {
    vi.useRealTimers();
    deleteContext();
  });

  it.each([
    [undefined, undefined, undefined, undefined],
    ['185000', '30000', '$185.000', '$30.000'],
    ['185000', '0', '$185.000', undefined],
    ['0', '30000', '$0', undefined],
    ['', null, '$0', undefined],
  ])('the balance %j with %j held shows %j and %j', (disponible, congelado, ...esperado) => {
    const { saldo } = preparar();
    // In the first row nothing is stored, so the balance is unknown. An empty string counts as 0
    // and gives "$0", which also hides the 30000 held in the fourth row.
    if (disponible !== undefined) saldo.anotar(disponible, congelado);
    expect([saldo.disponible, saldo.congelado]).toEqual(esperado);
  });

  it('hides the balance and allows any amount until the back end answers', async () => {
    const { saldo, preguntas } = preparar();
    saldo.anotar('185000');
    // The first request fails and the second answer has no balance, so both are repeated. With
    // waits of 2000 and 4000 ms, the requests start at 0, 2000 and 6000 ms, and the third gets the
    // default 5000.
    preguntas.mockRejectedValueOnce(0).mockResolvedValueOnce({} as never);
    void saldo.preguntar();
    await vi.advanceTimersByTimeAsync(5000);
    expect(saldo.disponible).toBeUndefined();
    // The back end decides while the balance is unknown, so even 5001 is allowed here. Once 5000
    // is stored, 5001 is refused.
    expect(saldo.alcanza(5001)).toBe(true);
    await vi.advanceTimersByTimeAsync(5000);
    expect(saldo.disponible).toBe('$5.000');
    expect([saldo.alcanza(5000), saldo.alcanza(5001)]).toEqual([true, false]);
    await vi.advanceTimersByTimeAsync(500_000);
    expect(preguntas).toHaveBeenCalledTimes(3);
  });

  it('stops asking after the back end has ended the session', async () => {
    const { saldo, preguntas } = preparar();
    // This `retorno` makes `pideOtraSesion` true, which ends the loop. Other failures are
    // repeated.
    preguntas.mockRejectedValue({ retorno: C.RETORNO_MULT_SESIONES_ABIERTAS });
    void saldo.preguntar();
    await vi.advanceTimersByTimeAsync(500_000);
    expect(preguntas).toHaveBeenCalledTimes(1);
  });

  it('keeps a balance that is newer than the answer, and stops asking when the customer changes', async () => {
    const { saldo, preguntas } = preparar();
    // The function remembers the state before both `anotar` calls. The first call starts a request
    // and the second stores 7000. Each changes `ultimaNoticia`, so neither the pending answer nor
    // this late one may overwrite 7000.
    const anotarTarde = saldo.alLlegar();
    saldo.anotar(undefined);
    saldo.anotar('7000');
    await vi.advanceTimersByTimeAsync(0);
    anotarTarde('5000', '0');
    expect(saldo.disponible).toBe('$7.000');

    preguntas.mockRejectedValue(0);
    void saldo.preguntar();
    await vi.advanceTimersByTimeAsync(1000);
    // The loop is waiting for its second attempt. When it wakes at 2000 ms, `contex` is another
    // object, so it stops without a request. The two calls are the one from `anotar(undefined)`
    // and the first of this loop.
    deleteContext();
    write('numero', '3006667777');
    await vi.advanceTimersByTimeAsync(500_000);
    expect(preguntas).toHaveBeenCalledTimes(2);
    expect(contex.saldo_actual).toBe('');
  });
});
