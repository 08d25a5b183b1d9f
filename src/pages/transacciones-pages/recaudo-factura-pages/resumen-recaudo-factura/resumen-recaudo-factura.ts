/*
 * Shows the scanned bill and pays it through the shared sale flow. The page supplies that flow
 * with the payment to send, the request that sends it and the step to the receipt. The biller and
 * amount come from `recaudoDto.recaudo`, and the place ids come from the answer that listed the
 * billers.
 */
import { Component, inject, OnInit } from '@angular/core';
import { OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { constantesProviders } from 'src/nucleo/constantes';
import { faltaElCodigo } from 'src/services/compras/codigos-de-compra';
import { filasDeFactura } from 'src/services/recaudos/filas-de-factura';
import { PaginaDeFactura } from 'src/services/recaudos/pagina-de-factura';
import { PagoRecaudoFactura, RecaudoFacturaProvider } from 'src/services/recaudos/recaudo-factura';
import { Fila } from 'src/services/recibo';
import { quedarseEn, Ventas } from 'src/services/ventas';

/** Shows the bill that the barcode belongs to, and pays it. */
@Component({
  selector: 'page-resumen-recaudo-factura',
  imports: [ResumenComponent],
  templateUrl: './resumen-recaudo-factura.html',
})
export class ResumenRecaudoFacturaPage extends PaginaDeFactura implements OnInit {
  private readonly recaudoFacturaProvider = inject(RecaudoFacturaProvider);
  private readonly ventas = inject(Ventas);

  lineas: Fila[] = [];
  readonly codigo: OpcionesCodigo = {
    tipoRegistro: constantesProviders.RECAUDO_FACTURA,
    texto: 122,
    conEnvio: true,
    enUnCampo: 'codigoLibre',
    enlace: '¡Pide otro código de verificación!',
  };

  ngOnInit(): void {
    this.lineas = filasDeFactura(this.recaudoDto);
  }

  funRealizarRecaudoFacturo(conCodigo: boolean): void {
    // Nothing is sent while a required verification code is missing.
    if (faltaElCodigo(this, conCodigo)) return;
    void this.ventas.vender(this, {
      nombre: 'pago',
      // The payment is built in a callback, so its data is read when the flow asks for it, not
      // when the button is pressed.
      solicitud: () => this.crearPago(),
      vender: (pago) => this.recaudoFacturaProvider.funRealizarRecaudoFactura(pago),
      // The receipt needs the balance after the payment, which is known only from this answer. It
      // is added to a copy of the data, together with the bill that was already shown.
      recibo: ({ saldoActual }) =>
        quedarseEn(this, 'ConfirmacionRecaudoFacturaPage', {
          recaudoDto: { ...this.recaudoDto, saldoActual },
        }),
      trasRechazo: 'quedarse',
    });
  }

  private crearPago(): PagoRecaudoFactura {
    const { proveedorId, departamentoId, ciudadId, codigoDaneDepartamento } = this.pantalla;
    // `RecaudoFacturaPage` adds the bill before it opens this page. Without it, the payment can't
    // be built.
    const recaudo = this.recaudoDto.recaudo!;
    return {
      valor: recaudo.valorRecaudar,
      colaboradorId: proveedorId,
      subproductoId: recaudo.id,
      departamentoId,
      ciudadId,
      codigoProductoColaborador: recaudo.codigoProductoColaborador,
      referenciaRecaudar: recaudo.referenciaRecaudar,
      codigoDaneDepartamento,
      nombreRecaudo: recaudo.nombre,
    };
  }
}
