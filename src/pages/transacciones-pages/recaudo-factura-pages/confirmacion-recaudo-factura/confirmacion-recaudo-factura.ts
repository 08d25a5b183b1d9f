/*
 * Turns the paid bill into receipt rows once, when the page starts.
 */
import { Component, Input, OnInit } from '@angular/core';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { filasDeFactura } from 'src/services/recaudos/filas-de-factura';
import { RecaudoFacturaDto } from 'src/services/recaudos/recaudo-factura';
import { Fila } from 'src/services/recibo';

/** The receipt of a bill that was paid with its barcode. */
@Component({
  selector: 'page-confirmacion-recaudo-factura',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-recaudo-factura.html',
})
export class ConfirmacionRecaudoFacturaPage implements OnInit {
  static readonly necesita = ['recaudoDto'];
  @Input({ required: true }) recaudoDto!: RecaudoFacturaDto;
  lineas: Fila[] = [];

  /**
   * The input has no value yet while the fields are initialized, so the rows can't be built there.
   */
  ngOnInit(): void {
    // The summary page makes the same call without `true`, which marks the receipt here.
    this.lineas = filasDeFactura(this.recaudoDto, true);
  }
}
