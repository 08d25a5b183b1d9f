/*
 * Shows a receipt that the caller has already prepared and, when it closes, may bring up a notice
 * whose text is loaded at that moment.
 */
import { Component, inject, Input } from '@angular/core';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { AlertaProvider } from 'src/services/alerta';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { Recibo } from 'src/services/recibo';
import { RespuestaError } from 'src/services/respuesta-error';

/** The common receipt. */
@Component({
  selector: 'page-modal-confir-transaccion',
  imports: [ReciboComponent],
  templateUrl: './modal-confir-transaccion.html',
})
export class ModalConfirTransaccionPage {
  static readonly necesita = ['confir'];
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  @Input({ required: true }) confir!: Recibo;

  /** After a top-up of the betting wallet comes the operator's own notice. */
  async funCloseModal(): Promise<void> {
    // Only the first line counts, and its value must match exactly. A receipt with an empty
    // `lineas` ends here too, thanks to the `?.`.
    if (this.confir.lineas[0]?.valor !== 'Jugalia') return;
    try {
      const { operador } = await this.mensajes.textos({ operador: 51 });
      // The notice isn't awaited, so this method finishes while it may still be open.
      void this.alertaProvider.funConfirTransaccionJugaliaModal(operador);
    } catch (fallo) {
      void this.alertaProvider.informacion({ mensaje: fallo as RespuestaError });
    }
  }
}
