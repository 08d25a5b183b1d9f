import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { ToolbarBackComponent } from '../../../../components/toolbar-back/toolbar-back';
import { Aperturas } from '../../../../services/aperturas';
import { ApuestasProvider } from '../../../../services/apuestas/apuestas';
import { PaginaBase } from '../../../../services/pagina-base';

interface Juego {
  titulo: string;
  icono: string;
  ir: () => Promise<void>;
}

/** The menu of the games. */
@Component({
  selector: 'page-apuestas',
  imports: [IonContent, ToolbarBackComponent],
  templateUrl: './apuestas.html',
  styleUrl: './apuestas.scss',
})
export class ApuestasPage extends PaginaBase {
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);
  private readonly apuestasProvider = inject(ApuestasProvider);

  readonly juegos: Juego[] = [
    { titulo: 'Chance', icono: 'icono_chance.png', ir: () => this.funIrAChance() },
    { titulo: 'Lotería', icono: 'icono_loteria.png', ir: () => this.funIrALoteria() },
    { titulo: 'Orbela', icono: 'icono_orbela.png', ir: () => this.funIrAOrbela() },
    { titulo: 'Bis Acierto', icono: 'icono_bis_acierto.png', ir: () => this.funIrABisacierto() },
  ];

  funIrAJuego({ ir }: Juego): void {
    void this.unaVez(ir);
  }

  private funIrAChance(): Promise<void> {
    return this.aperturas.entrar(this, 'ChancePage', {
      operacion: (lugar) => this.apuestasProvider.funAbrirPantallaChance(lugar),
      rechazada: { titulo: 'LO SENTIMOS' },
    });
  }

  private funIrALoteria(): Promise<void> {
    return this.aperturas.entrar(this, 'LoteriaPage', {
      operacion: (lugar) => this.apuestasProvider.funAbrirPantallaLoteria(lugar),
    });
  }

  private funIrAOrbela(): Promise<void> {
    return this.aperturas.entrar(
      this,
      'OrbelaPage',
      { operacion: (lugar) => this.apuestasProvider.funAbrirPantallaOrbela(lugar) },
      ({ listadoSubProductos, listadoSorteos, listadoSignos }) => ({
        listadoSubProductos,
        listadoSorteos,
        listadoSignos,
      }),
    );
  }

  /** Its lotteries come with the app. */
  private async funIrABisacierto(): Promise<void> {
    if (await this.aperturas.lugar(this)) await this.navCtrl.push('LoteriasBAPage');
  }
}
