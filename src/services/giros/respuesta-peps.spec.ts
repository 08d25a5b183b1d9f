/*
 * Checks how an answer about public positions becomes the text that is submitted. Each case passes
 * through `anotarPeps` and then `solicitudPeps`, where `conCargo` selects the form with five parts
 * or the one with three.
 */
import { nuevoGiro } from './giro';
import { anotarPeps, RespuestaPublica, solicitudPeps } from './respuesta-peps';

const pregunta = { id: 238, orden: 2, descripcion: 'Ocupas un cargo público?' };

// In the second case, `anotarPeps` turns the empty position into null, which `String` then writes
// as "null".
it.each<[string, RespuestaPublica, boolean, string, string]>([
  [
    'yes, with the position',
    { pregunta, fechaInicio: '05/02/2020', codigoCargoPublico: '7' },
    true,
    'S',
    '238;Ocupas un cargo público?;SI;05/02/2020;7',
  ],
  [
    'yes, without one',
    { pregunta, fechaInicio: '05/02/2020', codigoCargoPublico: '' },
    true,
    'S',
    '238;Ocupas un cargo público?;SI;05/02/2020;null',
  ],
  ['no', {}, true, 'N', 'null;null;null;null;null'],
  ['yes, in short', { pregunta }, false, 'S', '238;Ocupas un cargo público?;S'],
  ['no, in short', {}, false, 'N', 'null;null;N'],
])('public positions: %s', (_caso, respuesta, conCargo, esPeps, opcion) => {
  const giro = nuevoGiro();
  // A new answer must replace the previous one completely.
  anotarPeps(giro.terceroRemitente, { pregunta, fechaInicio: '01/01/2001' });
  anotarPeps(giro.terceroRemitente, respuesta);
  // `toMatchObject` ignores the request's other fields, such as the agency's.
  expect(solicitudPeps(giro, conCargo)).toMatchObject({ esPeps, opcionSeleccionadaPeps: opcion });
});
