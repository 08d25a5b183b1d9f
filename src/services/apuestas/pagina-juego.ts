import { Directive, inject } from '@angular/core';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { precioDe } from 'src/services/precio';
import { Juego, RespuestaPreventa, SolicitudJuego } from './juegos';
import { numeroRepetido } from './numeros';
import { PaginaModos } from './pagina-modos';
import { Jugada, solicitudJuego } from './solicitud-juego';

const SIN_MODOS = 'Este juego no está disponible donde te encuentras.';

/** A bet that the back end has priced, and the wallet may pay. */
export interface ApuestaCotizada {
  solicitud: SolicitudJuego;
  respuesta: RespuestaPreventa;
}

/**
 * Where a bet is put together: the modes of the game, what the chosen one
 * allows, and the way on to the page that sells the bet. A game is its record,
 * its fields and what empties them:
 *
 *   readonly juego = BONIMAS;
 *   protected vaciar() { … }
 *   funContinuar() { this.irAlResumen({ loterias: …, numeros: [this.varNumero] }); }
 */
@Directive()
export abstract class PaginaJuego extends PaginaModos {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  abstract override readonly juego: Juego;

  /** Also for who comes back from bringing the personal data up to date. */
  ionViewWillEnter(): void {
    void this.cargarModos();
  }

  funGoBack(): void {
    void this.navCtrl.popToRoot();
  }

  /** On to the page that shows the bet with its price, and sells it. */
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

  /** Asks for the price and whether the wallet may pay it; nothing when a number is there twice. */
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
