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

/** A reload opens these pages again even if nobody is logged in. */
const SIN_SESION = ['PasosRegistroPage'];
/** After a reload of these pages, a logged-in customer gets the home page. */
const COMIENZOS = ['TabsPage', 'IngresarNumeroPage'];

interface Primera {
  pagina: string;
  parametros?: Parametros;
}

let yaAbierta = false;

/**
 * Contains the tab bar and two stacks. The first stack opens with the log-in, or with the page that the
 * customer has reloaded. The second stack belongs to the tab "Inicio", and opens with the home page.
 */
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
  /** The second stack is created when the customer first taps "Inicio". */
  segundaAbierta = false;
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

  /** If the second stack is already visible, a tap on "Inicio" goes back to its home page. */
  elegirInicio(): void {
    if (this.elegida() === 1) return void this.pilas.pestana?.popToRoot();
    this.segundaAbierta = true;
    setTimeout(() => this.elegir(1));
  }

  private elegir(pestana: number): void {
    this.elegida.set(pestana);
    this.pilas.pestana = this.pestanas()[pestana]?.nav;
  }

  /**
   * When the app starts, it continues on the page that the customer has reloaded. Tabs that are created later,
   * as after a log-out, start with the log-in or the home page.
   */
  private primeraPagina(): Primera {
    const alEmpezar = !yaAbierta;
    yaAbierta = true;
    // Only the last part of the address counts. A page of the account menu, which was above the tabs before
    // the reload, therefore opens inside them.
    const segmento = alEmpezar ? location.hash.replace(/^.*\//, '') : '';
    const pedida = this.registro.deSegmento(segmento)?.nombre ?? '';
    const objetoActivacion = alEmpezar && activacionPendiente();
    if (objetoActivacion)
      return { pagina: 'ConfirmarCodigoActivacionPage', parametros: { objetoActivacion } };
    if (SIN_SESION.includes(pedida)) return { pagina: pedida };
    if (!haySesion() || estaPagando()) return { pagina: 'IngresarNumeroPage' };
    // Without `existe_login`, the session isn't complete yet. The home page completes it.
    if (!pedida || COMIENZOS.includes(pedida) || !contex.existe_login)
      return { pagina: 'InicioPage' };
    return { pagina: pedida };
  }
}
