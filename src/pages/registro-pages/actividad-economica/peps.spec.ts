/*
 * Replays taps on a list of three questions and checks the answer that would be sent.
 */
import { alternarPeps, PreguntaPeps, respuestaPeps } from './peps';

const inicio: PreguntaPeps[] = ['PEP1', 'PEP2', 'PEP3'].map((codigoPropiedad) => ({
  codigoPropiedad,
  etiquetaPropiedad: `¿${codigoPropiedad}?`,
  opcionSeleccionada: false,
}));

it.each([
  ['nothing', [], 'N', ''],
  ['one question', [1], 'S', 'PEP2;¿PEP2?;S'],
  ['another question after it', [1, 2], 'S', 'PEP3;¿PEP3?;S'],
  ['the same question twice', [1, 1], 'N', ''],
])('answers after a tap on %s', (_caso, toques, esPeps, opcionSeleccionadaPeps) => {
  // Each index is looked up in the list from the previous tap. For [1, 1], the second tap finds
  // PEP2 already selected and clears it.
  const preguntas = toques.reduce((lista, i) => alternarPeps(lista, lista[i]), inicio);
  expect(respuestaPeps(preguntas)).toEqual({ esPeps, opcionSeleccionadaPeps });
});
