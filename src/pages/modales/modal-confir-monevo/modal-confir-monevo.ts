/*
 * Shows a receipt prepared by the caller and adds a configured note below it as soon as the text
 * has loaded.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { Recibo } from 'src/services/recibo';

/** The receipt of a cash withdrawal, with a note on how to collect the money. */
@Component({
  selector: 'page-modal-confir-monevo',
  imports: [ReciboComponent],
  template: `
    <kx-recibo [recibo]="confir">
      <p class="modal-texto">{{ mensaje }}</p>
    </kx-recibo>
  `,
})
export class ModalConfirMonevoPage implements OnInit {
  static readonly necesita = ['confir'];
  private readonly mensajes = inject(MensajesParametrizables);

  @Input({ required: true }) confir!: Recibo;
  mensaje = '';

  async ngOnInit(): Promise<void> {
    // Angular doesn't wait for this promise, so the receipt is already visible while the note
    // loads. `mensaje` is text in the template, so markup in it would be shown literally.
    const { nota } = await this.mensajes.textosOpcionales({ nota: 192 });
    this.mensaje = nota.mensaje;
  }
}
