/*
 * Offers customer service through two menu entries, a live chat and a page for being called back.
 * Each entry carries its own `abrir` action, so the class needs no handler methods.
 */
import { Component } from '@angular/core';
import { MenuOpcionesComponent, OpcionMenu } from 'src/components/menu-opciones/menu-opciones';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { conversarEnVivo } from 'src/plataforma/chat';
import { PaginaBase } from 'src/services/pagina-base';

/** The menu for contacting customer service. */
@Component({
  selector: 'page-contactos',
  imports: [MenuOpcionesComponent, PaginaComponent],
  template: `
    <kx-pagina titulo="Contactos" conMenu><kx-menu-opciones [opciones]="opciones" /></kx-pagina>
  `,
})
export class ContactosPage extends PaginaBase {
  static readonly conPestanas = true;

  readonly opciones: OpcionMenu[] = [
    { titulo: 'Chat on-line', imagen: 'imgs/icono-live-chat.png', abrir: conversarEnVivo },
    {
      titulo: 'Te llamamos',
      imagen: 'imgs/te-Llamamos.png',
      // The arrow function keeps `this` bound to the page when the menu calls it.
      abrir: () => this.navCtrl.push('TeLlamamosPage'),
    },
  ];
}
