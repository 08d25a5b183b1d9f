import { Component, inject, Input, ViewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ModalAbierto } from '../../plataforma/modales';
import { Codigos } from '../../services/codigos';
import { PaginaBase } from '../../services/pagina-base';
import { CajasCodigoComponent } from '../cajas-codigo/cajas-codigo';

/**
 * The modal that asks for a code which its opener has already sent. It closes
 * with `confirmacion`; any notice closes it too, as not confirmed.
 */
@Component({
  selector: 'kx-modal-codigo',
  imports: [CajasCodigoComponent, IonButton],
  templateUrl: './modal-codigo.html',
  host: { class: 'modal' },
})
export class ModalCodigoComponent extends PaginaBase {
  private readonly codigos = inject(Codigos);
  private readonly modal = inject(ModalAbierto);
  @ViewChild(CajasCodigoComponent) private cajas!: CajasCodigoComponent;

  @Input() titulo = '';
  @Input() mensaje = '';
  @Input({ required: true }) tipoRegistro!: string;
  /** Where another code goes. */
  @Input() email?: string;
  @Input() tituloIncorrecto = 'Código Incorrecto!';

  enfocar(): void {
    this.cajas.enfocar();
  }

  funConfirmarCodigoVerificacion(): void {
    void this.unaVez(async () => {
      const codigo = this.cajas.valor;
      try {
        const resultado = await this.codigos.comprobar(this.tipoRegistro, codigo);
        if (resultado === 'aceptado') this.modal.dismiss({ confirmacion: true });
        else this.avisarCaducado();
      } catch (fallo) {
        this.mostrarFallo(fallo, {
          titulo: this.tituloIncorrecto,
          texto:
            'El código de verificación no es correcto, no corresponde al asociado a la cuenta, intenta nuevamente.',
        });
      }
      this.cajas.limpiar();
    });
  }

  funGenerarNuevoCodigoActivacion(): void {
    void this.unaVez(async () => {
      try {
        await this.codigos.enviar(this.tipoRegistro, this.email);
        this.cajas.limpiar();
      } catch (fallo) {
        this.mostrarFallo(fallo);
      }
    });
  }

  funCloseModal(): void {
    this.modal.dismiss({ confirmacion: false });
  }

  private avisarCaducado(): void {
    void this.alertaProvider.informacion({
      titulo: 'Código de verificación ha caducado!',
      mensaje: 'Su código de verificación ha caducado, por favor solicita uno nuevo.',
    });
  }
}
