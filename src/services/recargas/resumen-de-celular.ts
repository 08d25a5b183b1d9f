/*
 * Supplies the parts of a purchase summary that are specific to a mobile number: picture, detail
 * rows and receipt. The getter `operador` feeds both the picture and the receipt, so the two agree
 * on the operator. Number and amount come from the sale.
 */
import { Directive, inject, Input } from '@angular/core';
import { ResumenDeCompra } from 'src/services/compras/resumen-de-compra';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { Fila, Recibo } from 'src/services/recibo';
import { imagenOperador } from './operadores';
import { TransaccionesRecargas, VentaRecarga } from './transacciones-recargas';

@Directive()
export abstract class ResumenDeCelular<V extends VentaRecarga> extends ResumenDeCompra<V> {
  protected readonly transaccionesRecargas = inject(TransaccionesRecargas);
  protected override readonly nombre = 'recarga';
  @Input() iconOperador = '';

  get imagen(): string {
    // 'Virgin Mobile' and 'VirginMobile' both lead to virginmobile.png, so either source of the
    // name works.
    return imagenOperador({ nombre: this.operador });
  }

  /** After a payment at a gateway, the summary opens again without `iconOperador`. */
  private get operador(): string {
    // `||` is needed because the input defaults to an empty text, which `??` would keep.
    return this.iconOperador || this.venta.nombreProductoColaborador;
  }

  protected detalle({ numeroCelular, valor }: V): Fila[] {
    return [
      { etiqueta: 'Número de celular:', valor: numeroCelular },
      { etiqueta: 'Valor a recargar', valor: `$${formatearNumeroMoneda(valor)}` },
    ];
  }

  protected reciboDeCelular(titulo: string): Recibo {
    return {
      titulo,
      lineas: [
        { etiqueta: 'Operador', valor: this.operador },
        { etiqueta: 'Número', valor: this.venta.numeroCelular },
      ],
    };
  }
}
