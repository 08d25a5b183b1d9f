import { Component, Input, OnInit } from '@angular/core';
import { Fila } from '../../../../components/filas/filas';
import { PaginaReciboComponent } from '../../../../components/pagina-recibo/pagina-recibo';
import { filasDeFactura } from '../../../../services/recaudos/filas-de-factura';
import { RecaudoFacturaDto } from '../../../../services/recaudos/recaudo-factura';

/** The receipt of a bill that was paid by its barcode. A reload leaves it without its data. */
@Component({
  selector: 'page-confirmacion-recaudo-factura',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-recaudo-factura.html',
})
export class ConfirmacionRecaudoFacturaPage implements OnInit {
  @Input() recaudoDto?: RecaudoFacturaDto;
  lineas: Fila[] = [];

  ngOnInit(): void {
    this.lineas = filasDeFactura(this.recaudoDto);
  }
}
