import { Component, Input } from '@angular/core';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';

interface ContenidoModal {
  icono: string;
  titulo: string;
  /** May contain HTML. */
  mensaje: string;
  nombreBoton: string;
}

/** A help note, or the closing note of a giro, a transfer or a withdrawal. */
@Component({
  selector: 'page-modal-generico-uqx',
  imports: [MarcoModalComponent],
  templateUrl: './modal-generico-uqx.html',
})
export class ModalGenericoUqxPage {
  static readonly necesita = ['data'];
  @Input({ alias: 'data' }) contenidoModal!: ContenidoModal;
}
