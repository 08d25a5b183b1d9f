/*
 * Completes the shared summary for mobile numbers with the two parts that differ for a top-up: the
 * request that makes the sale and the title of the receipt. The sale has the shape that
 * `crearVenta` of `RecargasPage` builds.
 */
import { Component } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { ResumenDeCelular } from 'src/services/recargas/resumen-de-celular';
import { VentaRecarga } from 'src/services/recargas/transacciones-recargas';
import { Recibo } from 'src/services/recibo';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';

/** Shows the top-up of a mobile number before the customer pays for it. */
@Component({
  selector: 'page-resumen-recargas',
  imports: [ResumenComponent],
  templateUrl: './resumen-recargas.html',
})
export class ResumenRecargasPage extends ResumenDeCelular<VentaRecarga> {
  protected vender(venta: VentaRecarga): Promise<RespuestaVenta> {
    return this.transaccionesRecargas.funRealizarRecarga(venta);
  }

  protected recibo(): Recibo {
    return this.reciboDeCelular('¡Recarga Exitosa!');
  }
}
