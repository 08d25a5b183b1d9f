/*
 * Checks which services are found in a description.
 */
import { buscadorDeServicios } from './servicios';

/**
 * Text 81 is left out, so "redes-sociales" has no words to match.
 */
const textos = [
  { identificador: '82', mensaje: 'MINUTOS|VOZ' },
  { identificador: 79, mensaje: 'SMS||' },
  { identificador: 80, mensaje: 'GB|Mb' },
];

// Results follow the order of `SERVICIOS`, not of the description.
it.each([
  ['4 gb y minutos', ['minutos', 'internet']],
  ['100 SMS', ['sms']],
  // Empty words and words in lower case never match.
  ['500 mb de redes', []],
  [undefined, []],
])('a package of "%s" includes %j', (descripcion, servicios) => {
  expect(buscadorDeServicios(textos)(descripcion)).toEqual(servicios);
});
