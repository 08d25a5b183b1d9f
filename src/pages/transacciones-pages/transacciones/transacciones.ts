/*
 * Builds a fixed list of menu options, each with a callback that opens its page. Top-ups, giros,
 * the giro history and Jugalia go through `Aperturas.entrar`, which gets the target page and the
 * request to send for it. The other two differ: the movements page is pushed at once, and betting
 * loads its parameters first and lets the answer decide what follows.
 */
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { LogopagesComponent } from 'src/components/logos/logos';
import { MenuOpcionesComponent, OpcionMenu } from 'src/components/menu-opciones/menu-opciones';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { Aperturas } from 'src/services/aperturas';
import { ApuestasProvider } from 'src/services/apuestas/apuestas';
import { TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import { PaginaBase } from 'src/services/pagina-base';
import { TransaccionesRecargas } from 'src/services/recargas/transacciones-recargas';

/** A menu for the most used operations. Most options first send their opening request. */
@Component({
  selector: 'page-transacciones',
  imports: [IonContent, LogopagesComponent, MenuOpcionesComponent, ToolbarBackComponent],
  templateUrl: './transacciones.html',
})
export class TransaccionesPage extends PaginaBase {
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);
  private readonly apuestasProvider = inject(ApuestasProvider);
  private readonly transaccionesGiros = inject(TransaccionesGiros);
  private readonly transaccionesRecargas = inject(TransaccionesRecargas);

  /**
   * The callbacks are arrow functions, so `this` stays the page when the menu calls them, and the
   * injected services are read only at that moment.
   */
  readonly opciones: OpcionMenu[] = [
    { titulo: 'Movimientos', imagen: 'imgs/btnConsultas.png', abrir: () => this.funIrAConsulta() },
    {
      titulo: 'Recarga de celular',
      imagen: 'imgs/btnRecargas.png',
      abrir: () => this.funIrARecargas(),
    },
    { titulo: 'Giros', imagen: 'imgs/btnGiros.png', abrir: () => this.funIrAGiros() },
    {
      titulo: 'Histórico Giros',
      imagen: 'imgs/icono-historicogiros.png',
      abrir: () => this.funIrAHistoricoGiros(),
    },
    { titulo: 'Apuestas', imagen: 'imgs/btnApuesta.png', abrir: () => this.funIrAApuesta() },
    {
      titulo: 'Recarga Jugalia',
      imagen: 'imgs/icon_imagen_jugalia.svg',
      abrir: () => this.funIrARecargaJugalia(),
    },
  ];

  private funIrAConsulta(): Promise<boolean> {
    return this.navCtrl.push('MovimientosPage');
  }

  /**
   * The last argument turns the answer into the data for `OperadoresPage`: `listadoOperadores` is
   * renamed to `operadores` and wrapped with `numeroSerieVirtual` in one `objOperadores`. A change
   * to these names must also be made in that page.
   */
  private funIrARecargas(): Promise<void> {
    return this.aperturas.entrar(
      this,
      'OperadoresPage',
      {
        operacion: (lugar) => this.transaccionesRecargas.funAbrirPantallaRecarga(lugar),
        sinPregunta: true,
      },
      ({ listadoOperadores: operadores, numeroSerieVirtual }) => ({
        objOperadores: { operadores, numeroSerieVirtual },
      }),
    );
  }

  private funIrAGiros(): Promise<void> {
    return this.aperturas.entrar(this, 'RemitenteGirosPage', {
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaGiros(lugar),
      sinPregunta: true,
    });
  }

  /**
   * Unlike the other openings here, this one also sets how a rejected request is shown.
   */
  private funIrAHistoricoGiros(): Promise<void> {
    return this.aperturas.entrar(this, 'HistoricoGirosPage', {
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaHistoricoGiros(lugar),
      sinPregunta: true,
      rechazada: { aviso: 'error' },
    });
  }

  private funIrARecargaJugalia(): Promise<void> {
    return this.aperturas.entrar(this, 'JugaliaPage', {
      operacion: (lugar) => this.transaccionesRecargas.funAbrirPantallaJugalia(lugar),
      sinPregunta: true,
    });
  }

  /**
   * The parameters must arrive before anything opens. If `actualizarDatos` is set, the customer is
   * asked to update their data, with the text from the answer, and the betting page isn't pushed
   * here. If loading fails, the promise rejects and neither happens.
   */
  private async funIrAApuesta(): Promise<void> {
    const { actualizarDatos, mensajeCliente } =
      await this.apuestasProvider.cargarParametrosApuestas();
    if (actualizarDatos) void this.pedirActualizarDatos(mensajeCliente);
    else void this.navCtrl.push('ApuestasPage');
  }
}
