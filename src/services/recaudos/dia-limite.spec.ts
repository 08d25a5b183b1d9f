import { diaLimite } from './dia-limite';

it.each([
  ['Mar 5, 2024 12:00:00 AM', '2024-03-05'],
  ['2024-03-05T00:00:00.000+0000', '2024-03-05'],
  [Date.UTC(2024, 2, 5), '2024-03-05'],
  ['', ''],
  [null, ''],
  ['sin fecha', ''],
])('%s is %s', (fechaLimitePago, dia) => {
  expect(diaLimite({ fechaLimitePago })).toBe(dia);
});
