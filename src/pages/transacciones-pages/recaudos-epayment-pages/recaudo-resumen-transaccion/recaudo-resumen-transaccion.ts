/*
 * Shows the bill as rows and sells it when the customer confirms. The biller and the bill arrive
 * as inputs, and the rows, the request and the receipt are all made from them, so the three show
 * the same reference and amount. `Ventas` runs the sale with the functions that this page gives
 * it, and `Salidas` asks before the customer leaves. Both actions go through `unaVez`.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { CodigoDeCompra, faltaElCodigo } from 'src/services/compras/codigos-de-compra';
import { Salidas, SIGUE_EL_PAGO } from 'src/services/compras/salidas';
import { enDiaMesAnio } from 'src/services/fechas';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { diaLimite } from 'src/services/recaudos/dia-limite';
import { DetalleRecaudo, ObjPago, RecaudosProvider } from 'src/services/recaudos/recaudos';
import { Fila } from 'src/services/recibo';
import { Ventas } from 'src/services/ventas';
import { crearPago } from './pago';

/** Shows a bill with the chosen amount, and pays it. */
@Component({
  selector: 'page-recaudo-resumen-transaccion',
  imports: [ResumenComponent],
  templateUrl: './recaudo-resumen-transaccion.html',
})
export class RecaudoResumenTransaccionPage extends PaginaBase implements OnInit {
  /**
   * These names must match the inputs below, which are declared with "!" and read without a check
   * in `ngOnInit`.
   */
  static readonly necesita = ['obj', 'data'];
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly recaudosProvider = inject(RecaudosProvider);
  private readonly salidas = inject(Salidas);
  private readonly ventas = inject(Ventas);

  /** `obj` is the biller, and `data` is the bill. */
  @Input() obj!: ObjPago;
  @Input() data!: DetalleRecaudo;
  @Input() codigo?: CodigoDeCompra;

  lineas: Fila[] = [];
  /**
   * Stays empty until the text arrives, so a customer who goes back very early gets a question
   * without this text.
   */
  private mensajeBack = '';

  ngOnInit(): void {
    const { identificacionCliente, nombreCliente, numeroReferencia, valor } = this.data;
    // An empty document or name becomes `undefined`, so both kinds of missing data reach the
    // summary in the same form.
    this.lineas = [
      { etiqueta: 'Número de documento', valor: identificacionCliente || undefined },
      { etiqueta: 'Nombre', valor: nombreCliente || undefined },
      { etiqueta: 'Referencia', valor: numeroReferencia },
      { etiqueta: 'Fecha límite de pago', valor: enDiaMesAnio(diaLimite(this.data)) },
      { etiqueta: 'Valor a pagar:', valor: `$${formatearNumeroMoneda(valor)}`, esTotal: true },
    ];
    // The rows don't wait for this text, so the bill is shown even if the request is slow or
    // fails.
    void this.intentar(
      async () => (this.mensajeBack = (await this.mensajes.textos({ salir: 102 })).salir.mensaje),
    );
  }

  funRegistrarRecaudo(conCodigo: boolean): void {
    // This check runs before `unaVez`, so a missing code ends the attempt before the sale starts.
    if (faltaElCodigo(this, conCodigo)) return;
    // The functions below use these constants, so the request and the receipt describe the same
    // bill even if the inputs change during the sale.
    const { obj, data } = this;
    // No payment begins while the question of `funGoBack` is open. The payment would close the question. This
    // counts as "Cancelar", and the home page would open.
    void this.unaVez(() =>
      this.ventas.vender(this, {
        nombre: 'pago',
        // This is a function, so the request is created when `Ventas` calls it and not when the
        // options are built.
        solicitud: () => crearPago(obj, data),
        vender: (pago) => this.recaudosProvider.funRegistrarRecaudo(pago),
        // The balance and the transaction code come from the answer of the sale. The name, the
        // reference and the total come from the data already on the screen.
        recibo: ({ saldoActual, transaccionId }) =>
          this.alertaProvider.funConfirTransaccionModal({
            titulo: '¡Transacción Exitosa!',
            lineas: [
              { etiqueta: 'Recaudo', valor: obj.nombreRecaudo },
              { etiqueta: 'Referencia', valor: data.numeroReferencia },
              { etiqueta: 'Código transacción', valor: transaccionId },
            ],
            valorTotal: data.valor,
            etiquetaTotal: 'Valor de la transacción',
            saldoActual,
          }),
        trasRechazo: 'volver',
      }),
    );
  }

  /**
   * `mensajeBack` is read when the function runs, so a text that has loaded by then is used.
   */
  funGoBack(): void {
    void this.unaVez(() => this.salidas.preguntar(this, this.mensajeBack, SIGUE_EL_PAGO));
  }
}
