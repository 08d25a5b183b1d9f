import { Component, Input } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { Fila } from 'src/services/recibo';
import { textoDelAviso } from './texto-del-aviso';

@Component({
  selector: 'page-modal-informacion',
  imports: [FilasComponent, MarcoModalComponent],
  templateUrl: './modal-informacion.html',
})
export class ModalInformacionPage {
  static readonly necesita = ['titulo'];
  @Input() icono = '';
  @Input() titulo = '';
  @Input({ transform: textoDelAviso }) mensaje = '';
  @Input() lineas: Fila[] = [];
  @Input() textoBotonOk?: string;
}
