import { Component, inject, OnDestroy, OnInit, QueryList, ViewChildren } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { IonTabButton } from '@ionic/angular/ion-tab-button';
import { homeOutline } from 'ionicons/icons';
import { PilaComponent } from '../../components/pila/pila';
import { Eventos } from '../../plataforma/eventos';
import { Pilas, RegistroPaginas } from '../../plataforma/navegacion';
import { PaginaBase } from '../../services/pagina-base';

let yaAbierta = false;

/** The root of the app: the log-in road and, once a home page has shown itself, the "Inicio" tab. */
@Component({
  selector: 'kx-tabs',
  imports: [IonIcon, IonLabel, IonTabBar, IonTabButton, PilaComponent],
  templateUrl: './tabs.html',
  styleUrl: './tabs.scss',
})
export class TabsPage extends PaginaBase implements OnInit, OnDestroy {
  private readonly pilas = inject(Pilas);
  private readonly registro = inject(RegistroPaginas);
  @ViewChildren(PilaComponent) private pestanas!: QueryList<PilaComponent>;

  readonly tab1Root = this.paginaDeLaDireccion();
  readonly tab2Root = 'InicioPage';
  readonly iconoInicio = homeOutline;
  mostrarCinta = false;
  elegida = 0;
  /** The second tab gets its home page when it is first chosen. */
  segundaAbierta = false;

  private readonly suscripcion = inject(Eventos).suscribir(
    'tabs:mostrarCinta',
    (mostrar) => (this.mostrarCinta = mostrar),
  );

  ngOnInit(): void {
    setTimeout(() => this.elegir(0));
  }

  ngOnDestroy(): void {
    this.suscripcion.unsubscribe();
  }

  /** A tap on the tab in view leads back to its home page. */
  elegirInicio(): void {
    if (this.elegida === 1) return void this.pilas.pestana?.popToRoot();
    this.segundaAbierta = true;
    setTimeout(() => this.elegir(1));
  }

  private elegir(pestana: number): void {
    this.elegida = pestana;
    this.pilas.pestana = this.pestanas.get(pestana)?.nav;
  }

  /** Only the start of the run heeds the address: a later tab root begins at the number page. */
  private paginaDeLaDireccion(): string {
    const segmento = yaAbierta ? undefined : location.hash.split('/')[2];
    yaAbierta = true;
    return (segmento && this.registro.deSegmento(segmento)?.nombre) || 'IngresarNumeroPage';
  }
}
