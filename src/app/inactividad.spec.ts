/*
 * Checks the inactivity timer against a fake clock. Each test starts with a customer number and a
 * limit of five minutes, then moves the time and dispatches events on the body, which reach the
 * service's listeners on `document`.
 */
import { TestBed } from '@angular/core/testing';
import { write } from 'src/nucleo/contex';
import { Inactividad } from './inactividad';

const MINUTO = 60_000;

describe('a session of five minutes', () => {
  let alVencer: ReturnType<typeof vi.fn<() => void>>;
  const esperar = (minutos: number) => vi.advanceTimersByTime(minutos * MINUTO);
  const mostrarse = (evento: string) =>
    document.body.dispatchEvent(new Event(evento, { bubbles: true }));

  beforeEach(() => {
    // Must come before `vigilar`, which reads the clock and starts its first timer at once.
    vi.useFakeTimers();
    alVencer = vi.fn();
    write('numero', '3001234567');
    write('timeOut', 5 * MINUTO);
    TestBed.inject(Inactividad).vigilar(alVencer);
  });
  afterEach(() => vi.useRealTimers());

  // A phone may send only `input` while the customer types, and only `touchmove` while they scroll.
  it.each(['keydown', 'input', 'touchmove'])('is extended by each %s event', (evento) => {
    esperar(4);
    mostrarse(evento);
    // Eight minutes have passed now, but only four since the event, which moved the limit from
    // minute 5 to minute 9.
    esperar(4);
    expect(alVencer).not.toHaveBeenCalled();
    esperar(1);
    expect(alVencer).toHaveBeenCalledOnce();
  });

  it('expires when a phone wakes up after a longer time', () => {
    // Moves the clock without running any timer, as when a device sleeps. Only the next event
    // finds that the limit has passed.
    vi.setSystemTime(Date.now() + 6 * MINUTO);
    expect(alVencer).not.toHaveBeenCalled();
    mostrarse('touchmove');
    expect(alVencer).toHaveBeenCalledOnce();
  });

  it('does not expire before the customer has entered a number', () => {
    write('numero', '');
    esperar(6);
    expect(alVencer).not.toHaveBeenCalled();
  });
});
