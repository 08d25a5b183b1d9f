/*
 * Tests which text and which filter belong to each question id, given as a number or as a string.
 */
import { confirmacionDe } from './confirmacion';

it.each([
  [238, 'cargo', true],
  ['238', 'cargo', true],
  [239, 'familiar', false],
  [240, 'general', false],
])('the question %o is confirmed with the text "%s"', (id, texto, filtroCargoPublico) => {
  // Each text is its own key, so the expected message shows which one was chosen.
  const textos = Object.fromEntries(
    ['general', 'cargo', 'familiar'].map((mensaje) => [mensaje, { mensaje }]),
  ) as unknown as Parameters<typeof confirmacionDe>[1];
  const pregunta = { id, descripcion: 'Ocupas un cargo?', orden: 1 };
  expect(confirmacionDe(pregunta, textos)).toEqual({
    mensaje: `Si Ocupas un cargo, ${texto} `,
    filtroCargoPublico,
  });
});
