import { Directive, inject } from '@angular/core';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { precioDe } from 'src/services/precio';
import { Juego, RespuestaPreventa, SolicitudJuego } from './juegos';
import { numeroRepetido } from './numeros';
import { PaginaModos } from './pagina-modos';
import { Jugada, solicitudJuego } from './solicitud-juego';

const SIN_MODOS = 'Este juego no está disponible donde te encuentras.';

/** A bet with its price. The back end has checked that the wallet can pay for it. */
export interface ApuestaCotizada {
  solicitud: SolicitudJuego;
  respuesta: RespuestaPreventa;
}

/**
 * The page where the customer fills in a bet. It loads the modes of the game, asks for the price
 * and opens the summary page. Each game adds only its record, its fields and the method that
 * empties them:
 *
 *   readonly juego = BONIMAS;
 *   protected vaciar() { … }
 *   funContinuar() { this.irAlResumen({ loterias: …, numeros: [this.varNumero] }); }
 */
@Directive()
export abstract class PaginaJuego extends PaginaModos {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  abstract override readonly juego: Juego;

  /**
   * Runs each time the page becomes visible. If the customer first had to update their personal data, the
   * modes are only loaded after that.
   */
  ionViewWillEnter(): void {
    void this.cargarModos();
  }

  funGoBack(): void {
    void this.navCtrl.popToRoot();
  }

  protected irAlResumen(jugada: Omit<Jugada, 'modo' | 'detalle'>): void {
    void this.paso(async () => {
      const cotizacion = await this.cotizar(jugada);
      if (!cotizacion) return;
      await this.navCtrl.push(this.juego.resumen, {
        venta: { ...cotizacion.solicitud, valor: cotizacion.respuesta.valor },
        esVentaCruzada: jugada.ventaCruzada?.esVentaCruzada ?? 'N',
      });
    });
  }

  /**
   * Gets the price and checks that the wallet can pay it. Returns nothing if the bet contains a
   * number twice.
   */
  protected async cotizar(
    jugada: Omit<Jugada, 'modo' | 'detalle'>,
  ): Promise<ApuestaCotizada | undefined> {
    const { varChance: modo, detalle, juego } = this;
    if (!modo || !detalle) return undefined;
    const repetido = numeroRepetido(jugada.numeros);
    if (repetido !== undefined) {
      void this.alertaProvider.informacion({
        titulo: '¡Número Repetido!',
        mensaje: `El número ${repetido} se encuentra más de una vez, por favor rectificar.`,
      });
      return undefined;
    }
    const solicitud = solicitudJuego(juego, { ...jugada, modo, detalle });
    const respuesta = await this.juegosProvider.funRealizaPreVenta(juego, solicitud);
    await this.commonVxclientProvider.funValidarPreventa({
      valorTransaccion: precioDe(respuesta.valor),
      subProductoId: solicitud.subproductoId,
      esVentaCruzada: jugada.ventaCruzada?.esVentaCruzada ?? 'N',
    });
    return { solicitud, respuesta };
  }

  private async cargarModos(): Promise<void> {
    if (!this.listadoSubProductos) {
      const respuesta = await this.abrirPantalla();
      if (!respuesta) return;
      this.listadoSubProductos = respuesta.listadoSubProductos ?? [];
    }
    if (!this.juego.modoInicial || this.varChance) return;
    const ultimo = this.listadoSubProductos.at(-1);
    if (ultimo) this.funHabilitarLoterias(ultimo, true);
    else void this.alertaProvider.informacion({ mensaje: SIN_MODOS, alIrse: this.alInicio });
  }
}
