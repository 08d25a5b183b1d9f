import { Component } from '@angular/core';
import { ResumenComponent } from '../../../../components/resumen/resumen';
import { Confir } from '../../../../services/recibo';
import { CODIGO_RECARGA } from '../../../../services/recargas/codigos-de-compra';
import { ResumenDeCelular } from '../../../../services/recargas/resumen-de-celular';
import { VentaRecarga } from '../../../../services/recargas/transacciones-recargas';
import { RespuestaVenta } from '../../../../services/respuesta-pantalla';

/** Shows a mobile top-up and sells it. */
@Component({
  selector: 'page-resumen-recargas',
  imports: [ResumenComponent],
  templateUrl: './resumen-recargas.html',
})
export class ResumenRecargasPage extends ResumenDeCelular<VentaRecarga> {
  protected readonly nombre = 'ResumenRecargasPage';
  protected readonly codigo = CODIGO_RECARGA;

  protected vender(venta: VentaRecarga): Promise<RespuestaVenta> {
    return this.transaccionesProvider.funRealizarRecarga(venta);
  }

  protected recibo(): Confir {
    return this.reciboDeCelular('¡Recarga Exitosa!');
  }
}
