/*
 * Builds a receipt from the figures of a paid giro, and makes the start page the root when the
 * receipt emits `finalizar`, so the customer can't go back to the pages before it.
 */
import { Component, Input, OnInit } from '@angular/core';
import { ReciboComponent } from 'src/components/recibo/recibo';
import { Id } from 'src/nucleo/contex';
import { monedaConDecimal } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';
import { Recibo } from 'src/services/recibo';

/** The receipt of a giro that was paid into the wallet. */
@Component({
  selector: 'page-modal-confir-giro-transaccion',
  imports: [ReciboComponent],
  template: `<kx-recibo [recibo]="recibo" (finalizar)="navCtrl.setRoot('InicioPage')" />`,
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
    // Built once from the inputs, which have to be set before the page initialises. The new
    // balance gets a block of its own in `otrosBloques`, apart from the details of the giro. The
    // transaction code is passed on as it came, while the three amounts are formatted as money.
    this.recibo = {
      titulo: '¡Transacción Exitosa!',
      lineas: [
        { etiqueta: 'Código Transacción', valor: this.transaccion },
        { etiqueta: 'Pin', valor: this.pin },
        { etiqueta: 'Valor giro', valor: monedaConDecimal(this.valorGiro) },
        { etiqueta: 'Saldo anterior', valor: monedaConDecimal(this.saldoAnterior) },
      ],
      otrosBloques: [[{ etiqueta: 'Su nuevo saldo es', valor: monedaConDecimal(this.nuevoSaldo) }]],
    };
  }
}
