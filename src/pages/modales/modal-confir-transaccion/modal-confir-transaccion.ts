import { Component, inject, Input } from '@angular/core';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { AlertaProvider } from 'src/services/alerta';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { Recibo } from 'src/services/recibo';

/** The usual receipt of a sale. */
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

  async funCloseModal(): Promise<void> {
    const { avisoOperador } = this.confir;
    if (!avisoOperador) return;
    // An error message after a sale could make the customer pay again, so a missing text is ignored.
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: avisoOperador });
    // The notice only offers a link.
    if (aviso.url) void this.alertaProvider.funConfirTransaccionJugaliaModal(aviso);
  }
}
