import { Component, Input } from '@angular/core';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { monedaConComas } from 'src/services/formatos';
import { ReciboRecarga } from 'src/services/recargas/transacciones-recargas';

/**
 * The receipt for a top-up of a mobile number, as a page. No page opens it today: customers get the receipt
 * of `ResumenDeCompra`.
 */
@Component({
  selector: 'page-confirmacion-recargas',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-recargas.html',
})
export class ConfirmacionRecargasPage {
  static readonly necesita = ['datos'];
  @Input({ required: true }) datos!: ReciboRecarga;
  readonly conComas = monedaConComas;
}
