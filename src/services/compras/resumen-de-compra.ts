import { Directive, Input, OnInit } from '@angular/core';
import { Fila, Recibo } from 'src/services/recibo';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { CaminoVenta } from 'src/services/ventas';
import { CodigoDeCompra } from './codigos-de-compra';
import { ResumenConMedio } from './resumen-con-medio';

/**
 * The base class for the summary of a purchase from `PaginaDeCompra`. After a payment at a gateway, it makes
 * the purchase at once, because the customer has already confirmed it.
 */
@Directive()
export abstract class ResumenDeCompra<
  V extends { valor: string | number },
  R extends RespuestaVenta = RespuestaVenta,
>
  extends ResumenConMedio<V>
  implements OnInit
{
  static readonly necesita = [['datosRecarga', 'datosR']];

  @Input() datosRecarga?: V;
  /**
   * The one-time code for this purchase, if it needs one. Missing when the summary opens again after a payment
   * at a gateway.
   */
  @Input() codigo?: CodigoDeCompra;

  lineas: Fila[] = [];

  protected readonly nombre?: CaminoVenta<V, R>['nombre'];
  protected readonly trasRechazo: CaminoVenta<V, R>['trasRechazo'] = 'quedarse';

  /** The rows with the purchase and its price. */
  protected abstract detalle(venta: V): Fila[];
  protected abstract vender(venta: V): Promise<R>;
  /** The title and the first rows of the receipt. The total and the balance are added. */
  protected abstract recibo(respuesta: R): Recibo | Promise<Recibo>;

  ngOnInit(): void {
    this.lineas = this.detalle(this.venta);
    if (this.validaTrans) this.comprar(false);
  }

  get venta(): V {
    return (this.datosR ?? this.datosRecarga)!;
  }

  /** `conCodigo` is the value of the event `aceptar` of `kx-resumen`. */
  comprar(conCodigo: boolean): void {
    const { venta, nombre, trasRechazo } = this;
    void this.pagar(conCodigo, venta.valor, venta, () =>
      this.cobrar({
        nombre,
        solicitud: () => venta,
        vender: () => this.vender(venta),
        recibo: async (respuesta) =>
          this.alertaProvider.funConfirTransaccionModal({
            ...(await this.recibo(respuesta)),
            valorTotal: venta.valor,
            saldoActual: respuesta.saldoActual,
          }),
        trasRechazo,
      }),
    );
  }
}
