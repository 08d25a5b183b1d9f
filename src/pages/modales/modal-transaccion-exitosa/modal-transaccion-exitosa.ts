import { Component, inject, Input, OnInit } from '@angular/core';
import { ICONO_EXITO, MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { Id } from 'src/nucleo/contex';
import { AlertaProvider } from 'src/services/alerta';
import { formatearSaldo } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { RespuestaError } from 'src/services/respuesta-error';
import { leerEtiquetas } from './etiquetas';

interface Transaccion {
  recaudo: string;
  referencia: Id;
  Identificacion: string;
  cliente: string;
  ntransaccion: Id;
  valor: number;
}

/**
 * The receipt for a bill, with labels from the back end. No page opens it today: customers get the receipt of
 * `RecaudoResumenTransaccionPage`.
 */
@Component({
  selector: 'page-modal-transaccion-exitosa',
  imports: [MarcoModalComponent],
  templateUrl: './modal-transaccion-exitosa.html',
})
export class ModalTransaccionExitosaPage implements OnInit {
  static readonly necesita = ['transaccion'];
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  readonly icono = ICONO_EXITO;
  @Input() titulo = '';
  @Input() textoBotonOk = '';
  valores: Id[] = [];
  etiquetas: string[] = [];

  @Input({ required: true }) set transaccion(transaccion: Transaccion) {
    const { recaudo, referencia, Identificacion, cliente, ntransaccion, valor } = transaccion;
    const importe = formatearSaldo(valor);
    this.valores = [recaudo, referencia, Identificacion, cliente, ntransaccion, importe];
  }

  ngOnInit(): void {
    void this.funEtiquetaParametrizable();
  }

  async funEtiquetaParametrizable(): Promise<void> {
    try {
      const { etiquetas } = await this.mensajes.textos({ etiquetas: 99 });
      this.etiquetas = leerEtiquetas(etiquetas.mensaje);
    } catch (fallo) {
      void this.alertaProvider.informacion({ mensaje: fallo as RespuestaError });
    }
  }
}
