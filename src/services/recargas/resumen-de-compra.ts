import { Directive, inject, Input, OnInit } from '@angular/core';
import { SALDO_BILLETERA } from 'src/services/compra-pin/transacciones-pasarelas';
import { PaginaBase } from 'src/services/pagina-base';
import { Confir } from 'src/services/recibo';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { TransaccionesProvider } from 'src/services/transacciones';
import { CaminoVenta, Ventas } from 'src/services/ventas';
import { CodigoDeCompra } from './codigos-de-compra';

/**
 * The summary of something that the wallet pays, perhaps after a gateway has loaded
 * the amount into it. The gateway's page then opens the summary anew, which sells at
 * once: the customer has confirmed the purchase before.
 */
@Directive()
export abstract class ResumenDeCompra<V extends { valor: string | number }>
  extends PaginaBase
  implements OnInit
{
  static readonly necesita = [['datosRecarga', 'datosR']];
  protected readonly transaccionesProvider = inject(TransaccionesProvider);
  private readonly ventas = inject(Ventas);

  @Input() datosRecarga?: V;
  @Input() tipoPago?: string;
  // Given by the gateway's page.
  @Input() validaTrans = false;
  @Input() datosR?: V;

  /** The summary's own name, by which the gateway's page finds the way back. */
  protected abstract readonly nombre: string;
  protected abstract readonly codigo: CodigoDeCompra;
  protected readonly trasRechazo: CaminoVenta<V, RespuestaVenta>['trasRechazo'] = 'quedarse';

  protected abstract vender(venta: V): Promise<RespuestaVenta>;
  /** The head of the receipt; its amounts follow from the sale. */
  protected abstract recibo(): Confir | Promise<Confir>;

  ngOnInit(): void {
    if (this.validaTrans) this.comprar();
  }

  get venta(): V {
    return (this.datosR ?? this.datosRecarga)!;
  }

  /** No second code after the gateway. */
  get pasoCodigo(): CodigoDeCompra | undefined {
    return this.validaTrans ? undefined : this.codigo;
  }

  /** The code, where one is wanted, has been accepted. */
  funRecargar(): void {
    // What the gateway has loaded must not be paid there again.
    if (this.validaTrans || this.tipoPago === SALDO_BILLETERA) return this.comprar();
    void this.navCtrl.push('RecargaPsePage', {
      valorRecarga: this.venta.valor,
      paginaPadre: this.nombre,
      datosRecarga: this.venta,
    });
  }

  private comprar(): void {
    const { venta } = this;
    void this.ventas.vender(this, {
      nombre: 'recarga',
      solicitud: () => venta,
      vender: () => this.vender(venta),
      recibo: async ({ saldoActual }) =>
        this.alertaProvider.funConfirTransaccionModal({
          ...(await this.recibo()),
          valorTotal: venta.valor,
          saldoActual,
        }),
      trasRechazo: this.trasRechazo,
    });
  }
}
