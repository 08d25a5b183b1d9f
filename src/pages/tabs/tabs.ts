import {
  AfterViewInit,
  Component,
  computed,
  effect,
  inject,
  OnDestroy,
  signal,
  viewChildren,
} from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { IonTabButton } from '@ionic/angular/ion-tab-button';
import { homeOutline } from 'ionicons/icons';
import { PilaComponent } from 'src/components/pila/pila';
import { contex } from 'src/nucleo/contex';
import { estaPagando } from 'src/nucleo/pagos';
import { activacionPendiente, haySesion } from 'src/nucleo/sesion';
import { situarChat } from 'src/plataforma/chat';
import { Eventos } from 'src/plataforma/eventos';
import { Pilas } from 'src/plataforma/navegacion';
import { RegistroPaginas } from 'src/plataforma/paginas';
import { Parametros } from 'src/plataforma/vistas';
import { PaginaBase } from 'src/services/pagina-base';

/** Opens by its address also for who isn't in. */
const SIN_SESION = ['PasosRegistroPage'];
/** Who is in begins at the home page instead. */
const COMIENZOS = ['TabsPage', 'IngresarNumeroPage'];

interface Primera {
  pagina: string;
  parametros?: Parametros;
}

let yaAbierta = false;

/** The root of the app: the log-in road and, once a home page has shown itself, the "Inicio" tab. */
@Component({
  selector: 'kx-tabs',
  imports: [IonIcon, IonLabel, IonTabBar, IonTabButton, PilaComponent],
  templateUrl: './tabs.html',
  styleUrl: './tabs.scss',
})
export class TabsPage extends PaginaBase implements AfterViewInit, OnDestroy {
  private readonly pilas = inject(Pilas);
  private readonly registro = inject(RegistroPaginas);
  private readonly pestanas = viewChildren(PilaComponent);

  readonly tab1Root = this.primeraPagina();
  readonly tab2Root = 'InicioPage';
  readonly iconoInicio = homeOutline;
  readonly mostrarCinta = signal(haySesion());
  readonly elegida = signal(0);
  /** The second tab gets its home page when it is first chosen. */
  segundaAbierta = false;
  /** The page in view decides, whoever was there before. */
  readonly conBarra = computed(
    () => this.mostrarCinta() && !!this.pestanas()[this.elegida()]?.nav.claseArriba()?.conPestanas,
  );

  private readonly suscripcion = inject(Eventos).suscribir('tabs:mostrarCinta', (mostrar) =>
    this.mostrarCinta.set(mostrar),
  );

  constructor() {
    super();
    effect(() => situarChat(this.conBarra() ? '10%' : '1%'));
  }

  ngAfterViewInit(): void {
    this.elegir(0);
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

  /** Only the start of the run takes up what a reload has interrupted: a later tab root begins at the beginning. */
  private primeraPagina(): Primera {
    const alEmpezar = !yaAbierta;
    yaAbierta = true;
    // A page of the account menu, which stood above the tabs, opens again inside them.
    const segmento = alEmpezar ? location.hash.replace(/^.*\//, '') : '';
    const pedida = this.registro.deSegmento(segmento)?.nombre ?? '';
    const objetoActivacion = alEmpezar && activacionPendiente();
    if (objetoActivacion)
      return { pagina: 'ConfirmarCodigoActivacionPage', parametros: { objetoActivacion } };
    if (SIN_SESION.includes(pedida)) return { pagina: pedida };
    if (!haySesion() || estaPagando()) return { pagina: 'IngresarNumeroPage' };
    // The home page takes up a session that had hardly begun.
    if (!pedida || COMIENZOS.includes(pedida) || !contex.existe_login)
      return { pagina: 'InicioPage' };
    return { pagina: pedida };
  }
}
