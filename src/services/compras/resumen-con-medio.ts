import { Directive, inject, Input } from '@angular/core';
import { pagos } from 'src/nucleo/pagos';
import { RegistroPaginas } from 'src/plataforma/paginas';
import { ClasePagina } from 'src/plataforma/vistas';
import { PaginaBase, TrasFallo } from 'src/services/pagina-base';
import { SALDO_BILLETERA } from 'src/services/pasarelas/transacciones-pasarelas';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { CaminoVenta, Ventas } from 'src/services/ventas';
import { faltaElCodigo } from './codigos-de-compra';

const EN_SALDO =
  'El dinero que pagaste está en tu saldo. Si lo intentas de nuevo, paga con tu saldo.';
const EN_CAMINO = 'El dinero de tu pago llegará a tu saldo cuando tu banco lo confirme.';

/**
 * The base class for summaries of purchases that the wallet pays. If the customer chooses a gateway, the
 * payment there first tops up the wallet. On a phone, `RecargaPsePage` then opens the summary again with the
 * data of the purchase. In a browser, the customer must start the purchase again.
 */
@Directive()
export abstract class ResumenConMedio<D> extends PaginaBase {
  private readonly registro = inject(RegistroPaginas);
  private readonly ventas = inject(Ventas);

  /** The code of the payment method. An empty text means the wallet. */
  @Input() tipoPago = '';
  // `RecargaPsePage` sets these inputs.
  @Input() datosR?: D;
  @Input() validaTrans = false;
  /** The id of the payment that tops up the wallet, and whether it has been approved. */
  @Input() idTransaccion?: number;
  @Input() pagoAprobado = false;

  /** The one-time code that confirms the sale. It isn't asked for again after a gateway. */
  abstract readonly codigo?: object;

  /**
   * Makes the purchase if the customer pays with the wallet. With another payment method, it opens the page
   * that tops up the wallet first.
   */
  protected async pagar(
    conCodigo: boolean,
    valorRecarga: string | number,
    datosRecarga: D,
    vender: () => Promise<unknown>,
  ): Promise<void> {
    if (!this.validaTrans && faltaElCodigo(this, conCodigo)) return;
    // After a payment at a gateway, the wallet pays. If the gateway opened again, the customer would pay
    // twice.
    const conSaldo = !this.tipoPago || this.tipoPago === SALDO_BILLETERA;
    if (this.validaTrans || conSaldo) return void (await vender());
    const { nombre: paginaPadre } = this.registro.deClase(this.constructor as ClasePagina)!;
    await this.navCtrl.push('RecargaPsePage', { valorRecarga, paginaPadre, datosRecarga });
  }

  protected cobrar<S, R extends Partial<RespuestaVenta>>(camino: CaminoVenta<S, R>): Promise<void> {
    return this.ventas.vender(this, {
      ...camino,
      vender: async (solicitud) => {
        const respuesta = await camino.vender(solicitud);
        // The payment stays stored if it is still pending, so that the customer is informed of its approval
        // later.
        if (this.pagoAprobado) pagos.olvidar({ id: this.idTransaccion! });
        return respuesta;
      },
    });
  }

  /** After a gateway, the error notice also says where the customer's money is. */
  override mostrarFallo(fallo: unknown, tras?: TrasFallo): void {
    const ademas = this.pagoAprobado ? EN_SALDO : EN_CAMINO;
    super.mostrarFallo(fallo, this.validaTrans ? { ...tras, ademas } : tras);
  }
}
