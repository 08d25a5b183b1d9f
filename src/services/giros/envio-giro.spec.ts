/*
 * Checks how `EnvioGiro` splits the final message of a transfer into the two sentences of its
 * notice, and that a missing or empty message ends in an error. The fake `Ventas` calls only the
 * `recibo` callback, so no request is built or sent.
 */
import { TestBed } from '@angular/core/testing';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { CaminoVenta, Ventas } from 'src/services/ventas';
import { EnvioGiro } from './envio-giro';
import { ResumenGiroProvider } from './resumen-giro';
import { EnviarTransferenciaDto } from './solicitud-giro';

it.each([
  [
    'shows its final message in two sentences',
    'Va en camino. Te avisaremos',
    ['Va en camino.', 'Te avisaremos.'],
  ],
  ['without a final message shows no receipt', undefined, 'not told'],
  ['with an empty final message shows no receipt', '', 'not told'],
])('a transfer %s', async (_caso, mensaje, esperado) => {
  const vender = (_pagina: unknown, camino: CaminoVenta<unknown, object>) =>
    camino.recibo({ mensaje });
  TestBed.configureTestingModule({
    providers: [
      { provide: MensajesParametrizables, useValue: {} },
      { provide: ResumenGiroProvider, useValue: {} },
      { provide: Ventas, useValue: { vender } },
    ],
  });
  let frases: unknown;
  const finalizarUQX = async ({ mensaje1, mensaje2 }: Record<string, string>) =>
    void (frases = [mensaje1, mensaje2]);
  const pagina = { alertaProvider: { finalizarUQX }, navCtrl: { setRoot: vi.fn() } };
  // Without a message, `cerrar` throws before it shows the notice. Because `recibo` is async, the
  // error becomes a rejection, which is caught here and recorded as 'not told'.
  await TestBed.inject(EnvioGiro)
    .enviarTransferencia(pagina as unknown as PaginaBase, () => ({}) as EnviarTransferenciaDto)
    .catch(() => (frases = 'not told'));
  expect(frases).toEqual(esperado);
});
