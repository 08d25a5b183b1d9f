import { Directive, inject, Input } from '@angular/core';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { PaginaBase } from 'src/services/pagina-base';
import { Ventas } from 'src/services/ventas';
import { Juego, JuegosProvider, SolicitudJuego } from './juegos';
import { RespuestaVentaJuego } from './juegos-registros';

/**
 * Sells a bet at the price that the bet page has received. Each game adds its template and its
 * receipt:
 *
 *   readonly juego = BONIMAS;
 *   protected recibo(respuesta) { return this.alertaProvider.funConfirTransaccionModal(…); }
 *
 * Each page must also declare `static readonly necesita = ['venta']`. Otherwise the page
 * could open without a bet.
 */
@Directive()
export abstract class PaginaResumenJuego extends PaginaBase {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly juegosProvider = inject(JuegosProvider);
  private readonly ventas = inject(Ventas);

  abstract readonly juego: Juego;
  /** `valor` holds the price of the bet. */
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
