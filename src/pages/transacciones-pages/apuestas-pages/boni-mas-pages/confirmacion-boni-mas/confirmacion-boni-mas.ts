import { Component, Input } from '@angular/core';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { monedaConComas } from 'src/services/formatos';

interface DatosBonimas {
  /** The message for a successful bet. */
  boniMasEximsg: string;
  numeroApostado: string;
  /** The names of all lotteries in one text. */
  loteriasSeleccionadas: string;
  valor: string | number;
  iva: string | number;
  codigoTransaccion: string | number;
  valorTotal: string | number;
  saldoActual: string | number;
}

/**
 * The receipt of a Bonimas bet as a page. No page opens it today: customers get the receipt of
 * `ResumenBonimasPage`.
 */
@Component({
  selector: 'page-confirmacion-boni-mas',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-boni-mas.html',
})
export class ConfirmacionBonimasPage {
  static readonly necesita = ['datos'];
  @Input({ required: true }) datos!: DatosBonimas;
  readonly conComas = monedaConComas;
}
