import { Component, inject, Input, ViewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import {
  CODIGO_CADUCADO,
  CODIGO_INCORRECTO,
  OpcionesCodigo,
  PasoCodigoComponent,
} from 'src/components/paso-codigo/paso-codigo';
import { ModalAbierto } from 'src/plataforma/modales';
import { PaginaBase } from 'src/services/pagina-base';

/** The words of the windows are without the opening mark. */
const TEXTOS: Partial<OpcionesCodigo> = {
  rechazado: { titulo: 'Código Incorrecto!', texto: CODIGO_INCORRECTO },
  caducado: { titulo: 'Código de verificación ha caducado!', mensaje: CODIGO_CADUCADO },
};

/**
 * The modal that asks for a code which its opener has already sent. It closes
 * with true; any notice closes it too, as not confirmed.
 */
@Component({
  selector: 'kx-modal-codigo',
  imports: [IonButton, PasoCodigoComponent],
  templateUrl: './modal-codigo.html',
  host: { class: 'modal' },
})
export class ModalCodigoComponent extends PaginaBase {
  private readonly modal = inject(ModalAbierto);
  @ViewChild(PasoCodigoComponent) private codigo!: PasoCodigoComponent;

  @Input() titulo = '';
  @Input({ required: true }) set opciones(opciones: OpcionesCodigo) {
    this.todas = { ...TEXTOS, ...opciones };
  }
  /** What an accepted code sets off before the modal closes with its answer. */
  @Input() trasAceptar: () => unknown = () => true;

  todas!: OpcionesCodigo;

  enfocar(): void {
    this.codigo.enfocar();
  }

  funConfirmarCodigoVerificacion(): void {
    void this.paso(async () => {
      if (await this.codigo.comprobar()) this.modal.dismiss(await this.trasAceptar());
    });
  }

  funCloseModal(): void {
    this.modal.dismiss();
  }
}
