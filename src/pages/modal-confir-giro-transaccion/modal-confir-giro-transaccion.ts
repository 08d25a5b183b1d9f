/*
 * Turns the figures of a collected giro into a receipt, and pushes the start page when the receipt
 * emits `finalizar`.
 */
import { Component, Input, OnInit } from '@angular/core';
import { Id } from '../../app/contex';
import { ReciboComponent } from '../../components/recibo/recibo';
import { monedaConDecimal } from '../../services/formatos';
import { PaginaBase } from '../../services/pagina-base';
import { Recibo } from '../../services/recibo';

/** The receipt of a giro that was collected into the wallet. */
@Component({
  selector: 'page-modal-confir-giro-transaccion',
  imports: [ReciboComponent],
  template: `<kx-recibo [recibo]="recibo" (finalizar)="navCtrl.push('InicioPage')" />`,
})
export class ModalConfirGiroTransaccionPage extends PaginaBase implements OnInit {
  static readonly necesita = ['transaccion'];

  @Input() transaccion!: Id;
  @Input() pin = '';
  @Input() valorGiro?: string | number;
  @Input() saldoAnterior?: string | number;
  @Input() nuevoSaldo?: string | number;

  recibo!: Recibo;

  ngOnInit(): void {
    // The inputs are read once, so a later change to one of them doesn't reach the receipt. The
    // new balance goes into `saldo`, apart from the grouped lines. Amounts that the caller left
    // out still pass through `monedaConDecimal` as undefined, because only `transaccion` is
    // required in `necesita`.
    this.recibo = {
      titulo: '¡Transacción Exitosa!',
      grupos: [
        [
          { etiqueta: 'Código Transacción', valor: String(this.transaccion) },
          { etiqueta: 'Pin', valor: this.pin },
          { etiqueta: 'Valor giro', valor: monedaConDecimal(this.valorGiro) },
          { etiqueta: 'Saldo anterior', valor: monedaConDecimal(this.saldoAnterior) },
        ],
      ],
      saldo: monedaConDecimal(this.nuevoSaldo),
    };
  }
}
