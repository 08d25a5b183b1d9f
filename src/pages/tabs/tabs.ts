import {
  Component,
  computed,
  effect,
  inject,
  OnDestroy,
  OnInit,
  signal,
  viewChildren,
} from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { IonTabButton } from '@ionic/angular/ion-tab-button';
import { homeOutline } from 'ionicons/icons';
import { PilaComponent } from '../../components/pila/pila';
import { situarChat } from '../../plataforma/chat';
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
  private readonly pestanas = viewChildren(PilaComponent);

  readonly tab1Root = this.paginaDeLaDireccion();
  readonly tab2Root = 'InicioPage';
  readonly iconoInicio = homeOutline;
  readonly mostrarCinta = signal(false);
  readonly elegida = signal(0);
  /** The second tab gets its home page when it is first chosen. */
  segundaAbierta = false;
  /** The page in view decides, whoever was there before. */
  readonly conBarra = computed(
    () => this.mostrarCinta() && !!this.pestanas()[this.elegida()]?.nav.enVista()?.conPestanas,
  );

  private readonly suscripcion = inject(Eventos).suscribir('tabs:mostrarCinta', (mostrar) =>
    this.mostrarCinta.set(mostrar),
  );

  constructor() {
    super();
    effect(() => situarChat(this.conBarra() ? '10%' : '1%'));
  }

  ngOnInit(): void {
    setTimeout(() => this.elegir(0));
  }

  ngOnDestroy(): void {
    this.suscripcion.unsubscribe();
  }

  /** A tap on the tab in view leads back to its home page. */
  elegirInicio(): void {
    if (this.elegida() === 1) return void this.pilas.pestana?.popToRoot();
    this.segundaAbierta = true;
    setTimeout(() => this.elegir(1));
  }

  private elegir(pestana: number): void {
    this.elegida.set(pestana);
    this.pilas.pestana = this.pestanas()[pestana]?.nav;
  }

  /** Only the start of the run heeds the address: a later tab root begins at the number page. */
  private paginaDeLaDireccion(): string {
    const segmento = yaAbierta ? undefined : location.hash.split('/')[2];
    yaAbierta = true;
    return (segmento && this.registro.deSegmento(segmento)?.nombre) || 'IngresarNumeroPage';
  }
}
