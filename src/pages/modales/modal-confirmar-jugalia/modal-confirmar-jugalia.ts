import { Component, Input } from '@angular/core';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { abrirPaginaWeb } from 'src/plataforma/navegador-interno';
import { MensajeParametrizable } from 'src/services/mensajes-parametrizables';

/** After a top-up of the betting account, offers to open the site of its operator. */
@Component({
  selector: 'page-modal-confirmar-jugalia',
  imports: [MarcoModalComponent],
  templateUrl: './modal-confirmar-jugalia.html',
})
export class ModalConfirmarJugaliaPage {
  static readonly necesita = ['mensaje'];
  @Input() titulo = '';
  @Input() mensaje!: MensajeParametrizable;

  funAbrirOperador(): void {
    if (this.mensaje.url) void abrirPaginaWeb(this.mensaje.url);
  }
}
