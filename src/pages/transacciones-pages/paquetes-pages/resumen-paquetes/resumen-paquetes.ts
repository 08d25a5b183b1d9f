/*
 * Completes `ResumenDeCelular` for packages, with the request that makes the sale and the title of
 * the receipt.
 */
import { Component, inject, Input } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { ResumenDeCelular } from 'src/services/recargas/resumen-de-celular';
import { VentaPaquete } from 'src/services/recargas/transacciones-recargas';
import { Recibo } from 'src/services/recibo';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';

/** Shows a package before the customer pays for it. */
@Component({
  selector: 'page-resumen-paquetes',
  imports: [ResumenComponent],
  templateUrl: './resumen-paquetes.html',
})
export class ResumenPaquetesPage extends ResumenDeCelular<VentaPaquete> {
  private readonly mensajes = inject(MensajesParametrizables);

  /**
   * The sale carries the package's name but not its description, so `PaquetesPage` passes both
   * texts beside it.
   */
  @Input() nombrePaquete = '';
  @Input() descripcionPaquete = '';

  protected vender(venta: VentaPaquete): Promise<RespuestaVenta> {
    return this.transaccionesRecargas.funRealizarRecargaPaquete(venta);
  }

  protected async recibo(): Promise<Recibo> {
    const { titulo } = await this.mensajes.textosOpcionales({ titulo: 43 });
    // `||` also replaces an empty message, which `??` would let through as a blank title.
    return this.reciboDeCelular(titulo.mensaje || '¡Recarga Exitosa!');
  }
}
