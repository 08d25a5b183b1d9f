import { TestBed } from '@angular/core/testing';
import { contex, deleteContext, write } from 'src/nucleo/contex';
import { ModalController } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { AlertaProvider } from 'src/services/alerta';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { MedioPagoComponent } from './medio-pago';

const medios = [
  { codigoPasarela: '001', nombre: 'Tarjeta', icono: '', orden: 2 },
  { codigoPasarela: '*', nombre: 'Saldo', icono: '', orden: 1 },
];

const respuestaCon = (listadoMedioPago: unknown[]) => ({ listadoMedioPago, pasarela: 'WOMPI' });

async function cargar(
  funConsultarMetodoPagoDirecto: () => Promise<unknown>,
  habilitarMedios: boolean,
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
  const componente = TestBed.runInInjectionContext(() => new MedioPagoComponent());
  componente.habilitarMedios = habilitarMedios;
  await componente.ngOnInit();
  return componente;
}

describe('MedioPagoComponent', () => {
  afterEach(deleteContext);

  it.each([
    ['the wallet', medios, true, 0, '000', 'N', 'PSE'],
    ['a gateway', medios, true, 1, '001', 'S', 'WOMPI'],
    ['nothing but the first means', medios, false, 1, undefined, 'S', 'PSE'],
    ['nothing at all', [], true, 0, undefined, 'S', 'PSE'],
  ] as const)(
    'pays from %s',
    async (_medio, lista, habilitados, indice, codigo, es_pagoDirecto, pasarela) => {
      write('es_pagoDirecto', 'S');
      write('pasarela', 'PSE');
      const componente = await cargar(async () => respuestaCon([...lista]), habilitados);
      componente.funOpcionSelect(indice);
      expect(componente.funGetOpcionSelect()).toBe(codigo);
      expect(contex).toMatchObject({ es_pagoDirecto, pasarela });
    },
  );

  it('asks again for what it has not got when the customer goes on', async () => {
    const preguntar = vi.fn().mockRejectedValueOnce(new Error('lost'));
    preguntar.mockResolvedValue(respuestaCon([...medios]));
    const componente = await cargar(preguntar, true);
    expect(componente.exigir()).toBeUndefined();
    await expect.poll(() => componente.exigir()).toBe('000');
  });
});
