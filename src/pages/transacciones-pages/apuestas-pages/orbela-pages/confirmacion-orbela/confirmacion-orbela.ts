/*
 * Prepares the rows of an Orbela receipt from the finished sale in `orbelaDto` and leaves their
 * display to the template. The total is taken from the sale itself and isn't calculated from the
 * unit value.
 */
import { Component, Input, OnInit } from '@angular/core';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { OrbelaDto } from 'src/services/apuestas/juegos-registros';
import { monedaConComas, numeroConComas } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/**
 * The receipt of an Orbela ticket with one number, as a page. No page opens it today: customers get the
 * receipt of `ResumenOrbelaPage`.
 */
@Component({
  selector: 'page-confirmacion-orbela',
  imports: [PaginaReciboComponent],
  templateUrl: './confirmacion-orbela.html',
})
export class ConfirmacionOrbelaPage implements OnInit {
  static readonly necesita = ['orbelaDto'];
  @Input({ required: true }) orbelaDto!: OrbelaDto;
  lineas: Fila[] = [];

  /**
   * An input has no value yet in the constructor, so the rows are built here. This happens once: a
   * later change of `orbelaDto` doesn't rebuild them.
   */
  ngOnInit(): void {
    // Several draws become one text, such as "Sol, Luna". A ticket without a sign keeps its row,
    // with an undefined value.
    const { listadoSorteos, signo, numeroApostado, codigoTransaccion, valorUnitario, venta } =
      this.orbelaDto;
    this.lineas = [
      { etiqueta: 'SORTEO:', valor: listadoSorteos.map(({ nombre }) => nombre).join(', ') },
      { etiqueta: 'SIGNO:', valor: signo?.nombre },
      { etiqueta: 'NÚMERO APOSTADO:', valor: numeroApostado },
      { etiqueta: 'CÓDIGO TRANSACCIÓN', valor: codigoTransaccion },
      { etiqueta: 'VALOR:', valor: numeroConComas(valorUnitario) },
      { etiqueta: 'VALOR TOTAL', valor: monedaConComas(venta.valor), esTotal: true },
    ];
  }
}
