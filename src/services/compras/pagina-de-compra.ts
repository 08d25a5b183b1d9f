/**
 * Most purchases have two pages: a form that extends `PaginaDeCompra` and a summary that extends
 * `ResumenDeCompra`. `codigos-de-compra.ts` lists the codes that confirm a purchase, and `Salidas` asks
 * before the customer leaves.
 */
import { Directive, inject } from '@angular/core';
import { Parametros } from 'src/plataforma/vistas';
import { Codigos } from 'src/services/codigos/codigos';
import { CommonVxclientProvider, SolicitudPreventa } from 'src/services/common-vxclient';
import { PaginaBase } from 'src/services/pagina-base';
import { CodigoDeCompra } from './codigos-de-compra';

/** Makes sure that the summary gets the price and the chosen payment method. */
type Compra =
  { datosRecarga: { valor: string | number }; tipoPago: string } | { datosRecarga?: undefined };

@Directive()
export abstract class PaginaDeCompra extends PaginaBase {
  private readonly codigos = inject(Codigos);
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);

  /** The code that the summary asks for, or `undefined` if this purchase never needs one. */
  protected abstract readonly codigo: CodigoDeCompra | undefined;
  /** Tells whether the back end currently wants a code. `undefined` until it has answered. */
  private pideCodigo?: boolean;

  override puedeEntrar(): boolean {
    // If this request fails, `resumir` sends it again.
    this.consultarCodigo().catch(() => undefined);
    return true;
  }

  /**
   * If the purchase needs a one-time code, asks the back end to send it. With `preventa`, the back end then
   * checks whether the wallet can pay. After that, the summary opens.
   */
  protected resumir(
    resumen: string,
    parametros: Parametros & Compra,
    preventa?: SolicitudPreventa,
  ): Promise<void> {
    return this.paso(async () => {
      if (this.pideCodigo === undefined) await this.consultarCodigo();
      if (this.codigo && this.pideCodigo) await this.codigos.enviar(this.codigo.tipoRegistro);
      if (preventa) await this.commonVxclientProvider.funValidarPreventa(preventa);
      await this.navCtrl.push(resumen, { ...parametros, codigo: this.codigo });
    });
  }

  private async consultarCodigo(): Promise<void> {
    if (!this.codigo) return;
    const { encendido } = await this.codigos.leerInterruptor(this.codigo.interruptor);
    this.pideCodigo = encendido;
  }
}
