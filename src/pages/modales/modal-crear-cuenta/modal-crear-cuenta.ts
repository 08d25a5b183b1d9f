import { Component, Input } from '@angular/core';
import ajustes from 'ajustes';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { hayPuente } from 'src/plataforma/telefono';
import { funExtraerLinks } from 'src/services/textos-html';

/**
 * Asks the customer to create an account, with a link to the data policy. No page opens it today:
 * `IngresarNumeroPage` starts the sign-up without asking.
 */
@Component({
  selector: 'page-modal-crear-cuenta',
  imports: [EnlacePoliticaComponent, MarcoModalComponent],
  templateUrl: './modal-crear-cuenta.html',
})
export class ModalCrearCuentaPage {
  static readonly necesita = ['tituloModal', 'mensajeModal'];
  @Input() tituloModal = '';
  politicaHtml = '';
  politicaLink = '';
  politicaUlr = '';
  politicaHtml2 = '';

  @Input() set mensajeModal(mensaje: string) {
    const [antes = '', palabras = '', url = '', despues = ''] = funExtraerLinks(mensaje);
    this.politicaHtml = antes;
    this.politicaLink = palabras;
    this.politicaUlr = hayPuente() ? ajustes.POLITICA_DATOS_URL : url;
    this.politicaHtml2 = despues;
  }

  /** The page for the activation code reads this value to choose its label. */
  funRecordarRegistro(): void {
    sessionStorage.setItem('labelRegistar', 'true');
  }
}
