import { Directive, inject, Input } from '@angular/core';
import { compraHecha, pagos } from 'src/nucleo/pagos';
import { RegistroPaginas } from 'src/plataforma/paginas';
import { ClasePagina } from 'src/plataforma/vistas';
import { PaginaBase } from 'src/services/pagina-base';
import { SALDO_BILLETERA } from 'src/services/pasarelas/transacciones-pasarelas';
import { quedoSinRespuesta } from 'src/services/respuesta-error';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { CaminoVenta, Ventas } from 'src/services/ventas';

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
  /** The payment that has loaded the price. */
  @Input() idTransaccion?: number;

  /** Sells at once from the wallet; with another means the price is loaded first. */
  protected async pagar(
    valorRecarga: string | number,
    datosRecarga: D,
    vender: () => Promise<unknown>,
  ): Promise<void> {
    // What the gateway has loaded must not be paid there again.
    const conSaldo = !this.tipoPago || this.tipoPago === SALDO_BILLETERA;
    if (this.validaTrans || conSaldo) return void (await vender());
    const paginaPadre = this.nombrePagina;
    await this.navCtrl.push('RecargaPsePage', { valorRecarga, paginaPadre, datosRecarga });
  }

  /** The charge itself. While nobody knows how it went, no payment may ask for this purchase again. */
  protected cobrar<S, R extends Partial<RespuestaVenta>>(camino: CaminoVenta<S, R>): Promise<void> {
    return this.ventas.vender(this, {
      ...camino,
      vender: async (solicitud) => {
        const sigueSinHacer = compraHecha(this.nombrePagina);
        try {
          const respuesta = await camino.vender(solicitud);
          if (this.idTransaccion) pagos.olvidar({ id: this.idTransaccion });
          return respuesta;
        } catch (fallo) {
          if (!quedoSinRespuesta(fallo)) sigueSinHacer();
          throw fallo;
        }
      },
    });
  }

  private get nombrePagina(): string {
    return this.registro.deClase(this.constructor as ClasePagina)!.nombre;
  }
}
