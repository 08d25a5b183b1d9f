import { inject, Injectable, Injector } from '@angular/core';
import { modalController } from '@ionic/core/components';
import { defineCustomElement } from '@ionic/core/components/ion-modal.js';
import { Eventos } from './eventos';
import { NavController, Pilas } from './navegacion';
import { RegistroPaginas } from './paginas';
import { ClasePagina, Parametros, Vistas } from './vistas';

/** An open modal. The caller gets this object, and the page inside the modal can inject it. */
export class ModalAbierto {
  /** Resolves when the modal is visible. Rejects if it can't be opened. */
  readonly mostrado: Promise<void>;
  /** Resolves with the modal's result when the modal is gone, or with `undefined` if it never opened. */
  readonly cierre: Promise<unknown>;
  private readonly elemento: Promise<HTMLIonModalElement>;
  private terminar!: (resultado: unknown) => void;
  cerrado = false;
  /** True until the modal is visible or `dismiss` is called. */
  enCamino = true;
  /** True while the customer can use the modal. False while it opens or closes. */
  enUso = false;
  readonly trasCobro: boolean;
  readonly soloInforma: boolean;

  constructor(
    presentar: (modal: ModalAbierto) => Promise<HTMLIonModalElement>,
    { trasCobro = false, soloInforma = trasCobro }: OpcionesModal,
  ) {
    this.trasCobro = trasCobro;
    this.soloInforma = soloInforma;
    this.cierre = new Promise((resolver) => (this.terminar = resolver));
    void this.cierre.then(() => (this.cerrado = true));
    this.elemento = presentar(this);
    this.mostrado = this.elemento
      .then(async (elemento) => {
        elemento.addEventListener('willPresent', () => anunciar(elemento));
        // Ionic counts a closing modal as open. If two modals close at the same time, the page would stay
        // hidden from screen readers.
        elemento.addEventListener('willDismiss', () => {
          elemento.focusTrap = false;
          this.enUso = false;
        });
        void elemento.onDidDismiss().then(({ data }) => this.terminar(data));
        await elemento.present();
        this.enUso = true;
      })
      .finally(() => (this.enCamino = false));
    // Without a network, the modal's code may fail to load. The caller must not wait forever then.
    this.mostrado.catch(() => this.terminar(undefined));
  }

  /** Closes the modal. If it is still opening, it closes right after that. */
  dismiss(resultado?: unknown): void {
    this.enCamino = false;
    void this.mostrado.then(async () => (await this.elemento).dismiss(resultado));
  }
}

export interface OpcionesModal {
  /** A tap outside closes the modal. */
  cierraAlTocarFuera?: boolean;
  clase?: string;
  /**
   * The modal is about the customer's money, for example a receipt. The end of the session doesn't close it.
   * Its buttons are blocked for a moment, because the customer may still be tapping the page below.
   */
  trasCobro?: boolean;
  /**
   * The modal is a notice or a question that doesn't wait for an answer of the back end. The loading layer never
   * covers it. This is the default for a modal about the customer's money.
   */
  soloInforma?: boolean;
}

/**
 * Screen readers read the modal's heading and text when it opens. Terms and conditions (`.texto-largo`) are
 * too long for that.
 */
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
  /** The open modals about the customer's money. `cerrarTodos` leaves them open. */
  readonly avisosDeCobro = new Set<ModalAbierto>();
  /** All other open modals. The end of the session closes them. */
  readonly abiertos = new Set<ModalAbierto>();

  constructor() {
    defineCustomElement();
    inject(Eventos).suscribir('app:inhabilitarSesion', () => this.cerrarTodos());
  }

  /** Opens a page as a modal. The pages that it opens go to the stack `pila`. */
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
            this.pilas.modales.set(elemento, modal);
            void modal.cierre.then(() => this.pilas.modales.delete(elemento));
          },
        }),
        backdropDismiss: opciones.cierraAlTocarFuera ?? false,
        cssClass: opciones.clase ?? 'modal-centrado',
        htmlAttributes: { 'aria-label': 'Aviso' },
      });
    }, opciones);
    const suyos = opciones.trasCobro ? this.avisosDeCobro : this.abiertos;
    suyos.add(abierto);
    void abierto.cierre.then(() => suyos.delete(abierto));
    return abierto;
  }

  /** The next customer must not see or answer the modals of the previous one. */
  private cerrarTodos(): void {
    this.abiertos.forEach((modal) => modal.dismiss());
    this.cerrarListas();
  }

  /** Ionic doesn't close an option list when its page is removed. */
  cerrarListas(): void {
    document.querySelectorAll('ion-alert').forEach((lista) => void lista.dismiss());
  }
}
