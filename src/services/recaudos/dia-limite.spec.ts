/*
 * Turns due dates of several forms into plain days and checks that a bill expires only after its
 * last day.
 */
import { diaLimite, yaVencio } from './dia-limite';

it.each([
  ['Mar 5, 2024 12:00:00 AM', '2024-03-05'],
  ['2024-03-05T00:00:00.000+0000', '2024-03-05'],
  [Date.UTC(2024, 2, 5), '2024-03-05'],
  ['', ''],
  [null, ''],
  ['sin fecha', ''],
])('the due date %s is the day "%s"', (fechaLimitePago, dia) => {
  expect(diaLimite({ fechaLimitePago })).toBe(dia);
});

it.each([
  ['2024-03-04', true],
  ['2024-03-05', false],
  ['', false],
])('on March 5th a bill due on "%s" has expired: %s', (fechaLimitePago, esperado) => {
  // At 23:59 the last day is almost over, but equal days don't count as expired.
  vi.setSystemTime(new Date(2024, 2, 5, 23, 59));
  expect(yaVencio({ fechaLimitePago })).toBe(esperado);
  vi.useRealTimers();
});
