/*
 * Takes a phone number, saves it for the given `colaborador` and closes the modal with `true` as
 * its result. The form calls `funFinalizar` only when it is valid, and the method then runs the
 * update inside `paso`. A caller can go on with the giro only on `true`, because the other ways
 * out carry no such result.
 */
import { Component, inject, Input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Id } from 'src/nucleo/contex';
import { ModalAbierto } from 'src/plataforma/modales';
import { RemitenteActualizarDatosProvider } from 'src/services/giros/remitente-actualizar-datos';
import { PaginaBase } from 'src/services/pagina-base';

const SIN_ACTUALIZAR =
  'Se ha presentado un error al momento de actualizar el contacto, será redirigido a la página principal.';

/** Asks for the phone number of a giro's sender. Without it, the giro isn't sent. */
@Component({
  selector: 'page-modal-actualizar-contacto',
  imports: [FORMULARIO, IonButton],
  template: `
    <form class="modal" #formulario="ngForm" (ngSubmit)="formulario.valid && funFinalizar()">
      <h2>CONFIRMACIÓN DE DATOS</h2>
      <p class="modal-texto">{{ data }}</p>
      <kx-campo-texto
        clase="numero"
        nombre="txtTelefono"
        etiqueta="Teléfono Contacto"
        conBorrar
        minimo="7"
        maximo="10"
        [(valor)]="telefono"
      />
      <div class="botones">
        <ion-button type="submit" expand="block">FINALIZAR</ion-button>
      </div>
    </form>
  `,
})
export class ModalActualizarContactoPage extends PaginaBase {
  private readonly actualizarDatos = inject(RemitenteActualizarDatosProvider);
  private readonly modal = inject(ModalAbierto);

  @Input() data = '';
  @Input() colaborador?: Id;
  telefono = '';

  funFinalizar(): void {
    // The field names change here to those that the update request uses.
    const { telefono: celular, colaborador: colaboradorId } = this;
    const guardar = async () => {
      // The modal closes after this request has succeeded. If it fails, `dismiss(true)` is
      // skipped, so the caller can't take an unsaved number for a saved one.
      await this.actualizarDatos.funActualizarNumeroContacto({ celular, colaboradorId });
      this.modal.dismiss(true);
    };
    // The notice about the error also closes this modal. The caller then gets no result.
    void this.paso(guardar, { sinValidar: true, texto: SIN_ACTUALIZAR });
  }
}
