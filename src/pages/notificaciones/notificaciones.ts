/*
 * Prepares new terms for a modal: when its input is set, the text becomes HTML and one icon is
 * picked for the template.
 */
import { Component, Input } from '@angular/core';
import { MarcoModalComponent } from '../../components/marco-modal/marco-modal';
import { funTransformTextToHTML } from '../../services/textos-html';
import { Iconografia, RespuestaTerminos } from '../../services/giros/transacciones-giros';

/** New terms and data-policy conditions, to be accepted or refused. */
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

  /**
   * Each new value replaces both fields. Only the first icon is used, and a missing or empty list
   * leaves `iconografia` undefined.
   */
  @Input({ required: true }) set terminos({ terminosHtml, listaIconografia }: RespuestaTerminos) {
    this.terminosHtml = funTransformTextToHTML(terminosHtml, true);
    this.iconografia = listaIconografia?.[0];
  }

  getImage(nombre: string): string {
    return `assets/iconos/menu/${nombre}`;
  }
}
