import { Component, Input } from '@angular/core';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';

@Component({
  selector: 'page-modal-confirmar',
  imports: [MarcoModalComponent],
  templateUrl: './modal-confirmar.html',
})
export class ModalConfirmarPage {
  static readonly necesita = ['titulo'];
  @Input() titulo = '';
  @Input() subtitulo = '';
  @Input() mensaje = '';
  @Input() textoBotonOk?: string;
  @Input() textoBotonCancel?: string;
}
