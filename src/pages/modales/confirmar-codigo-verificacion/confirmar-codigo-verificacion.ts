import { Component, inject, Input, OnInit, ViewChild } from '@angular/core';
import { ModalCodigoComponent } from 'src/components/modal-codigo/modal-codigo';
import { CODIGO_INCORRECTO, OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';

const ESPERA_FOCO = 3100;

/** Confirms the e-mail of a registration. */
@Component({
  selector: 'page-confirmar-codigo-verificacion',
  imports: [ModalCodigoComponent],
  template: `<kx-modal-codigo [titulo]="titulo" [opciones]="codigo" />`,
})
export class ConfirmarCodigoVerificacionPage extends PaginaBase implements OnInit {
  static readonly necesita = ['email'];
  private readonly mensajes = inject(MensajesParametrizables);
  @ViewChild(ModalCodigoComponent) private modal!: ModalCodigoComponent;

  @Input() email = '';
  titulo = '';
  codigo: OpcionesCodigo = { tipoRegistro: 'MAI' };

  async ngOnInit(): Promise<void> {
    this.codigo = {
      ...this.codigo,
      email: this.email,
      rechazado: { titulo: 'Código Incorrecto', texto: CODIGO_INCORRECTO },
    };
    await this.intentar(async () => {
      const { titulo, mensaje } = await this.mensajes.textosGiros({
        titulo: 15,
        mensaje: 16,
      });
      this.titulo = titulo.mensaje;
      this.codigo = { ...this.codigo, mensaje: mensaje.mensaje };
      setTimeout(() => this.modal.enfocar(), ESPERA_FOCO);
    });
  }
}
