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

/** In these modals, the titles have no "¡" at the start. */
const TEXTOS: Partial<OpcionesCodigo> = {
  rechazado: { titulo: 'Código Incorrecto!', texto: CODIGO_INCORRECTO },
  caducado: { titulo: 'Código de verificación ha caducado!', mensaje: CODIGO_CADUCADO },
};

/**
 * A modal that asks for a one-time code. It returns true after a correct code, or the result of
 * `trasAceptar`. If the caller opens it with `abrirModalPropio`, a notice closes it without a result, even
 * the notice about a wrong code. The option `conAvisos` prevents this.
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
  /** Runs after a correct code. */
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
