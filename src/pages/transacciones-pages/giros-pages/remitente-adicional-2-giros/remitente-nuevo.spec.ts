/*
 * Tests the date and age rules for a new sender against a fixed day. The last test covers the
 * passport rule, which also needs the entry date.
 */
import { reparoRemitente } from './remitente-nuevo';

const HOY = '2027-03-10';
/**
 * The gap skips the id 3. The ids of the passport and the minor card must equal the constants that
 * reparoRemitente switches on.
 */
const [CEDULA, TARJETA, , EXTRANJERIA, PASAPORTE] = [1, 2, 3, 4, 5];

// Born on 2013-03-10, the sender turns 14 on the fixed day and is still refused; one day older is
// accepted. "con tu documento" and "con el documento" tell two similar age errors apart.
it.each([
  ['an adult', CEDULA, '1990-05-01', '2010-05-01', undefined],
  ['a card issued today', CEDULA, '1990-05-01', HOY, undefined],
  ['a card issued tomorrow', CEDULA, '1990-05-01', '2027-03-11', /igual a la fecha actual/],
  ['a card issued at birth', CEDULA, '1990-05-01', '1990-05-01', /superior a la fecha de nac/],
  ['14 years old today', TARJETA, '2013-03-10', '2020-05-01', /menor de 14 años/],
  ['14 years old yesterday', TARJETA, '2013-03-09', '2020-05-01', undefined],
  ['17 years old with an adult card', EXTRANJERIA, '2010-01-01', '2020-05-01', /con tu documento/],
  ['20 years old with a minor card', TARJETA, '2007-01-01', '2020-05-01', /con el documento/],
])('%s', (_caso, tipo, nacimiento, expedicion, reparo) => {
  const mensaje = reparoRemitente({ nacimiento, expedicion }, tipo, HOY);
  if (reparo) expect(mensaje).toMatch(reparo);
  else expect(mensaje).toBeUndefined();
});

it('a passport cannot be issued after its holder has entered the country', () => {
  const fechas = { nacimiento: '1990-05-01', expedicion: '2026-02-01' };
  const con = (entrada: string) => reparoRemitente({ ...fechas, entrada }, PASAPORTE, HOY);
  expect(con('2026-02-01')).toBeUndefined();
  expect(con('2026-01-31')).toMatch(/igual a la fecha de entrada/);
});
