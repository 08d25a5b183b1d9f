import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ContenidoReciboComponent } from 'src/components/contenido-recibo/contenido-recibo';
import { ICONO_CONFIRMACION, MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { Recibo } from 'src/services/recibo';

/** The card that ends a sale or payment; what a page puts inside stands above the lines. */
@Component({
  selector: 'kx-recibo',
  imports: [ContenidoReciboComponent, MarcoModalComponent],
  templateUrl: './recibo.html',
})
export class ReciboComponent {
  @Input({ required: true }) recibo!: Recibo;
  @Input() imagen = ICONO_CONFIRMACION;
  @Output() readonly finalizar = new EventEmitter<void>();
}
