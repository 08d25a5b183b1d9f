/*
 * Closes a receipt with fake providers and checks whether the operator's notice opens, depending
 * on the number in the receipt and on the loaded text.
 */
import { TestBed } from '@angular/core/testing';
import { AlertaProvider } from 'src/services/alerta';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { ModalConfirTransaccionPage } from './modal-confir-transaccion';

const aviso = { mensaje: 'Juega', url: 'https://a.co' };

// The notice in the second row has no `url`, so nothing opens although a number is set. In the
// third row the number is missing, and the available text makes no difference.
it.each([
  [51, async () => ({ aviso }), [aviso]],
  [51, async () => ({ aviso: { mensaje: '' } }), []],
  [undefined, async () => ({ aviso }), []],
])(
  'the operator notice %s opens after a receipt only if it has a text (case %$)',
  async (numero, textosOpcionales, avisos) => {
    const vistos: unknown[] = [];
    const mostrar = (aviso: unknown) => vistos.push(aviso);
    // Error messages land in the same list, so an empty list also proves that none was shown.
    const alerta = { funConfirTransaccionJugaliaModal: mostrar, informacion: mostrar };
    TestBed.configureTestingModule({
      providers: [
        { provide: AlertaProvider, useValue: alerta },
        { provide: MensajesParametrizables, useValue: { textosOpcionales } },
      ],
    });
    // The page calls `inject` in its field initialisers, which works only inside an injection
    // context.
    const pagina = TestBed.runInInjectionContext(() => new ModalConfirTransaccionPage());
    pagina.confir = { titulo: '', lineas: [], avisoOperador: numero };
    await pagina.funCloseModal();
    expect(vistos).toEqual(avisos);
  },
);
