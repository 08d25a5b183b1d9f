import { Component, inject, Input } from '@angular/core';
import { ResumenComponent } from '../../../../components/resumen/resumen';
import { MensajesParametrizables } from '../../../../services/mensajes-parametrizables';
import { Confir } from '../../../../services/recibo';
import { CODIGO_PAQUETE } from '../../../../services/recargas/codigos-de-compra';
import { ResumenDeCelular } from '../../../../services/recargas/resumen-de-celular';
import { VentaPaquete } from '../../../../services/recargas/transacciones-recargas';
import { RespuestaVenta } from '../../../../services/respuesta-pantalla';

/** Shows a package and sells it. */
@Component({
  selector: 'page-resumen-paquetes',
  imports: [ResumenComponent],
  templateUrl: './resumen-paquetes.html',
})
export class ResumenPaquetesPage extends ResumenDeCelular<VentaPaquete> {
  private readonly mensajes = inject(MensajesParametrizables);
  protected readonly nombre = 'ResumenPaquetesPage';
  protected readonly codigo = CODIGO_PAQUETE;

  @Input() nombrePaquete = '';
  @Input() descripcionPaquete = '';

  protected vender(venta: VentaPaquete): Promise<RespuestaVenta> {
    return this.transaccionesProvider.funRealizarRecargaPaquete(venta);
  }

  protected async recibo(): Promise<Confir> {
    const { titulo } = await this.mensajes.textosOpcionales({ titulo: 43 });
    return this.reciboDeCelular(titulo.mensaje || '¡Recarga Exitosa!');
  }
}
