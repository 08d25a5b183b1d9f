import { Component, Input } from '@angular/core';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { monedaConComas } from 'src/services/formatos';

interface DatosChanceBina {
  /** The message for a successful bet. */
  binaChanceEximsg: string;
  numeroApostado: string;
  numeroApostado2: string;
  numeroApostado3: string;
  numeroApostado4: string;
  numeroApostado5: string;
  /** The names of all lotteries in one text. */
  loteriasSeleccionadas: string;
  valor: string | number;
  codigoTransaccion: string | number;
  valorTotal: string | number;
  saldoActual: string | number;
}

/**
 * The receipt of a Bina Chance bet as a page. No page opens it today: customers get the receipt of
 * `resumen-dos-loterias.ts`.
 */
@Component({
  selector: 'page-confirmacion-chance-bina',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-chance-bina.html',
})
export class ConfirmacionChanceBinaPage {
  static readonly necesita = ['datos'];
  @Input({ required: true }) datos!: DatosChanceBina;
  readonly conComas = monedaConComas;
}
