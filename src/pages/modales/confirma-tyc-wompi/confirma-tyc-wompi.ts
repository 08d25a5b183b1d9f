/*
 * Shows a consent text and a link to the terms, both of which can be configured. The modal opens
 * with a built-in consent text, and `ngOnInit` then loads the configured ones through `cargar`. A
 * failure there goes to `intentar`, which holds the message to show and the step that closes the
 * modal.
 */
import { Component, inject, OnInit } from '@angular/core';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { ModalAbierto } from 'src/plataforma/modales';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';

const SIN_TEXTO =
  'No pudimos mostrarte lo que debes aceptar para pagar con tarjeta. Por favor intenta nuevamente.';

/** Asks the customer to let the card gateway request information about them. */
@Component({
  selector: 'page-confirma-tyc-wompi',
  imports: [EnlacePoliticaComponent, MarcoModalComponent],
  template: `
    <kx-marco-modal titulo="Confirmación" [mensaje]="message">
      @if (urlTC) {
        <p><kx-enlace-politica [url]="urlTC">Términos y condiciones</kx-enlace-politica></p>
      }
    </kx-marco-modal>
  `,
})
export class ConfirmaTycWompiPage extends PaginaBase implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly modal = inject(ModalAbierto);

  message =
    'Cualquier persona que realice una transacción en Quenda Rozaz, actuando libre y voluntariamente, autoriza a la pasarela WOMPI S.A.S a consultar información financiera, comercial y de terceros.';

  /**
   * The template shows the link only once `cargar` has put an address here.
   */
  urlTC = '';

  ngOnInit(): void {
    // If the configured texts can't be loaded, the customer can't read the terms, so the modal closes.
    void this.intentar(() => this.cargar(), {
      texto: SIN_TEXTO,
      enSeguida: () => this.modal.dismiss(),
    });
  }

  /**
   * Both fields are set only after the check on `terminos`, so a failed load changes neither of
   * them.
   */
  private async cargar(): Promise<void> {
    const { listaMensajesParametrizables = [] } = await this.mensajes.funConsultaMensajesParamGene({
      identificadores: '255, 257',
    });
    // The texts are told apart by position alone: the first is the consent, the second the terms.
    // The order of `identificadores` therefore has to stay in step with this line.
    const [consentimiento, terminos] = listaMensajesParametrizables;
    // An answer with no list or with a single text ends here, and is handled like a failed
    // request.
    if (!terminos) throw new Error('The answer lacks a text');
    this.message = consentimiento.mensaje || this.message;
    this.urlTC = terminos.mensaje;
  }
}
