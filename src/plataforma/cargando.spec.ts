/*
 * Checks when a modal counts as being above a wait, which depends on whether it opened first and
 * on whether it only informs.
 */
import { TestBed } from '@angular/core/testing';
import { Cargando } from './cargando';
import type { ModalAbierto } from './modales';
import { Pilas } from './navegacion';

it.each([
  ['above a modal that waits for its own data', { soloInforma: false }, true, 'visible'],
  ['below a receipt that loads its own text', { soloInforma: true }, true, 'tapado'],
  ['below a modal that opens during the wait', { soloInforma: false }, false, 'tapado'],
])('the spinner stays %s', (_caso, modal, abiertoAntes, esperado) => {
  const { modales } = TestBed.inject(Pilas);
  const cargando = TestBed.inject(Cargando);
  const abrir = () => modales.set(document.createElement('a'), modal as ModalAbierto);
  // The order matters: `mostrar` records what is open at that moment, so an earlier modal belongs
  // to the wait itself and covers it only with `soloInforma`.
  if (abiertoAntes) abrir();
  const indicador = cargando.mostrar('');
  if (!abiertoAntes) abrir();
  expect(cargando.tapado(indicador) ? 'tapado' : 'visible').toBe(esperado);
});
