/*
 * Tests the limits of the passport dates against a fixed day, 2027-03-10.
 */
import { reparoPasaporte } from './pasaporte';

// An undefined last column means that the dates are accepted. The passport that enters and expires
// on 2027-05-01 also enters in the future, so that case fixes which error comes first.
it.each([
  ['entered today', '2027-03-10', '2030-01-01', undefined],
  ['entered 179 days ago', '2026-09-12', '2030-01-01', undefined],
  ['entered 180 days ago', '2026-09-11', '2030-01-01', /hace menos de 180 días/],
  ['enters tomorrow', '2027-03-11', '2030-01-01', /inferior o igual a la fecha actual/],
  ['enters and expires on one day', '2027-05-01', '2027-05-01', /inferior a la fecha de venc/],
  ['expires today', '2027-03-01', '2027-03-10', /ya expiro/],
  ['expires tomorrow', '2027-03-01', '2027-03-11', undefined],
])('a passport that %s', (_caso, entrada, vencimiento, reparo) => {
  const mensaje = reparoPasaporte({ entrada, vencimiento }, '2027-03-10');
  if (reparo) expect(mensaje).toMatch(reparo);
  else expect(mensaje).toBeUndefined();
});
