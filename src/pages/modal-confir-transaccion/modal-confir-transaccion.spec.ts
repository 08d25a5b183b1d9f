/*
 * Runs `funCloseModal` with fake providers and compares the notices it brings up with the expected
 * list, for a text that loads, a request that fails and an operator name that doesn't match.
 */
import { TestBed } from '@angular/core/testing';
import { AlertaProvider } from 'src/services/alerta';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { ModalConfirTransaccionPage } from './modal-confir-transaccion';

const operador = { mensaje: 'Juega', url: 'https://a.co' };
const fallo = { retorno: 1, tituloAlerta: '', error: { mensaje: 'No' } };

// The lower-case name in the last row shows that the comparison is case-sensitive. In the second
// row the whole rejected object is expected as `mensaje`.
it.each([
  ['Jugalia', async () => ({ operador }), [operador]],
  ['Jugalia', () => Promise.reject(fallo), [{ mensaje: fallo }]],
  ['jugalia', async () => ({ operador }), []],
])('a receipt of %s brings up the notice of the operator', async (valor, textos, avisos) => {
  const vistos: unknown[] = [];
  // Both kinds of notice go into one list, so an unexpected one of either kind fails the test too.
  const mostrar = (aviso: unknown) => vistos.push(aviso);
  const alerta = { funConfirTransaccionJugaliaModal: mostrar, informacion: mostrar };
  TestBed.configureTestingModule({
    providers: [
      { provide: AlertaProvider, useValue: alerta },
      { provide: MensajesParametrizables, useValue: { textos } },
    ],
  });
  const pagina = TestBed.runInInjectionContext(() => new ModalConfirTransaccionPage());
  pagina.confir = { titulo: '', lineas: [{ etiqueta: 'Operador', valor }] };
  await pagina.funCloseModal();
  expect(vistos).toEqual(avisos);
});
