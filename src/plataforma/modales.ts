import { inject, Injectable, Injector } from '@angular/core';
import { modalController } from '@ionic/core/components';
import { defineCustomElement } from '@ionic/core/components/ion-modal.js';
import { Eventos } from './eventos';
import { NavController, Pilas } from './navegacion';
import { RegistroPaginas } from './paginas';
import { ClasePagina, Parametros, Vistas } from './vistas';

/** A modal, for its opener and for the page inside it. */
export class ModalAbierto {
  /** Settles once the modal is on screen. */
  readonly mostrado: Promise<void>;
  /** Settles with the close result once the modal has gone. */
  readonly cierre: Promise<unknown>;
  private readonly elemento: Promise<HTMLIonModalElement>;
  private terminar!: (resultado: unknown) => void;
  cerrado = false;
  /** It is about to stand on screen, and nothing has told it to close. */
  enCamino = true;

  constructor(
    presentar: (modal: ModalAbierto) => Promise<HTMLIonModalElement>,
    readonly trasCobro = false,
  ) {
    this.cierre = new Promise((resolver) => (this.terminar = resolver));
    void this.cierre.then(() => (this.cerrado = true));
    this.elemento = presentar(this);
    this.mostrado = this.elemento
      .then(async (elemento) => {
        elemento.addEventListener('willPresent', () => anunciar(elemento));
        // Of two windows that close at once the kit takes each for one that still covers the page.
        elemento.addEventListener('willDismiss', () => (elemento.focusTrap = false));
        void elemento.onDidDismiss().then(({ data }) => this.terminar(data));
        await elemento.present();
      })
      .finally(() => (this.enCamino = false));
    // Without a network the page's code may be out of reach: nobody waits for it for ever.
    this.mostrado.catch(() => this.terminar(undefined));
  }

  /** Asking a modal that has closed already does nothing. */
  dismiss(resultado?: unknown): void {
    this.enCamino = false;
    void this.mostrado.then(async () => (await this.elemento).dismiss(resultado));
  }
}

export interface OpcionesModal {
  /** A tap outside closes the modal. */
  cierraAlTocarFuera?: boolean;
  clase?: string;
  /** It tells of money that has moved: a tap that was meant for the page below must not close it. */
  trasCobro?: boolean;
}

/** Whoever can't see a modal open hears its heading and what it says, but no terms of several pages. */
function anunciar(modal: Element): void {
  const ventana = modal.shadowRoot!.querySelector('[role=dialog]')!;
  const titulo = modal.querySelector('h1, h2');
  if (titulo) ventana.ariaLabelledByElements = [titulo];
  ventana.ariaDescribedByElements = [
    ...modal.querySelectorAll('.modal-texto:not(.texto-largo), .aviso-pantalla > p'),
  ];
}

/** Opens registered pages as modals over the current one. */
@Injectable({ providedIn: 'root' })
export class ModalController {
  private readonly registro = inject(RegistroPaginas);
  private readonly vistas = inject(Vistas);
  private readonly pilas = inject(Pilas);
  private readonly injector = inject(Injector);
  /** What tells of money that has moved, until the customer closes it. */
  readonly avisosDeCobro = new Set<ModalAbierto>();
  /** All others, which the end of the session closes. */
  readonly abiertos = new Set<ModalAbierto>();

  constructor() {
    defineCustomElement();
    inject(Eventos).suscribir('app:inhabilitarSesion', () => this.cerrarTodos());
  }

  /** The modal's page navigates on the opener's stack. */
  abrir(
    pagina: string,
    parametros: Parametros,
    opciones: OpcionesModal = {},
    pila: NavController = this.pilas.pestana ?? this.pilas.raiz,
  ): ModalAbierto {
    const abierto = new ModalAbierto(async (modal) => {
      const injector = Injector.create({
        providers: [
          { provide: ModalAbierto, useValue: modal },
          { provide: NavController, useValue: pila },
        ],
        parent: this.injector,
      });
      const clase: ClasePagina = await this.registro.clase(pagina);
      return modalController.create({
        component: clase,
        componentProps: parametros,
        delegate: this.vistas.delegado(injector, {
          alLlegar: (elemento) => {
            this.pilas.modales.add(elemento);
            void modal.cierre.then(() => this.pilas.modales.delete(elemento));
          },
        }),
        backdropDismiss: opciones.cierraAlTocarFuera ?? false,
        cssClass: opciones.clase ?? 'modal-centrado',
        htmlAttributes: { 'aria-label': 'Aviso' },
      });
    }, opciones.trasCobro);
    const suyos = opciones.trasCobro ? this.avisosDeCobro : this.abiertos;
    suyos.add(abierto);
    void abierto.cierre.then(() => suyos.delete(abierto));
    return abierto;
  }

  /** Whoever comes next neither reads nor answers what was meant for the customer who has left. */
  private cerrarTodos(): void {
    this.abiertos.forEach((modal) => modal.dismiss());
    this.cerrarListas();
  }

  /** The kit leaves the list of a field open when its page goes. */
  cerrarListas(): void {
    document.querySelectorAll('ion-alert').forEach((lista) => void lista.dismiss());
  }
}
