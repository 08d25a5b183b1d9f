/*
 * Shows the shared code modal with built-in texts, replaces them with configured ones once these
 * have loaded, and then moves the focus into the modal.
 */
import { Component, inject, Input, OnInit, ViewChild } from '@angular/core';
import { ModalCodigoComponent } from 'src/components/modal-codigo/modal-codigo';
import { CODIGO_INCORRECTO, OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';

/**
 * In milliseconds, counted from the moment the texts have been handled and not from the opening of
 * the modal.
 */
const ESPERA_FOCO = 3100;

/** Asks for the code sent to the e-mail address of a new customer. */
@Component({
  selector: 'page-confirmar-codigo-verificacion',
  imports: [ModalCodigoComponent],
  template: `<kx-modal-codigo [titulo]="titulo" [opciones]="codigo" />`,
})
export class ConfirmarCodigoVerificacionPage implements OnInit {
  static readonly necesita = ['email'];
  private readonly mensajes = inject(MensajesParametrizables);
  @ViewChild(ModalCodigoComponent) private modal!: ModalCodigoComponent;

  @Input() email = '';
  titulo = 'Confirma tu email';
  codigo: OpcionesCodigo = {
    tipoRegistro: 'MAI',
    mensaje: 'Ingresa el código que enviamos a tu correo para verificarlo:',
  };

  async ngOnInit(): Promise<void> {
    // This comes before the first `await`, so the modal has the address and the rejection text
    // while the configured texts are still loading.
    this.codigo = {
      ...this.codigo,
      email: this.email,
      rechazado: { titulo: 'Código Incorrecto', texto: CODIGO_INCORRECTO },
    };
    const numeros = { titulo: 15, mensaje: 16 };
    const { titulo, mensaje } = await this.mensajes.textosGirosOpcionales(numeros);
    this.titulo = titulo.mensaje || this.titulo;
    // A new object replaces the old one, so the modal's input binding sees the change. The spread
    // keeps the address set above, and an empty configured text leaves the built-in message.
    this.codigo = { ...this.codigo, mensaje: mensaje.mensaje || this.codigo.mensaje };
    setTimeout(() => this.modal.enfocar(), ESPERA_FOCO);
  }
}
