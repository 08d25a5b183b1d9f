/*
 * Checks when a refusal gets a link and what the result looks like.
 */
import { rechazoConEnlace } from './rechazo';

const especial = {
  mensaje: '',
  mensajeEspecial: 'abre tu cuenta',
  palabra: 'cuenta',
  url: 'https://a.co',
};

// Only the first eight characters, "Recuerda", and the special text survive, so ": antes" is
// dropped.
it.each([
  [
    'Recuerda: antes abre tu cuenta.',
    especial,
    '<h5>Recuerda, abre tu <a href="https://a.co" target="_blank">cuenta</a>.</h5>',
  ],
  ['No hay saldo.', especial, undefined],
  ['No hay saldo.', { mensaje: '', mensajeEspecial: '' }, undefined],
])('adds a link to the refusal "%s" if it contains the text of %j', (rechazo, texto, esperado) => {
  expect(rechazoConEnlace(rechazo, texto)).toBe(esperado);
});
