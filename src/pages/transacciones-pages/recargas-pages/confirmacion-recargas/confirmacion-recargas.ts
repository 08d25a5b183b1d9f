import { Component, Input } from '@angular/core';
import { PaginaReciboComponent } from '../../../../components/pagina-recibo/pagina-recibo';
import { monedaConComas } from '../../../../services/formatos';
import { ReciboRecarga } from '../../../../services/recargas/transacciones-recargas';

/** The receipt of a mobile top-up as a page; a menu opens it without its data. */
@Component({
  selector: 'page-confirmacion-recargas',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-recargas.html',
})
export class ConfirmacionRecargasPage {
  @Input() datos: ReciboRecarga = {};
  readonly conComas = monedaConComas;
}
