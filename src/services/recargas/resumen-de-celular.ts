import { Directive, Input } from '@angular/core';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { Confir, Linea } from 'src/services/recibo';
import { imagenOperador } from './operadores';
import { ResumenDeCompra } from './resumen-de-compra';
import { VentaRecarga } from './transacciones-recargas';

/** The summary of what is sold to a mobile number. */
@Directive()
export abstract class ResumenDeCelular<V extends VentaRecarga> extends ResumenDeCompra<V> {
  @Input() iconOperador = '';

  lineas: Linea[] = [];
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

  protected reciboDeCelular(titulo: string): Confir {
    return {
      titulo,
      itemsModal: [
        { etiqueta: 'Operador', valorEtiqueta: this.operador },
        { etiqueta: 'Número', valorEtiqueta: this.venta.numeroCelular },
      ],
    };
  }
}
