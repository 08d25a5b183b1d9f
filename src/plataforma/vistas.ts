import {
  ApplicationRef,
  ComponentRef,
  createComponent,
  EnvironmentInjector,
  inject,
  Injectable,
  Injector,
  NgZone,
  reflectComponentType,
  Type,
} from '@angular/core';
import { Eventos } from './eventos';
import { enfocarTitulo } from './foco';

/** The methods that a page may have. Ionic's stacks and modals trigger those that begin with `ionView`. */
export interface Pagina {
  /** Tells whether the customer may enter the page. Also runs when the customer goes back to the page. */
  puedeEntrar?(): boolean | Promise<boolean>;
  ionViewWillEnter?(): void;
  ionViewDidEnter?(): void;
  ionViewWillLeave?(): void;
  ionViewDidLeave?(): void;
}

export type ClasePagina = Type<Pagina> & {
  /**
   * The required parameters. Of the names in an inner list, one is enough. If a parameter is missing, as
   * after a reload, the home page opens instead.
   */
  necesita?: readonly (string | readonly string[])[];
  /** Shows the tab bar below the page. Forms don't show it, because they need the space. */
  conPestanas?: boolean;
};

export type Parametros = Record<string, unknown>;

/** The stack or modal that contains a page. */
export interface Anfitrion {
  /** Runs before the page is created, so that the page's first requests already belong to it. */
  alLlegar(pagina: HTMLElement): void;
  /** Runs when the page has admitted the customer, and before it is visible. */
  alEntrar?(pagina: HTMLElement): void;
}

export class EntradaRechazada extends Error {}
export class FaltanParametros extends Error {}

const PASOS = [
  'ionViewWillEnter',
  'ionViewDidEnter',
  'ionViewWillLeave',
  'ionViewDidLeave',
] as const;

/**
 * Creates the pages for Ionic's stacks and modals. A page is only added to the screen if its `puedeEntrar`
 * admits the customer. Angular doesn't check hidden pages for changes.
 */
@Injectable({ providedIn: 'root' })
export class Vistas {
  private readonly aplicacion = inject(ApplicationRef);
  private readonly entorno = inject(EnvironmentInjector);
  private readonly eventos = inject(Eventos);
  private readonly zona = inject(NgZone);
  private readonly referencias = new WeakMap<Element, ComponentRef<Pagina>>();

  pagina(elemento: Element | undefined): Pagina | undefined {
    return elemento && this.referencias.get(elemento)?.instance;
  }

  /**
   * Asks a page whether the customer may enter. If the session ends meanwhile, the result is false, because
   * the page may be waiting for an answer that never arrives.
   */
  admite(pagina: Pagina | undefined): Promise<boolean> {
    return new Promise((responder, fallar) => {
      const sesion = this.eventos.suscribir('app:inhabilitarSesion', () => responder(false));
      Promise.resolve(pagina?.puedeEntrar?.())
        .then((respuesta) => responder(respuesta !== false), fallar)
        .finally(() => sesion.unsubscribe());
    });
  }

  /** The functions with which Ionic adds pages to a stack or modal, and removes them. */
  delegado(injector: Injector, anfitrion: Anfitrion) {
    return {
      attachViewToDom: (
        contenedor: HTMLElement,
        clase: ClasePagina,
        parametros?: Parametros,
        clasesCss?: string[],
      ): Promise<HTMLElement> =>
        this.zona.run(() =>
          this.crear(contenedor, clase, parametros ?? {}, clasesCss ?? [], injector, anfitrion),
        ),
      removeViewFromDom: (_contenedor: HTMLElement, elemento: HTMLElement): Promise<void> => {
        this.zona.run(() => this.referencias.get(elemento)?.destroy());
        this.referencias.delete(elemento);
        return Promise.resolve();
      },
    };
  }

  private async crear(
    contenedor: HTMLElement,
    clase: ClasePagina,
    parametros: Parametros,
    clasesCss: string[],
    injector: Injector,
    anfitrion: Anfitrion,
  ): Promise<HTMLElement> {
    const { selector, inputs } = reflectComponentType(clase)!;
    const entradas = inputs.map(({ templateName }) => templateName);
    const ajenos = Object.keys(parametros).filter(
      (nombre) => parametros[nombre] !== undefined && !entradas.includes(nombre),
    );
    // The compiler doesn't check the parameters, but the browser tests fail on this error.
    if (ajenos.length) console.error(`${selector} takes no ${ajenos.join(', ')}`);
    const faltan = (clase.necesita ?? []).filter((nombres) =>
      [nombres].flat().every((nombre) => parametros[nombre] === undefined),
    );
    if (faltan.length) {
      console.warn(`${selector} was opened without ${faltan.join(', ')}`);
      throw new FaltanParametros();
    }

    const elemento = document.createElement(selector);
    anfitrion.alLlegar(elemento);
    const referencia = createComponent(clase, {
      environmentInjector: this.entorno,
      elementInjector: injector,
      hostElement: elemento,
    });
    try {
      for (const nombre of entradas) {
        if (parametros[nombre] !== undefined) referencia.setInput(nombre, parametros[nombre]);
      }
      if (!(await this.admite(referencia.instance))) throw new EntradaRechazada();

      this.referencias.set(elemento, referencia);
      anfitrion.alEntrar?.(elemento);
      elemento.classList.add(...clasesCss);
      this.seguirPasos(referencia, elemento);
      contenedor.appendChild(elemento);
      this.aplicacion.attachView(referencia.hostView);
      referencia.changeDetectorRef.detectChanges();
      return elemento;
    } catch (fallo) {
      // Without this, a page that failed while it opened would throw an error again at each change.
      referencia.destroy();
      throw fallo;
    }
  }

  private seguirPasos(referencia: ComponentRef<Pagina>, elemento: HTMLElement): void {
    for (const paso of PASOS) {
      elemento.addEventListener(paso, (evento) => {
        if (evento.target !== elemento) return;
        this.zona.run(() => {
          if (paso === 'ionViewWillEnter') referencia.changeDetectorRef.reattach();
          referencia.instance[paso]?.();
          if (paso === 'ionViewDidEnter') enfocarTitulo(elemento);
          if (paso === 'ionViewDidLeave') referencia.changeDetectorRef.detach();
        });
      });
    }
  }
}
