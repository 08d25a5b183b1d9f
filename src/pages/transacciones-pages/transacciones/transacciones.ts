import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { LogopagesComponent } from '../../../components/logos/logos';
import { ToolbarBackComponent } from '../../../components/toolbar-back/toolbar-back';
import { Aperturas } from '../../../services/aperturas';
import { PaginaBase } from '../../../services/pagina-base';
import { TransaccionesProvider } from '../../../services/transacciones';

/** The main money features on one page. Each opens only if its back end lets the customer in. */
@Component({
  selector: 'page-transacciones',
  imports: [IonContent, LogopagesComponent, ToolbarBackComponent],
  templateUrl: './transacciones.html',
})
export class TransaccionesPage extends PaginaBase {
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);
  private readonly transaccionesProvider = inject(TransaccionesProvider);

  /** The pictures are files of "assets/imgs/". */
  readonly opciones = [
    { titulo: 'Movimientos', imagen: 'btnConsultas.png', abrir: () => this.funIrAConsulta() },
    { titulo: 'Recarga de celular', imagen: 'btnRecargas.png', abrir: () => this.funIrARecargas() },
    { titulo: 'Giros', imagen: 'btnGiros.png', abrir: () => this.funIrAGiros() },
    {
      titulo: 'Histórico Giros',
      imagen: 'icono-historicogiros.png',
      abrir: () => this.funIrAHistoricoGiros(),
    },
    { titulo: 'Apuestas', imagen: 'btnApuesta.png', abrir: () => this.funIrAApuesta() },
    {
      titulo: 'Recarga Jugalia',
      imagen: 'icon_imagen_jugalia.svg',
      abrir: () => this.funIrARecargaJugalia(),
    },
  ];

  funAbrir(abrir: () => Promise<unknown>): void {
    void this.unaVez(abrir);
  }

  private funIrAConsulta(): Promise<boolean> {
    return this.navCtrl.push('MovimientosPage');
  }

  private funIrARecargas(): Promise<void> {
    return this.aperturas.entrar(
      this,
      'OperadoresPage',
      {
        operacion: (lugar) => this.transaccionesProvider.funAbrirPantallaRecarga(lugar),
        sinPregunta: true,
      },
      ({ listadoOperadores: operadores, numeroSerieVirtual }) => ({
        objOperadores: { operadores, numeroSerieVirtual },
      }),
    );
  }

  private funIrAGiros(): Promise<void> {
    return this.aperturas.entrar(this, 'RemitenteGirosPage', {
      operacion: (lugar) => this.transaccionesProvider.funAbrirPantallaGiros(lugar),
      sinPregunta: true,
    });
  }

  private funIrAHistoricoGiros(): Promise<void> {
    return this.aperturas.entrar(this, 'HistoricoGirosPage', {
      operacion: (lugar) => this.transaccionesProvider.funAbrirPantallaHistoricoGiros(lugar),
      sinPregunta: true,
      rechazada: { aviso: 'error' },
    });
  }

  private funIrARecargaJugalia(): Promise<void> {
    return this.aperturas.entrar(this, 'JugaliaPage', {
      operacion: (lugar) => this.transaccionesProvider.funAbrirPantallaJugalia(lugar),
      sinPregunta: true,
    });
  }

  private async funIrAApuesta(): Promise<void> {
    try {
      const { actualizarDatos, mensajeCliente = '' } =
        await this.transaccionesProvider.cargarParametrosApuestas();
      if (actualizarDatos) void this.pedirActualizarDatos(mensajeCliente);
      else void this.navCtrl.push('ApuestasPage');
    } catch (fallo) {
      this.mostrarFallo(fallo);
    }
  }
}
