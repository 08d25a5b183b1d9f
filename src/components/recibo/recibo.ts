import { UpperCasePipe } from '@angular/common';
import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { ICONO_EXITO, MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { bloquesDe, Fila, Recibo } from 'src/services/recibo';

/** The card that ends a sale or payment; what a page puts inside stands above the lines. */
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
    // Many pages take it from a text of the server's, which may not have come.
    this.titulo = recibo.titulo || '¡Transacción Exitosa!';
    this.subproducto = recibo.subproducto;
    this.bloques = bloquesDe(recibo);
  }
  @Input() imagen = ICONO_EXITO;
  @Output() readonly finalizar = new EventEmitter<void>();
}
