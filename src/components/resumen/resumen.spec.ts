/*
 * Checks that a purchase page sells only if its template hands the code options to the summary.
 * Two pages differ in nothing but that binding. Each is rendered with stub services that record a
 * sale or a notice, then its summary is confirmed and the record compared.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { By } from '@angular/platform-browser';
import { ModalController } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { RegistroPaginas } from 'src/plataforma/paginas';
import { AlertaProvider } from 'src/services/alerta';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { Codigos } from 'src/services/codigos/codigos';
import { CODIGO_RECARGA } from 'src/services/compras/codigos-de-compra';
import { ResumenDeCompra } from 'src/services/compras/resumen-de-compra';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { Ventas } from 'src/services/ventas';
import { ResumenComponent } from './resumen';

const venta = { valor: '5000' };

abstract class Resumen extends ResumenDeCompra<typeof venta> {
  override datosRecarga = venta;
  override codigo = CODIGO_RECARGA;
  protected detalle = () => [];
  /**
   * The Ventas stub records a sale without calling this method.
   */
  protected vender = async () => ({ saldoActual: '0' });
  protected recibo = () => ({ titulo: '', lineas: [] });
}

@Component({
  imports: [ResumenComponent],
  template: '<kx-resumen titulo="" [codigo]="codigo" (aceptar)="comprar($event)" />',
})
class ResumenConCodigo extends Resumen {}

/**
 * Without code options the summary has no code step, so it emits false and the page must refuse to
 * sell.
 */
@Component({
  imports: [ResumenComponent],
  template: '<kx-resumen titulo="" (aceptar)="comprar($event)" />',
})
class ResumenSinCodigo extends Resumen {}

it.each([
  ['with its code step sells, also while the server wants no code', ResumenConCodigo, 'sale'],
  ['that leaves out `[codigo]="codigo"` sells nothing', ResumenSinCodigo, 'notice'],
])('a summary %s', async (_caso, pagina, esperado) => {
  vi.spyOn(console, 'error').mockReturnValue();
  // The unit tests don't run in a real browser, so elements have no `animate`.
  Object.assign(Element.prototype, { animate: () => ({ pause: vi.fn(), play: vi.fn() }) });
  // Both stubs write to one list, so a notice ahead of an expected sale fails the test.
  const sucesos: string[] = [];
  const valores: [unknown, unknown][] = [
    [NavController, {}],
    [ModalController, {}],
    [CerrarSesionProvider, {}],
    [RegistroPaginas, {}],
    [MensajesParametrizables, {}],
    [AlertaProvider, { informacion: async () => sucesos.push('notice') }],
    [Codigos, { leerInterruptor: async () => ({ encendido: false }) }],
    [Ventas, { vender: async () => sucesos.push('sale') }],
  ];
  TestBed.configureTestingModule({
    providers: valores.map(([provide, useValue]) => ({ provide, useValue })),
  });
  const vista = TestBed.createComponent<Resumen>(pagina);
  // Sets the summary's inputs, among them the code options, so it must run before the
  // confirmation.
  vista.detectChanges();
  vista.debugElement.query(By.directive(ResumenComponent)).componentInstance.confirmar();
  // The confirmation returns no promise to await, so the test polls the list.
  await vi.waitFor(() => expect(sucesos).toEqual([esperado]));
});
