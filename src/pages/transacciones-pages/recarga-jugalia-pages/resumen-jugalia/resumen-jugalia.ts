/*
 * Completes `ResumenDeCompra` for a betting account: the rows to confirm, the request that makes
 * the sale, the receipt, and the wording of a refusal. The sale was built by `JugaliaPage` and is
 * sent as it came.
 */
import { Component, inject } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { ResumenDeCompra } from 'src/services/compras/resumen-de-compra';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { TransaccionesRecargas, VentaJugalia } from 'src/services/recargas/transacciones-recargas';
import { Fila, Recibo } from 'src/services/recibo';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { rechazoConEnlace } from './rechazo';

/** Shows the top-up of a betting account before the customer pays for it. */
@Component({
  selector: 'page-resumen-jugalia',
  imports: [ResumenComponent],
  templateUrl: './resumen-jugalia.html',
})
export class ResumenJugaliaPage extends ResumenDeCompra<VentaJugalia> {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly transaccionesRecargas = inject(TransaccionesRecargas);
  protected override readonly nombre = 'recarga';
  protected override readonly trasRechazo = {
    // Text 93 is requested only once there is a refusal to explain. `rechazoConEnlace` needs it to
    // recognise the message and to build the link.
    texto: async (mensaje: string) =>
      rechazoConEnlace(mensaje, (await this.mensajes.textosOpcionales({ especial: 93 })).especial),
  };

  /**
   * `valor` is still a plain amount here, so the dollar sign and the format are added for display
   * only.
   */
  protected detalle({ clienteId, valor }: VentaJugalia): Fila[] {
    return [
      { etiqueta: 'Número de documento', valor: clienteId },
      { etiqueta: 'Valor a recargar', valor: `$${formatearNumeroMoneda(valor)}` },
    ];
  }

  protected vender(venta: VentaJugalia): Promise<RespuestaVenta> {
    return this.transaccionesRecargas.funRealizarRecargaJugalia(venta);
  }

  protected recibo(): Recibo {
    // The document number comes from the sale, so the receipt shows the account that was sent to
    // the back end.
    return {
      titulo: '¡Recarga Exitosa!',
      lineas: [
        { etiqueta: 'Operador', valor: 'Jugalia' },
        { etiqueta: 'Número de documento', valor: this.venta.clienteId },
      ],
      avisoOperador: 51,
    };
  }
}
