import { Component, Input } from '@angular/core';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';

interface ContenidoModal {
  icono: string;
  titulo: string;
  /** Text with markup. */
  mensaje: string;
  nombreBoton: string;
}

/** A help or closing note with a picture of its own. */
@Component({
  selector: 'page-modal-generico-uqx',
  imports: [MarcoModalComponent],
  templateUrl: './modal-generico-uqx.html',
})
export class ModalGenericoUqxPage {
  static readonly necesita = ['data'];
  @Input({ alias: 'data' }) contenidoModal!: ContenidoModal;
}
