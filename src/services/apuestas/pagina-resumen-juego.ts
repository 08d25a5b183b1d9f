import { Directive, inject, Input } from '@angular/core';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { PaginaBase } from 'src/services/pagina-base';
import { Ventas } from 'src/services/ventas';
import { Juego, JuegosProvider, SolicitudJuego } from './juegos';
import { RespuestaVentaJuego } from './juegos-registros';

/**
 * Sells a bet at the price that its page was told. What it shows, and the
 * receipt, are the game's:
 *
 *   readonly juego = BONIMAS;
 *   protected recibo(respuesta) { return this.alertaProvider.funConfirTransaccionModal(…); }
 *
 * A page names its parameters again: `static readonly necesita = ['venta']`.
 */
@Directive()
export abstract class PaginaResumenJuego extends PaginaBase {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly juegosProvider = inject(JuegosProvider);
  private readonly ventas = inject(Ventas);

  abstract readonly juego: Juego;
  /** Its `valor` is the price. */
  @Input({ required: true }) venta!: SolicitudJuego;
  @Input() esVentaCruzada: 'S' | 'N' = 'N';

  protected abstract recibo(respuesta: RespuestaVentaJuego): Promise<void>;

  pagar(): void {
    const { venta, esVentaCruzada, juego } = this;
    void this.ventas.vender(this, {
      solicitud: () => venta,
      mismoLugar: true,
      comprobar: () =>
        this.commonVxclientProvider.funValidarPreventa({
          valorTransaccion: venta.valor,
          subProductoId: venta.subproductoId,
          esVentaCruzada,
        }),
      vender: (solicitud) => this.juegosProvider.funRealizarVenta(juego, solicitud),
      recibo: (respuesta) => this.recibo(respuesta),
      trasRechazo: 'volver',
    });
  }
}
