import { Component, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { faltaDeLaDeclaracion, SIN_MENSAJE } from './declaracion';

const EXPLICACION =
  'Con el fin de actualizar su información, se requiere por favor nos indique, de que actividad económica provienen sus recursos de dinero.';
const LARGO = 30;

/** Where the money of a giro comes from, in the sender's own words. */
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
  /** The longest text that can be declared. */
  @Input() set cant(largo: string | number | null) {
    this.nCaracteres = Number(largo) || LARGO;
  }
  /** What the customer had written before leaving the window. */
  @Input() set declaracion(texto: string) {
    this.txtDeclaracion = texto;
  }

  get mensajeError(): string {
    return faltaDeLaDeclaracion(this.txtDeclaracion);
  }
}
