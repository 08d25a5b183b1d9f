import { Directive, inject, Input } from '@angular/core';
import { ResumenDeCompra } from 'src/services/compras/resumen-de-compra';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { Fila, Recibo } from 'src/services/recibo';
import { imagenOperador } from './operadores';
import { TransaccionesRecargas, VentaRecarga } from './transacciones-recargas';

/** The summary of what is sold to a mobile number. */
@Directive()
export abstract class ResumenDeCelular<V extends VentaRecarga> extends ResumenDeCompra<V> {
  protected readonly transaccionesRecargas = inject(TransaccionesRecargas);
  protected override readonly nombre = 'recarga';
  @Input() iconOperador = '';

  lineas: Fila[] = [];
  imagen = '';
  /** The summary that a gateway's page opens isn't told the operator by this name. */
  private operador = '';

  override ngOnInit(): void {
    const { numeroCelular, valor, nombreProductoColaborador } = this.venta;
    this.operador = this.iconOperador || nombreProductoColaborador;
    this.imagen = imagenOperador({ nombre: this.operador });
    this.lineas = [
      { etiqueta: 'Número de celular:', valor: numeroCelular },
      { etiqueta: 'Valor a recargar', valor: `$${formatearNumeroMoneda(valor)}` },
    ];
    super.ngOnInit();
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
