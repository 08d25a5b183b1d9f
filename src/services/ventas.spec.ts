/*
 * Tests the sale flow of `Ventas` from the tap to the receipt, with fakes for the page, the
 * location, the modals and the texts. `preparar` builds them and returns `pagar`, which stands for
 * one tap, together with the lists in which the fakes record notices and navigation. The stored
 * charges are real and live outside the fakes, so tests that count them clear `localStorage`
 * first. Tapping again after a result shows whether the page was reopened for another sale.
 */
import { TestBed } from '@angular/core/testing';
import { cobros } from 'src/nucleo/cobros';
import { constantesProviders as C } from 'src/nucleo/constantes';
import { contex, deleteContext, write } from 'src/nucleo/contex';
import { Cargando } from 'src/plataforma/cargando';
import { ModalController } from 'src/plataforma/modales';
import { GeorreferenciacionProvider } from './georreferenciacion';
import { TabsProvider } from './inicio/tabs';
import { MensajesParametrizables } from './mensajes-parametrizables';
import type { PaginaBase, TrasFallo } from './pagina-base';
import { CaminoVenta, quedarseEn, Ventas } from './ventas';

/**
 * `push` resolves to false, as when a page doesn't open, and this makes `quedarseEn` throw.
 */
const SIN_PAGINAS = { navCtrl: { push: async () => false } } as unknown as PaginaBase;
/**
 * With no configurable texts, the notices fall back to the message of the failure itself.
 */
const sinTextos = async () => Promise.reject();
/**
 * `retorno` decides how the failure is read: `RETORNO_OK` counts as a rejection by the back end,
 * and `RETORNO_ERROR` as no answer.
 */
const fallo = (retorno: number) => ({ retorno, tituloAlerta: '', error: { mensaje: 'No.' } });

function preparar({ lugar = async () => ({}) }: { lugar?: () => Promise<unknown> } = {}) {
  const avisos: string[] = [];
  const pasos: string[] = [];
  // Empty by default, so the wait for visible receipts ends at once. A test adds an entry to hold
  // the sale open.
  const recibos = new Set<{ mostrado: Promise<void> }>();
  const abiertos = new Set<{ soloInforma: boolean; dismiss: () => void }>();
  TestBed.configureTestingModule({
    providers: [
      { provide: GeorreferenciacionProvider, useValue: { obtenerGeorreferenciacion: lugar } },
      { provide: ModalController, useValue: { avisosDeCobro: recibos, abiertos } },
      { provide: MensajesParametrizables, useValue: { funConsultaMensajesParamGene: sinTextos } },
      { provide: TabsProvider, useValue: { funInitPantallaInicio: async () => Promise.reject() } },
    ],
  });
  const pagina = {
    navCtrl: {
      pop: () => pasos.push('pop'),
      setRoot: (nombre: string) => pasos.push(`root ${nombre}`),
    },
    alertaProvider: {
      // Calls `alIrse` without an argument, so the notice closes but doesn't count as read. That
      // is why uncertain charges are still stored at the end of these tests.
      informacion: async ({ mensaje, alIrse }: { mensaje: string; alIrse?: () => void }) => {
        avisos.push(mensaje);
        alIrse?.();
      },
    },
    mostrarFallo: (_fallo: unknown, { texto = 'No.', alCerrar }: TrasFallo = {}) => {
      avisos.push(String(texto));
      alCerrar?.();
    },
  } as unknown as PaginaBase;
  const vender = vi.fn(async () => ({ saldoActual: '179000' }));
  // Returns a new object per call, and a test can make it throw to imitate a request that can't be
  // built.
  const solicitud = vi.fn(() => ({}));
  const recibo = vi.fn<CaminoVenta<object, object>['recibo']>(async () => undefined);
  const ventas = TestBed.inject(Ventas);
  const pagar = () =>
    ventas.vender(pagina, {
      solicitud,
      mismoLugar: true,
      vender,
      recibo,
      trasRechazo: 'volver',
    });
  return { avisos, pasos, solicitud, vender, recibo, recibos, abiertos, pagar };
}

describe('Ventas', () => {
  // The balance in `contex` is shared by all tests, so a value left behind could make the next one
  // pass or fail wrongly.
  afterEach(deleteContext);

  it('sells once, even if the customer taps several times or after the sale', async () => {
    const { pasos, vender, pagar } = preparar();
    // The second tap starts while the first sale is still waiting, and finds the page already
    // closed. The third comes after the sale, and the page stays closed because `repetible` isn't
    // set.
    await Promise.all([pagar(), pagar()]);
    await pagar();
    expect(vender).toHaveBeenCalledTimes(1);
    expect(contex.saldo_actual).toBe('179000');
    expect(pasos).toEqual(['root InicioPage']);
  });

  it('closes a notice that was opening during the tap, but not the modal that sells', async () => {
    const { abiertos, pagar } = preparar();
    // The first modal only informs and the second, with `soloInforma` false, is the one that
    // sells.
    const [aviso, venta] = [true, false].map((soloInforma) => ({ soloInforma, dismiss: vi.fn() }));
    abiertos.add(aviso).add(venta);
    await pagar();
    expect(aviso.dismiss).toHaveBeenCalled();
    expect(venta.dismiss).not.toHaveBeenCalled();
  });

  it('allows another try if the request could not be created', async () => {
    const { avisos, solicitud, vender, pagar } = preparar();
    // Throws only once. The page is closed after the request has been built, so the second tap can
    // still sell.
    solicitud.mockImplementationOnce(() => {
      throw new Error();
    });
    await pagar();
    expect(avisos).toEqual(['No.']);
    await pagar();
    expect(vender).toHaveBeenCalledTimes(1);
  });

  it('shows the loading layer until the back end has answered', async () => {
    const { vender, pagar } = preparar();
    const cargando = TestBed.inject(Cargando);
    let cubierta = false;
    // Reads the layer from inside the sale, since it is already gone when `pagar` resolves.
    vender.mockImplementation(async () => {
      cubierta = !!cargando.visible;
      return { saldoActual: '179000' };
    });
    await pagar();
    expect(cubierta).toBe(true);
    expect(cargando.visible).toBeUndefined();
  });

  // The number is how often `vender` has run after two taps. A rejection reopens the page, so it
  // is 2 and 2 - 2 = 0 charges stay stored. Without a clear answer it is 1, so 2 - 1 = 1 stays.
  it.each([
    ['a rejection', fallo(C.RETORNO_OK), 2, 'pop', /^No[.]$/],
    ['no answer', fallo(C.RETORNO_ERROR), 1, 'root InicioPage', /^No pudimos confirmar/],
    ['an invalid answer', new TypeError(), 1, 'root InicioPage', /^No pudimos conf/],
  ])('shows the right notice after %s', async (_caso, error, ventas, paso, aviso) => {
    localStorage.clear();
    const { avisos, pasos, vender, pagar } = preparar();
    vender.mockRejectedValueOnce(error);
    write('saldo_actual', '185000');
    await pagar();
    // The old balance may be wrong now, so it must not be shown.
    expect(contex.saldo_actual).toBe('');
    expect(pasos).toEqual([paso]);
    expect(avisos).toEqual([expect.stringMatching(aviso)]);
    // A charge without an answer stays stored, because its notice hasn't been read yet.
    expect(cobros.todos()).toHaveLength(2 - ventas);
    await pagar();
    expect(vender).toHaveBeenCalledTimes(ventas);
  });

  it('stays on a receipt that is a page', async () => {
    const { pasos, recibo, pagar } = preparar();
    recibo.mockResolvedValueOnce('quedarse');
    await pagar();
    expect(pasos).toEqual([]);
  });

  it.each([
    ['fails', () => Promise.reject(new TypeError())],
    ['is a page that does not open', () => quedarseEn(SIN_PAGINAS, 'ReciboPage')],
  ])('shows a notice for a sale whose receipt %s', async (_caso, abrir) => {
    localStorage.clear();
    const { avisos, pasos, recibo, pagar } = preparar();
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    recibo.mockImplementationOnce(abrir);
    await pagar();
    expect(avisos).toEqual([expect.stringMatching(/^Tu compra quedó registrada/)]);
    // The notice hasn't been read yet. After a reload it opens again, because the sale is still stored.
    expect(cobros.todos()).toMatchObject([{ mensaje: avisos[0] }]);
    expect(pasos).toEqual(['root InicioPage']);
  });

  it('stores a sale until its receipt is visible', async () => {
    localStorage.clear();
    const { recibo, recibos, pagar } = preparar();
    let mostrar!: () => void;
    // This promise stays pending until `mostrar` is called, like a receipt that is still opening.
    recibos.add({ mostrado: new Promise((listo) => (mostrar = listo)) });
    const pago = pagar();
    await vi.waitFor(() => expect(recibo).toHaveBeenCalled());
    // Lets the pending promise steps run first. Otherwise the charge could still be stored just
    // because the code hadn't got that far.
    await new Promise((seguir) => setTimeout(seguir));
    expect(cobros.todos()).toHaveLength(1);
    mostrar();
    await pago;
    expect(cobros.todos()).toHaveLength(0);
  });

  it('sells nothing after the customer has moved, and opens the home page', async () => {
    const lugar = () => Promise.reject({ mensaje: 'Cambiaste de ciudad.' });
    const { avisos, pasos, vender, pagar } = preparar({ lugar });
    await pagar();
    // The second tap adds no notice or navigation, because a failed location check leaves the page
    // closed.
    await pagar();
    expect(vender).not.toHaveBeenCalled();
    expect(avisos).toEqual(['Cambiaste de ciudad.']);
    expect(pasos).toEqual(['root InicioPage']);
  });
});
