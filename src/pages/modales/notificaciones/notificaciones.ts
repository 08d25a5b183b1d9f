import { Component, Input } from '@angular/core';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { Iconografia, RespuestaTerminos } from 'src/services/giros/transacciones-giros';
import { funTransformTextToHTML } from 'src/services/textos-html';

const ACEPTA =
  'Para continuar debes aceptar los términos y condiciones y la política de tratamiento de datos.';

/** Asks the customer to accept new terms or a new data policy. */
@Component({
  selector: 'page-notificaciones',
  imports: [MarcoModalComponent],
  templateUrl: './notificaciones.html',
  styles: '.renglon { padding: 0; }',
})
export class NotificacionesPage {
  static readonly necesita = ['terminos'];
  terminosHtml = '';
  iconografia?: Iconografia;

  @Input({ required: true }) set terminos({ terminosHtml, listaIconografia }: RespuestaTerminos) {
    this.terminosHtml = funTransformTextToHTML(terminosHtml ?? {}, true) || ACEPTA;
    this.iconografia = listaIconografia?.[0];
  }

  getImage(nombre: string): string {
    return `assets/iconos/menu/${nombre}`;
  }
}
