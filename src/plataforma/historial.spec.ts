/*
 * Checks that a press of the back button waits until `anotar` reports the first page.
 */
import { TestBed } from '@angular/core/testing';
import { Historial } from './historial';

it('waits for the first page before it goes back', async () => {
  // `Historial` reads this state when it is created, so position 0 below counts as going back.
  history.replaceState({ posicion: 1, sola: false }, '');
  const historial = TestBed.inject(Historial);
  const atras = vi.fn(async () => true);
  historial.vigilar(atras);
  dispatchEvent(new PopStateEvent('popstate', { state: { posicion: 0 } }));
  await new Promise((seguir) => setTimeout(seguir));
  expect(atras).not.toHaveBeenCalled();
  historial.anotar('#/tabs/transacciones', 1);
  await vi.waitFor(() => expect(atras).toHaveBeenCalledOnce());
});
