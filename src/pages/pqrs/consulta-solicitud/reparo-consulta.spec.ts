/*
 * Checks which error `reparoConsulta` reports first.
 */
import { reparoConsulta } from './reparo-consulta';

const CUN = '1234567890123456';
const CEROS = '0'.repeat(16);

// An undefined title means no error. "000" passes beside a valid CUN, because the case number is
// then ignored.
it.each([
  ['', '', 'x', 'Error'],
  ['12', '', '', '¡Complete el reCAPTCHA!'],
  ['12', '', undefined, '¡Complete el reCAPTCHA!'],
  ['000', '', 'x', 'Número de caso inválido'],
  ['12', CEROS, 'x', 'CUN inválido'],
  ['000', CUN, 'x', undefined],
  ['12', '', 'x', undefined],
])('checks case "%s", CUN "%s" and captcha "%s"', (idCaso, cun, captcha, titulo) => {
  expect(reparoConsulta({ idCaso, cun, captcha })?.titulo).toBe(titulo);
});
