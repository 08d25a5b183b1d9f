import { Component, inject, Input, OnInit } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import {
  MensajeParametrizable,
  MensajesParametrizables,
} from 'src/services/mensajes-parametrizables';
import { funTransformTextTyCToHTML } from 'src/services/textos-html';

/**
 * Asks the customer to accept Orbela's terms and data policy before the first bet. The caller sends the
 * acceptance to the back end.
 */
@Component({
  selector: 'page-modal-confir-tyc-orbela-plus',
  imports: [FormsModule, MarcoModalComponent],
  templateUrl: './modal-confir-tyc-orbela-plus.html',
  styleUrl: './modal-confir-tyc-orbela-plus.scss',
})
export class ModalConfirmarTycOrbelaPlusPage implements OnInit {
  static readonly necesita = ['titulo'];
  private readonly mensajes = inject(MensajesParametrizables);

  @Input() titulo = '';
  @Input() subtitulo = '';
  @Input() mensaje = '';
  @Input() textoBotonOk?: string;
  @Input() textoBotonCancel?: string;

  mensajeTyC1 = 'Acepto los términos y condiciones.';
  mensajeTyC2 = 'Autorizo el tratamiento de mis datos personales.';
  aceptaTyC_1 = false;
  aceptaTyC_2 = false;

  async ngOnInit(): Promise<void> {
    const textos = await this.mensajes.textosOpcionales({ primero: 224, segundo: 226 });
    this.mensajeTyC1 = conSuEnlace(textos.primero) || this.mensajeTyC1;
    this.mensajeTyC2 = conSuEnlace(textos.segundo) || this.mensajeTyC2;
  }

  /** Returns true while a checkbox is still empty. The template disables the button with it. */
  aceptaTyC_ORBELA_plus(): boolean {
    return !(this.aceptaTyC_1 && this.aceptaTyC_2);
  }
}

function conSuEnlace({ mensajeEspecial, palabra, url }: MensajeParametrizable): string {
  return funTransformTextTyCToHTML(
    { texto: mensajeEspecial, links: [{ palabra, link: url }] },
    true,
  );
}
