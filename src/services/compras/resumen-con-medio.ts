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
 * The summary of something that the wallet pays, perhaps after a gateway has loaded its price
 * into it. The gateway's page then opens the summary anew, with what is to be sold.
 */
@Directive()
export abstract class ResumenConMedio<D> extends PaginaBase {
  private readonly registro = inject(RegistroPaginas);
  private readonly ventas = inject(Ventas);

  /** The code of the means; a form that offers none pays from the wallet. */
  @Input() tipoPago = '';
  // Given by the gateway's page.
  @Input() datosR?: D;
  @Input() validaTrans = false;
  /** The payment that loads the price, and whether it has come through. */
  @Input() idTransaccion?: number;
  @Input() pagoAprobado = false;

  /** The one-time code that confirms the sale. After a gateway it isn't asked for again. */
  abstract readonly codigo?: object;

  /** Sells at once from the wallet; with another means the price is loaded first. */
  protected async pagar(
    conCodigo: boolean,
    valorRecarga: string | number,
    datosRecarga: D,
    vender: () => Promise<unknown>,
  ): Promise<void> {
    if (!this.validaTrans && faltaElCodigo(this, conCodigo)) return;
    // What the gateway has loaded must not be paid there again.
    const conSaldo = !this.tipoPago || this.tipoPago === SALDO_BILLETERA;
    if (this.validaTrans || conSaldo) return void (await vender());
    const { nombre: paginaPadre } = this.registro.deClase(this.constructor as ClasePagina)!;
    await this.navCtrl.push('RecargaPsePage', { valorRecarga, paginaPadre, datosRecarga });
  }

  /** The charge itself. */
  protected cobrar<S, R extends Partial<RespuestaVenta>>(camino: CaminoVenta<S, R>): Promise<void> {
    return this.ventas.vender(this, {
      ...camino,
      vender: async (solicitud) => {
        const respuesta = await camino.vender(solicitud);
        // The customer has yet to hear of one that comes through later.
        if (this.pagoAprobado) pagos.olvidar({ id: this.idTransaccion! });
        return respuesta;
      },
    });
  }

  /** A refusal after a gateway tells where the money is, too. */
  override mostrarFallo(fallo: unknown, tras?: TrasFallo): void {
    const ademas = this.pagoAprobado ? EN_SALDO : EN_CAMINO;
    super.mostrarFallo(fallo, this.validaTrans ? { ...tras, ademas } : tras);
  }
}
