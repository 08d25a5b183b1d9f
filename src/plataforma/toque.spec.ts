import { TestBed } from '@angular/core/testing';
import { Toque } from './toque';

const tocar = (...eventos: string[]) =>
  eventos.forEach((evento) => document.body.dispatchEvent(new Event(evento, { bubbles: true })));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  document.body.className = '';
});

it.each([
  ['its click', () => tocar('pointerup', 'click')],
  ['the start of a scroll', () => tocar('pointercancel')],
  ['a pause without a click', () => (tocar('pointerup'), vi.advanceTimersByTime(400))],
])('a press ends with %s', (_como, terminar) => {
  const toque = TestBed.inject(Toque);
  tocar('pointerdown');
  expect(toque.enCurso).toBe(true);
  terminar();
  expect(toque.enCurso).toBe(false);
});

it('a press on the loading layer does not count', () => {
  const toque = TestBed.inject(Toque);
  document.body.className = 'cargando';
  tocar('pointerdown');
  expect(toque.enCurso).toBe(false);
});
