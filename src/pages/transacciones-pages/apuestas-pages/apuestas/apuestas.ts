/*
 * Offers four betting games as a menu and opens the page of the one that is tapped. Chance,
 * Lotería and Orbela go through `aperturas.entrar`, which gets the page to open and the opening
 * request as a function of the customer's place. Bis Acierto only needs a place before its page
 * opens.
 */
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { MenuOpcionesComponent, OpcionMenu } from 'src/components/menu-opciones/menu-opciones';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { Aperturas } from 'src/services/aperturas';
import { ApuestasProvider } from 'src/services/apuestas/apuestas';
import { OrbelaProvider } from 'src/services/apuestas/orbela';
import { PaginaBase } from 'src/services/pagina-base';

@Component({
  selector: 'page-apuestas',
  imports: [IonContent, MenuOpcionesComponent, ToolbarBackComponent],
  templateUrl: './apuestas.html',
})
export class ApuestasPage extends PaginaBase {
  /**
   * `TabsPage` reads this from the class of the page on top of the stack, and shows the tab bar
   * only if it is true.
   */
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);
  private readonly apuestasProvider = inject(ApuestasProvider);
  private readonly orbelaProvider = inject(OrbelaProvider);

  /**
   * The arrow functions delay each opening until the tap and keep `this` bound to the page.
   */
  readonly juegos: OpcionMenu[] = [
    { titulo: 'Chance', imagen: 'iconos/menu/icono_chance.png', abrir: () => this.funIrAChance() },
    {
      titulo: 'Lotería',
      imagen: 'iconos/menu/icono_loteria.png',
      abrir: () => this.funIrALoteria(),
    },
    { titulo: 'Orbela', imagen: 'iconos/menu/icono_orbela.png', abrir: () => this.funIrAOrbela() },
    {
      titulo: 'Bis Acierto',
      imagen: 'iconos/menu/icono_bis_acierto.png',
      abrir: () => this.funIrABisacierto(),
    },
  ];

  private funIrAChance(): Promise<void> {
    // The last function turns the text flag of the answer into a boolean: 'S' gives true, and
    // another value or none gives false.
    return this.aperturas.entrar(
      this,
      'ChancePage',
      {
        operacion: (lugar) => this.apuestasProvider.funAbrirPantallaChance(lugar),
        rechazada: { titulo: 'LO SENTIMOS' },
      },
      ({ esEjeCafetero }) => ({ esEjeCafetero: esEjeCafetero === 'S' }),
    );
  }

  private funIrALoteria(): Promise<void> {
    return this.aperturas.entrar(this, 'LoteriaPage', {
      operacion: (lugar) => this.apuestasProvider.funAbrirPantallaLoteria(lugar),
    });
  }

  private funIrAOrbela(): Promise<void> {
    // Picks three lists by name, so that other fields of the answer don't travel along with them.
    return this.aperturas.entrar(
      this,
      'OrbelaPage',
      { operacion: (lugar) => this.orbelaProvider.funAbrirPantallaOrbela(lugar) },
      ({ listadoSubProductos, listadoSorteos, listadoSignos }) => ({
        listadoSubProductos,
        listadoSorteos,
        listadoSignos,
      }),
    );
  }

  /** This game needs no opening request, because the app itself contains the list of lotteries. */
  private async funIrABisacierto(): Promise<void> {
    // The place is only a condition here: without one the customer stays on this menu, and the
    // pushed page gets no parameters.
    if (await this.aperturas.lugar(this)) await this.navCtrl.push('LoteriasBAPage');
  }
}
