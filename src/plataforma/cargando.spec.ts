import { TestBed } from '@angular/core/testing';
import { Cargando } from './cargando';

const tocar = (...eventos: string[]) =>
  eventos.forEach((evento) => window.dispatchEvent(new Event(evento)));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it.each([
  ['its click', () => tocar('pointerup', 'click')],
  ['the start of a scroll', () => tocar('pointercancel')],
  ['the finger that only pressed', () => (tocar('pointerup'), vi.advanceTimersByTime(400))],
])('lets a press on the free screen end before it covers: with %s', (_como, terminar) => {
  const cargando = TestBed.inject(Cargando);
  tocar('pointerdown');
  cargando.mostrar('Un momento');
  expect(cargando.visible).toBeUndefined();
  terminar();
  expect(cargando.visible).toBeDefined();
});

it('stays under a press that found it there', () => {
  const cargando = TestBed.inject(Cargando);
  cargando.mostrar('Un momento');
  tocar('pointerdown');
  expect(cargando.visible).toBeDefined();
});
