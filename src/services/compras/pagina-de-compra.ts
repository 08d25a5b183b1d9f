/**
 * Whatever is bought in two pages: this one puts it together, and `ResumenDeCompra` sells it, from the
 * wallet or after a visit to a gateway. `codigos-de-compra.ts` names the codes that confirm a purchase,
 * and `Salidas` asks before the customer leaves.
 */
import { Directive, inject } from '@angular/core';
import { Parametros } from 'src/plataforma/vistas';
import { Codigos } from 'src/services/codigos/codigos';
import { CommonVxclientProvider, SolicitudPreventa } from 'src/services/common-vxclient';
import { PaginaBase } from 'src/services/pagina-base';
import { CodigoDeCompra } from './codigos-de-compra';

/** `ResumenDeCompra` must be told the price, and the payment means that the form has brought. */
type Compra =
  { datosRecarga: { valor: string | number }; tipoPago: string } | { datosRecarga?: undefined };

/** The page on which a purchase is put together. */
@Directive()
export abstract class PaginaDeCompra extends PaginaBase {
  private readonly codigos = inject(Codigos);
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);

  /** The summary asks for it as its own `codigo`. `undefined` where no code is ever wanted. */
  protected abstract readonly codigo: CodigoDeCompra | undefined;
  /** Whether the summary will ask for a code; unknown until the back end has said so. */
  private pideCodigo?: boolean;

  override puedeEntrar(): boolean {
    // An answer that doesn't come is asked for again when the customer goes on.
    this.consultarCodigo().catch(() => undefined);
    return true;
  }

  /** Has a code sent where one is wanted and the purchase checked, and opens its summary. */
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
