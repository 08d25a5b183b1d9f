import { Component, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { faltaDeLaDeclaracion, SIN_MENSAJE } from './declaracion';

const EXPLICACION =
  'Con el fin de actualizar su información, se requiere por favor nos indique, de que actividad económica provienen sus recursos de dinero.';
const LARGO = 30;

/** Asks the sender of a giro where the money comes from. */
@Component({
  selector: 'page-modal-origen-fondos',
  imports: [FORMULARIO, MarcoModalComponent],
  templateUrl: './modal-origen-fondos.html',
})
export class ModalOrigenFondosPage {
  descripcion = EXPLICACION;
  nCaracteres = LARGO;
  txtDeclaracion = '';
  readonly vacio = SIN_MENSAJE;

  @Input() set msj(texto: string | null) {
    this.descripcion = texto || EXPLICACION;
  }
  /** The maximum length of the answer. */
  @Input() set cant(largo: string | number | null) {
    this.nCaracteres = Number(largo) || LARGO;
  }
  /** The text that the customer had entered before closing the modal. */
  @Input() set declaracion(texto: string) {
    this.txtDeclaracion = texto;
  }

  get mensajeError(): string {
    return faltaDeLaDeclaracion(this.txtDeclaracion);
  }
}
