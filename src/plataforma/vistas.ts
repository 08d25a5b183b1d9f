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

/** What a page may have besides its template: its entry guard and the screen framework's steps. */
export interface Pagina {
  /** Asked before the page is entered, also when the user comes back to it. */
  puedeEntrar?(): boolean | Promise<boolean>;
  ionViewWillEnter?(): void;
  ionViewDidEnter?(): void;
  ionViewWillLeave?(): void;
  ionViewDidLeave?(): void;
}

export type ClasePagina = Type<Pagina> & {
  /** Parameters without which the page can't work, as when it is opened by its address; of a list, one. */
  necesita?: readonly (string | readonly string[])[];
  /** The tab bar stands below the page, as on menus and lists; forms keep the room for themselves. */
  conPestanas?: boolean;
};

export type Parametros = Record<string, unknown>;

/** A stack or a modal: it knows of its pages before they begin anything. */
export interface Anfitrion {
  /** A page is made, and asked whether the customer may enter. */
  alLlegar(pagina: HTMLElement): void;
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
 * Turns page classes into elements for the stacks and modals of the screen
 * framework. A page's entry guard is answered before the page loads: a refusal
 * leaves the stack as it was. Hidden pages are not checked for changes.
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
   * Asks a page whether the customer may enter. Its answer may hang on one of the back end's,
   * which doesn't come any more once the session has ended.
   */
  admite(pagina: Pagina | undefined): Promise<boolean> {
    return new Promise((responder, fallar) => {
      const sesion = this.eventos.suscribir('app:inhabilitarSesion', () => responder(false));
      Promise.resolve(pagina?.puedeEntrar?.())
        .then((respuesta) => responder(respuesta !== false), fallar)
        .finally(() => sesion.unsubscribe());
    });
  }

  /** The framework's view delegate for one stack or modal; its pages are injected from `injector`. */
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
    const ajenos = Object.keys(parametros).filter((nombre) => !entradas.includes(nombre));
    if (ajenos.length) console.warn(`${selector} takes no ${ajenos.join(', ')}`);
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
      // Half a page would go on throwing at each change.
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
