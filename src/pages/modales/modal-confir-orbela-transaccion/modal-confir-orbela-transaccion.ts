/*
 * Builds the receipt of an Orbela sale from the ticket that was sent and the answer to it.
 * `ngOnInit` fills three fields for the template: the draw, the blocks of bets and the closing
 * totals. An automatic ticket and one that the customer filled in take different paths for the
 * first two, while the totals are built the same way for both.
 */
import { Component, Input, OnInit } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { RespuestaVentaOrbela, TiqueteOrbela } from 'src/services/apuestas/orbela';
import {
  BloqueApuesta,
  bloquesApuestas,
  importeOrbela,
  nombresSorteos,
} from 'src/services/apuestas/tiquete-orbela';
import { Fila, Recibo } from 'src/services/recibo';

/** The names on a receipt for both draws. */
const AMBOS_SORTEOS = ['ORBELA plus Sol', 'ORBELA plus Luna'];
/**
 * The constant assertion fixes the number and order of the labels, which `bloquesApuestas` gets as
 * a whole.
 */
const ROTULOS = ['Número apostado:', 'Signo:', 'Valor apostado'] as const;

/** The receipt of an Orbela ticket. */
@Component({
  selector: 'page-modal-confir-orbela-transaccion',
  imports: [FilasComponent, ReciboComponent],
  templateUrl: './modal-confir-orbela-transaccion.html',
})
export class ModalConfirOrbelaTransaccionPage implements OnInit {
  static readonly necesita = ['tiquete', 'respuesta'];
  @Input({ required: true }) tiquete!: TiqueteOrbela;
  @Input({ required: true }) respuesta!: RespuestaVentaOrbela;

  /**
   * Stays empty for an automatic ticket, whose draw is a line inside its single block.
   */
  sorteo: Fila[] = [];
  apuestas: BloqueApuesta[] = [];
  recibo!: Recibo;

  ngOnInit(): void {
    const { tiquete, respuesta } = this;
    const pagado = importeOrbela(tiquete.valor);
    const nombres = nombresSorteos(tiquete);
    // Two names mean that the ticket plays both draws, and the fixed pair replaces them. With one
    // name, that name is shown as it came.
    const sorteo = { etiqueta: 'Sorteo:', valor: nombres.length === 2 ? AMBOS_SORTEOS : nombres };
    // The number and the sign of an automatic bet are read from the answer, not from the ticket.
    if (tiquete.isAutomatico) {
      const lineas = [
        sorteo,
        { etiqueta: 'Número apostado:', valor: respuesta.numeroApostado },
        { etiqueta: 'Signo:', valor: respuesta.signo },
        { etiqueta: 'Pagado:', valor: pagado },
      ];
      this.apuestas = [{ titulo: 'Apuesta automática', lineas }];
    } else {
      // A ticket can hold several bets here, so the draw stands once above the blocks and isn't
      // repeated in them.
      this.sorteo = [sorteo];
      this.apuestas = bloquesApuestas(tiquete, ROTULOS);
    }
    // The amount paid comes from the ticket, whereas the tax, the stake and the balance come from
    // the answer.
    this.recibo = {
      titulo: '¡Transacción Exitosa!',
      lineas: [
        { etiqueta: 'Pagado', valor: pagado },
        { etiqueta: 'IVA', valor: importeOrbela(respuesta.iva) },
        { etiqueta: 'Apostado', valor: importeOrbela(respuesta.valorApostado) },
        { etiqueta: 'Código transacción', valor: respuesta.transaccionId },
      ],
      otrosBloques: [
        [{ etiqueta: 'Su nuevo saldo es', valor: importeOrbela(respuesta.saldoActual) }],
      ],
    };
  }
}
