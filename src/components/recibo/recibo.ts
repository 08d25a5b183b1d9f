import { UpperCasePipe } from '@angular/common';
import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { ICONO_EXITO, MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { bloquesDe, Fila, Recibo } from 'src/services/recibo';

/** The receipt of a sale or a payment. The content of the element appears above the rows. */
@Component({
  selector: 'kx-recibo',
  imports: [FilasComponent, MarcoModalComponent, UpperCasePipe],
  templateUrl: './recibo.html',
})
export class ReciboComponent {
  titulo = '';
  subproducto?: string;
  bloques: Fila[][] = [];

  @Input({ required: true }) set recibo(recibo: Recibo) {
    // Many titles are configured texts. Their request may have failed.
    this.titulo = recibo.titulo || '¡Transacción Exitosa!';
    this.subproducto = recibo.subproducto;
    this.bloques = bloquesDe(recibo);
  }
  @Input() imagen = ICONO_EXITO;
  @Output() readonly finalizar = new EventEmitter<void>();
}
