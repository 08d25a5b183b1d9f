import { Component, Input } from '@angular/core';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { monedaConComas, porcentaje } from 'src/services/formatos';

interface DatosChance {
  /** The names of all lotteries in one text. */
  loteriasSeleccionadas: string;
  numeroApostado: string;
  valor: string | number;
  iva: string | number;
  valorTotal: string | number;
  codigoTransaccion: string | number;
  saldoActual: string | number;
}

/**
 * The receipt of a Chance bet as a page. No page opens it today: customers get the receipt of
 * `ResumenChancePage`.
 */
@Component({
  selector: 'page-confirmacion-chance',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-chance.html',
})
export class ConfirmacionChancePage {
  static readonly necesita = ['datos'];
  @Input({ required: true }) datos!: DatosChance;
  readonly conComas = monedaConComas;
  readonly porcentaje = porcentaje;
}
