import { Component, inject, OnInit } from '@angular/core';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { ModalAbierto } from 'src/plataforma/modales';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';

/** The consent to what the card gateway looks up about its customers. */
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
export class ConfirmaTycWompiPage implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly modal = inject(ModalAbierto);

  message =
    'Cualquier persona que realice una transacción en Quenda Rozaz, actuando libre y voluntariamente, autoriza a la pasarela WOMPI S.A.S a consultar información financiera, comercial y de terceros.';

  urlTC = '';

  async ngOnInit(): Promise<void> {
    const respuesta = await this.mensajes
      .funConsultaMensajesParamGene({ identificadores: '255, 257' })
      .catch(() => undefined);
    const [consentimiento, terminos] = respuesta?.listaMensajesParametrizables ?? [];
    // Nobody agrees to a text that can't be had.
    if (!consentimiento?.mensaje || !terminos) return this.modal.dismiss();
    this.message = consentimiento.mensaje;
    this.urlTC = terminos.mensaje;
  }
}
