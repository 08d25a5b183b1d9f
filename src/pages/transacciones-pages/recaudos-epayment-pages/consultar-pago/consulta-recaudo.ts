/*
 * Finds the bill by one of three routes and hands it over in a single shape. A typed reference
 * builds the bill locally, a query mode asks the back end, and a barcode is parsed with the
 * biller's mask and then checked. All three end in `funEmiteResultado`, which stores the bill in
 * `RecaudosProvider` and either opens the page for additional data or emits the event. The chosen
 * biller must be in that provider before this component is created.
 */
import { Component, EventEmitter, inject, OnInit, Output } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { precioDe } from 'src/services/precio';
import { LecturaDoble } from 'src/services/recaudos/lectura-doble';
import { RecaudosProvider, ResultadoRecaudo } from 'src/services/recaudos/recaudos';
import { crearConsulta, crearResultado, leerCodigo, ModoConsulta, modosDe } from './factura';

const CANCELADA =
  'Se ha cancelado la lectura del código de barras ¿Desea volver escanear el código de barras?';
const NO_SE_PAGA = 'Esta factura no se puede pagar.';
const SIN_FACTURA = 'No encontramos una factura con ese número. Verifícalo e intenta de nuevo.';

/** Finds the bill to pay. The biller decides how: by reference, by the customer's document or by barcode. */
@Component({
  selector: 'modulo-consulta-recaudo',
  imports: [FORMULARIO],
  templateUrl: './consulta-recaudo.html',
  providers: [LecturaDoble],
  host: { class: 'con-pie' },
})
export class ModuloConsultaRecaudoComponent extends PaginaBase implements OnInit {
  private readonly lecturaDoble = inject(LecturaDoble);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly recaudosProvider = inject(RecaudosProvider);

  @Output() readonly consutarEvent = new EventEmitter<ResultadoRecaudo>();

  readonly objPago = this.recaudosProvider.getValue().objPago!;
  /**
   * These fields depend on each other in order: the biller gives the modes, and the modes give the
   * initial choice.
   */
  readonly modos = modosDe(this.objPago);
  /**
   * A single mode is chosen at once. With none or several it starts undefined, and `buscar` then
   * works with the reference.
   */
  objServicio = this.modos.length === 1 ? this.modos[0] : undefined;
  dato = '';
  // If the reference can't be checked, the customer enters it twice.
  referenciaTemporal = '';
  referencia = '';

  private msjErrDif = 'Los códigos de barras son diferentes, ¿Desea volver a escanearlo?.';
  private msjErr =
    'Lo sentimos, el código de barras no coincide con el servicio que deseas pagar, vuelve a intentarlo.';
  msjDiffReff = 'Las referencias no son iguales.';

  async ngOnInit(): Promise<void> {
    const { diferentes, ajeno, referencias } = await this.mensajes.textosOpcionales({
      diferentes: 159,
      ajeno: 160,
      referencias: 163,
    });
    // A blank text from the back end keeps the built-in message.
    this.msjErrDif = diferentes.mensaje || this.msjErrDif;
    this.msjErr = ajeno.mensaje || this.msjErr;
    this.msjDiffReff = referencias.mensaje || this.msjDiffReff;
  }

  onChange(modo: ModoConsulta): void {
    this.objServicio = modo;
    // What was typed for one mode must not be sent as the data of another.
    this.dato = '';
  }

  onSubmit(): void {
    void this.paso(() => this.buscar(), { aviso: 'alerta', sinValidar: true });
  }

  funIniciarLectura(): void {
    void this.paso(async () => {
      const { mascaraCodigoBarras } = this.objPago.concepto.conceptoDetalle;
      const lectura = await this.lecturaDoble.leer({
        cancelada: CANCELADA,
        diferentes: this.msjErrDif,
        // A code that the mask can't read is refused during the scan. That is why `funCodigoBarra`
        // can parse the same text again and rely on a result.
        reparo: (texto) => (leerCodigo(mascaraCodigoBarras, texto) ? undefined : this.msjErr),
      });
      if (!lectura) return;
      // Here a refusal for whatever reason leaves for the home page, not only a cancelled scan.
      if ('no' in lectura) this.funGoBack();
      else await this.funCodigoBarra(lectura.texto);
    });
  }

  funGoBack(): void {
    // The shared payment data is cleared first, so the abandoned bill isn't found there later.
    this.recaudosProvider.reset();
    void this.navCtrl.setRoot('InicioPage');
  }

  private async buscar(): Promise<void> {
    const { objPago, objServicio, referencia: numeroReferencia } = this;
    // Without a mode there is no request: the bill is made from the typed reference, with the
    // biller's minimum as its amount.
    if (!objServicio) {
      const { valorMinimo: valor } = objPago.concepto.conceptoDetalle;
      return this.funEmiteResultado(crearResultado(objPago, { numeroReferencia, valor }));
    }
    const consulta = crearConsulta(objPago, objServicio.id, this.dato);
    const { detalleRecaudo = [] } = await this.recaudosProvider.funConsultarRecaudo(consulta);
    // An empty list has to stop here, because `funEmiteResultado` reads the first bill.
    if (detalleRecaudo.length) return this.funEmiteResultado({ detalleRecaudo });
    void this.alertaProvider.alerta({ mensaje: SIN_FACTURA });
  }

  /**
   * The back end knows whether a reference can still be paid. If its request fails, the customer can
   * continue.
   */
  private async funCodigoBarra(codigo: string): Promise<void> {
    const { mascaraCodigoBarras } = this.objPago.concepto.conceptoDetalle;
    const datos = leerCodigo(mascaraCodigoBarras, codigo)!;
    const { numeroReferencia } = datos;
    // A failed request becomes `false`, and only an exact `true` blocks the payment. Other answers
    // let the customer go on.
    const rechazada = await this.recaudosProvider
      .funcionConsReferencia({ numeroReferencia })
      .catch(() => false);
    if (rechazada !== true) return this.funEmiteResultado(crearResultado(this.objPago, datos));
    const { rechazo } = await this.mensajes.textos({ rechazo: 164 });
    const alIrse = () => void this.navCtrl.setRoot('InicioPage');
    void this.alertaProvider.informacion({ mensaje: rechazo.mensaje || NO_SE_PAGA, alIrse });
  }

  private async funEmiteResultado(resumen: ResultadoRecaudo): Promise<void> {
    const { digitaValor } = this.objPago.concepto.conceptoDetalle;
    if (!digitaValor) precioDe(resumen.detalleRecaudo[0].valor);
    // The bill is stored before the page changes, because `ConsultarPagoPage` reads it from there
    // when it is entered again.
    this.recaudosProvider.addValue('resumen', resumen);
    // On this route no event is emitted. The bill is shown later, through `puedeEntrar` of
    // `ConsultarPagoPage`.
    if (this.objPago.concepto.ldatoAdicional?.length) {
      await this.navCtrl.push('DatosAdicionalesConsultaPagoPage');
      return;
    }
    this.recaudosProvider.addValue('visible', false);
    this.consutarEvent.emit(resumen);
  }
}
