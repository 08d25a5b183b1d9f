/*
 * Tests which payment means the component offers, which code it reports and what it writes to
 * `contex`. `cargar` builds the component with stubbed services, sets the offer and waits for the
 * first load; the tests then use the component's public members. `contex` outlives a component, so
 * `deleteContext` runs after each test.
 */
import { TestBed } from '@angular/core/testing';
import { contex, deleteContext, write } from 'src/nucleo/contex';
import { ModalController } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { AlertaProvider } from 'src/services/alerta';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { MedioPagoComponent, OfertaMedios } from './medio-pago';

const medio = (codigoPasarela: string, orden: number) => ({
  codigoPasarela,
  nombre: '',
  icono: '',
  orden,
});
/**
 * Listed against their `orden`, so the wallet '*' is at index 0 only after the component has
 * sorted them.
 */
const medios = [medio('001', 2), medio('*', 1)];

const respuestaCon = (listadoMedioPago: unknown[]) => ({ listadoMedioPago, pasarela: 'WOMPI' });

async function cargar(
  funConsultarMetodoPagoDirecto: () => Promise<unknown>,
  habilitarMedios: OfertaMedios,
) {
  TestBed.configureTestingModule({
    providers: [
      ...[NavController, ModalController, AlertaProvider, CerrarSesionProvider].map((provide) => ({
        provide,
        useValue: { informacion: () => undefined },
      })),
      {
        provide: TransaccionesPasarelas,
        useValue: { funConsultarMetodoPagoDirecto },
      },
    ],
  });
  // The field initialisers call `inject`, which needs an injection context. Nothing renders the
  // component, so `ngOnInit` is called by hand, after the input that it reads is set.
  const componente = TestBed.runInInjectionContext(() => new MedioPagoComponent());
  componente.habilitarMedios = habilitarMedios;
  await componente.ngOnInit();
  return componente;
}

describe('MedioPagoComponent', () => {
  afterEach(deleteContext);

  it.each([
    ['the wallet', medios, 'todos', 0, '000', 'N', 'PSE'],
    ['a gateway', medios, 'todos', 1, '001', 'S', 'WOMPI'],
    ['a payment means without a code', [medio('', 1)], 'todos', 0, undefined, 'S', 'PSE'],
  ] as const)(
    'pays from %s',
    async (_medio, lista, habilitados, indice, codigo, es_pagoDirecto, pasarela) => {
      // Only the gateway branch writes `pasarela`, so 'PSE' must survive a wallet payment. Without
      // a usable payment means, both values stay as they are here.
      write('es_pagoDirecto', 'S');
      write('pasarela', 'PSE');
      const componente = await cargar(async () => respuestaCon([...lista]), habilitados);
      componente.funOpcionSelect(indice);
      expect(componente.funGetOpcionSelect()).toBe(codigo);
      expect(contex).toMatchObject({ es_pagoDirecto, pasarela });
    },
  );

  it.each<[OfertaMedios, first: string, string[]]>([
    ['todos', 'a gateway', ['002', '001', '*']],
    ['primero', 'a gateway', ['002', '*']],
    ['', 'a gateway', ['*']],
    ['primero', 'the wallet', ['*']],
    ['', 'a gateway alone', ['002']],
    ['saldo', 'a gateway alone', []],
  ])('with "%s" and %s first it offers %j', async (oferta, primero, codigos) => {
    // Order 0 puts the wallet before '002' (1) and '001' (2), and order 3 puts it last.
    const saldo = medio('*', primero === 'the wallet' ? 0 : 3);
    const pasarelas = [medio('001', 2), medio('002', 1)];
    const lista = primero === 'a gateway alone' ? pasarelas : [...pasarelas, saldo];
    const { medioPago } = await cargar(async () => respuestaCon(lista), oferta);
    expect(medioPago.map(({ codigoPasarela }) => codigoPasarela)).toEqual(codigos);
  });

  it('requests the payment means again on "Continuar" if they failed to load', async () => {
    const preguntar = vi.fn().mockRejectedValueOnce(new Error('lost'));
    preguntar.mockResolvedValue(respuestaCon([...medios]));
    const componente = await cargar(preguntar, '');
    // `exigir` returns at once and starts the second load without waiting for it, so the next line
    // polls until the wallet is there.
    expect(componente.exigir()).toBeUndefined();
    await expect.poll(() => componente.exigir()).toBe('000');
  });
});
