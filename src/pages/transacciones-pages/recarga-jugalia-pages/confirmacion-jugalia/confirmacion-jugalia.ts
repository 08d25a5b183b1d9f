import { Component, Input } from '@angular/core';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { monedaConComas } from 'src/services/formatos';
import { ReciboRecarga } from 'src/services/recargas/transacciones-recargas';

/**
 * The receipt for a top-up of a betting account, as a page. No page opens it today: customers get the receipt
 * of `ResumenDeCompra`.
 */
@Component({
  selector: 'page-confirmacion-jugalia',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-jugalia.html',
})
export class ConfirmacionJugaliaPage {
  static readonly necesita = ['datos'];
  @Input({ required: true }) datos!: ReciboRecarga;
  readonly conComas = monedaConComas;
}
