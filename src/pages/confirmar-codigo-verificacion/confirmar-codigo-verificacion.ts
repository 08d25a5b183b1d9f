/*
 * Loads the title and the message for the shared code modal, which gets both empty until they
 * arrive, and moves the focus into it after a delay. If loading fails, the failure is shown and
 * the focus isn't set.
 */
import { Component, inject, Input, OnInit, ViewChild } from '@angular/core';
import { ModalCodigoComponent } from '../../components/modal-codigo/modal-codigo';
import { MensajesParametrizables } from '../../services/mensajes-parametrizables';
import { PaginaBase } from '../../services/pagina-base';

/**
 * In milliseconds, counted from the arrival of the texts.
 */
const ESPERA_FOCO = 3100;

/** Confirms the e-mail of a registration. */
@Component({
  selector: 'page-confirmar-codigo-verificacion',
  imports: [ModalCodigoComponent],
  template: `
    <kx-modal-codigo
      tipoRegistro="MAI"
      tituloIncorrecto="Código Incorrecto"
      [titulo]="titulo"
      [mensaje]="mensaje"
      [email]="email"
    />
  `,
})
export class ConfirmarCodigoVerificacionPage extends PaginaBase implements OnInit {
  static readonly necesita = ['email'];
  private readonly mensajesParametrizables = inject(MensajesParametrizables);
  @ViewChild(ModalCodigoComponent) private modal!: ModalCodigoComponent;

  @Input() email = '';
  titulo = '';
  mensaje = '';

  async ngOnInit(): Promise<void> {
    try {
      const { titulo, mensaje } = await this.mensajesParametrizables.textosGiros({
        titulo: 15,
        mensaje: 16,
      });
      this.titulo = titulo.mensaje;
      this.mensaje = mensaje.mensaje;
      // `modal` is filled only when the view has been created, which is after `ngOnInit` has
      // started.
      setTimeout(() => this.modal.enfocar(), ESPERA_FOCO);
    } catch (fallo) {
      this.mostrarFallo(fallo);
    }
  }
}
