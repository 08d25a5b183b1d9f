/*
 * Runs a minimal summary against fakes that write each sale or opened page to one list, then
 * compares that list with the expected steps. The fake `Ventas` never calls the functions it
 * receives, so `vender` and `recibo` of the subclass don't run.
 */
import { TestBed } from '@angular/core/testing';
import { ModalController } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { RegistroPaginas } from 'src/plataforma/paginas';
import { AlertaProvider } from 'src/services/alerta';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { Ventas } from 'src/services/ventas';
import { ResumenDeCompra } from './resumen-de-compra';

const venta = { valor: '5000' };

class Resumen extends ResumenDeCompra<typeof venta> {
  protected detalle = () => [];
  protected vender = async () => ({ saldoActual: '0' });
  protected recibo = () => ({ titulo: '', lineas: [] });
}

it.each([
  ['sells at once when the wallet pays', { datosRecarga: venta, tipoPago: '000' }, ['sale']],
  [
    'opens the gateway before the sale',
    { datosRecarga: venta, tipoPago: '001' },
    [
      'RecargaPsePage {"valorRecarga":"5000","paginaPadre":"ResumenPage","datosRecarga":{"valor":"5000"}}',
    ],
  ],
  [
    'sells at once after the payment at the gateway, and again on a second try',
    { datosR: venta, validaTrans: true },
    ['sale', 'sale'],
  ],
])('%s', (_caso, parametros, esperado) => {
  const pasos: string[] = [];
  const push = (pagina: string, datos: unknown) => pasos.push(`${pagina} ${JSON.stringify(datos)}`);
  TestBed.configureTestingModule({
    providers: [
      { provide: AlertaProvider, useValue: {} },
      { provide: CerrarSesionProvider, useValue: {} },
      { provide: ModalController, useValue: { abiertos: [] } },
      { provide: NavController, useValue: { push } },
      { provide: RegistroPaginas, useValue: { deClase: () => ({ nombre: 'ResumenPage' }) } },
      { provide: Ventas, useValue: { vender: () => pasos.push('sale') } },
    ],
  });
  // The base classes call `inject` in their fields, which needs an injection context. The inputs
  // are assigned by hand, before `ngOnInit` reads them.
  const pagina = TestBed.runInInjectionContext(() => Object.assign(new Resumen(), parametros));
  // With `validaTrans` this already sells, so that case expects two sales.
  pagina.ngOnInit();
  // False is accepted here because no case sets `codigo`.
  pagina.comprar(false);
  // Nothing is awaited: `pagar` reaches the fakes before its first pause.
  expect(pasos).toEqual(esperado);
});
