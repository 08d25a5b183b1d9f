/*
 * Follows a lottery ticket from the typed code to its sale or to a notice. The component and its
 * code step are real, while the services around them are small replacements. Sales and notices go
 * into one list, `sucesos`, so comparing the whole list also proves that a refused code sells
 * nothing.
 */
import { TestBed } from '@angular/core/testing';
import { By } from '@angular/platform-browser';
import { PasoCodigoComponent } from 'src/components/paso-codigo/paso-codigo';
import { ModalController } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { AlertaProvider } from 'src/services/alerta';
import { LoteriaDto, LoteriaProvider } from 'src/services/apuestas/loteria';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { Codigos } from 'src/services/codigos/codigos';
import { MensajesParametrizables, porNombre } from 'src/services/mensajes-parametrizables';
import { CaminoVenta, Ventas } from 'src/services/ventas';
import { ModuloCodigoLoteriaComponent } from './codigo-loteria';

/**
 * Three fractions of 5000 make the 15000 that the first case expects.
 */
const billete: LoteriaDto = {
  venta: { colaboradorId: 5, departamentoId: 11, ciudadId: 11001 },
  subProducto: { subproductoId: 233, nombre: 'Páramo' },
  idLoteriaColaborador: '303',
  codigoServicio: '3303',
  codigoProducto: '1233',
  numeroApostado: '0123',
  serie: '083',
  cantidadFracciones: 3,
  valorFraccion: 5000,
};

it.each([
  ['aceptado', 'sold at 15000'],
  ['agotado', 'Su código de verificación ha caducado, por favor solicite uno nuevo.'],
])('a ticket whose code is "%s": %s', async (resultado, esperado) => {
  const sucesos: unknown[] = [];
  const alertas = {
    informacion: async ({ mensaje }: { mensaje: string }) => sucesos.push(mensaje),
    funConfirTransaccionModal: async () => undefined,
  };
  const ventas = {
    // Runs the three steps of a sale in order: build the request, send it, and pass the response
    // to the receipt.
    vender: async (_pagina: unknown, camino: CaminoVenta<unknown, object>) =>
      camino.recibo(await camino.vender(camino.solicitud())),
  };
  const loterias = {
    realizarLoteria: async ({ valor }: { valor: number }) => sucesos.push(`sold at ${valor}`),
  };
  // Pairs of an injection token and its replacement. `comprobar` answers with the result in the
  // row, whatever code was typed.
  const valores: [unknown, unknown][] = [
    [NavController, {}],
    [ModalController, {}],
    [CerrarSesionProvider, {}],
    [AlertaProvider, alertas],
    [MensajesParametrizables, { textosOpcionales: async () => porNombre({ texto: 121 }) }],
    [Codigos, { enviar: async () => undefined, comprobar: async () => resultado }],
    [LoteriaProvider, loterias],
    [Ventas, ventas],
  ];
  TestBed.configureTestingModule({
    providers: valores.map(([provide, useValue]) => ({ provide, useValue })),
  });
  const pie = TestBed.createComponent(ModuloCodigoLoteriaComponent);
  // Must be set before the first change detection, because `ngOnInit` reads the ticket to decide
  // `conEnvio`.
  pie.componentRef.setInput('loteriaDto', billete);
  pie.detectChanges();
  await pie.whenStable();
  const codigo = pie.debugElement.query(By.directive(PasoCodigoComponent));
  // Fills in the code directly instead of typing it into the field.
  codigo.componentInstance.escrito = '1234';
  pie.componentInstance.funConfirmarCodigoVerificacion();
  // The method above returns no promise, so the test polls until the outcome has been recorded.
  await vi.waitFor(() => expect(sucesos).toEqual([esperado]));
});
