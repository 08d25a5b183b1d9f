import { computed, inject, Injectable, Injector, signal } from '@angular/core';
import { Eventos } from './eventos';
import { Historial } from './historial';
import type { ModalAbierto } from './modales';
import { RegistroPaginas, SinCodigo } from './paginas';
import {
  ClasePagina,
  EntradaRechazada,
  FaltanParametros,
  Pagina,
  Parametros,
  Vistas,
} from './vistas';

/**
 * These pages only open as the first page of the root stack. `TabsPage` contains the stacks of the tabs.
 * `NewVersionPage` replaces everything else.
 */
const DE_LA_APP = ['TabsPage', 'NewVersionPage'];
/** These pages are always the first page of their stack. Opening one closes the stack's other pages. */
const COMIENZOS = [...DE_LA_APP, 'IngresarNumeroPage', 'InicioPage'];

/**
 * The position of the first page of the current flow. It is normally above the home page. After a reload, the
 * flow may begin without a home page below it.
 */
const principioDe = (nombres: string[]) => (COMIENZOS.includes(nombres[0]) ? 1 : 0);

/** A page in Ionic's stack. */
interface Vista {
  component: ClasePagina;
  params?: Parametros;
  element?: HTMLElement;
}

/** The methods of Ionic's `ion-nav` element that `NavController` uses. */
export interface ElementoPila extends HTMLElement {
  delegate: unknown;
  push(clase: ClasePagina, parametros?: Parametros): Promise<boolean>;
  insert(indice: number, clase: ClasePagina, parametros?: Parametros): Promise<boolean>;
  popTo(indice: number): Promise<boolean>;
  removeIndex(indice: number, paginas: number): Promise<boolean>;
  setRoot(clase: ClasePagina, parametros?: Parametros): Promise<boolean>;
  getByIndex(indice: number): Promise<Vista | undefined>;
  getLength(): Promise<number>;
}

/** Holds the root stack and the stack of the visible tab, and knows which pages are visible. */
@Injectable({ providedIn: 'root' })
export class Pilas {
  private readonly eventos = inject(Eventos);
  private elegida?: NavController;
  raiz!: NavController;
  /** The pages inside open modals. The page below a modal also counts as visible. */
  readonly modales = new Map<Element, ModalAbierto>();

  get pestana(): NavController | undefined {
    return this.elegida;
  }

  set pestana(pila: NavController | undefined) {
    this.elegida = pila;
    this.eventos.publicar('navegacion:enVista');
  }

  /**
   * The pages to which a new request belongs. These are all visible pages, except those that contain other
   * pages, such as `TabsPage`.
   */
  autores(): Element[] {
    const presentes = this.presentes();
    return presentes.filter((una) => !presentes.some((otra) => otra !== una && una.contains(otra)));
  }

  /** True if one of the pages is visible. Also true for an empty list, which stands for the whole app. */
  enVista(autores: Element[]): boolean {
    const presentes = this.presentes();
    return !autores.length || autores.some((pagina) => presentes.includes(pagina));
  }

  /** True if all of the pages are closed. Pages below other pages aren't closed. */
  seFueron(autores: Element[]): boolean {
    return !this.enVista(autores) && !autores.some((pagina) => pagina.isConnected);
  }

  private presentes(): Element[] {
    const enRaiz = this.raiz?.presentes() ?? [];
    const { elegida } = this;
    const enPestana = elegida && enRaiz.some((pagina) => pagina.contains(elegida.elemento));
    return [...enRaiz, ...(enPestana ? elegida.presentes() : []), ...this.modales.keys()];
  }

  /** Goes back one page, either above the tabs or in the visible tab. */
  async atras(): Promise<boolean> {
    const pila = (await this.raiz.altura()) ? this.raiz : this.pestana;
    return !!pila && pila.pop();
  }
}

/**
 * A navigation stack. Each page injects the stack that contains it, and opens other pages by name.
 *
 * Page changes run one after another. `puedeEntrar` of a page may start the next one, but must not wait for
 * it. The methods never reject. They return false if no page opens or closes, for example because the new page
 * refuses the customer or its code can't be loaded.
 */
@Injectable()
export class NavController {
  private readonly registro = inject(RegistroPaginas);
  private readonly vistas = inject(Vistas);
  private readonly historial = inject(Historial);
  private readonly pilas = inject(Pilas);
  private readonly eventos = inject(Eventos);
  private readonly injector = inject(Injector);
  private readonly abriendo = new Map<string, Promise<boolean>>();
  private retroceso?: Promise<boolean>;
  private ultimoPaso: Promise<unknown> = Promise.resolve();
  private readonly arriba = signal<HTMLElement | undefined>(undefined);
  /** True while the customer goes back, until the page below has admitted or refused them. */
  private volviendo = false;
  /** The page that is deciding whether the customer may enter. */
  private enPuerta?: Element;
  /** The first pages of flows that have ended with a receipt. */
  private readonly pagadas = new WeakSet<Vista>();
  private terminada = false;
  elemento!: ElementoPila;
  /** The class of the page on top. During a page change, this is the new page. */
  readonly claseArriba = computed(
    () => this.vistas.pagina(this.arriba())?.constructor as ClasePagina | undefined,
  );

  iniciar(elemento: ElementoPila): void {
    this.elemento = elemento;
    elemento.delegate = this.vistas.delegado(this.injector, {
      alLlegar: (pagina) => this.situar(this.arriba(), pagina),
      alEntrar: (pagina) => this.entrar(pagina),
    });
  }

  /** Runs when the stack is removed from the screen. The stack then opens no more pages. */
  terminar(): void {
    this.terminada = true;
    this.situar();
  }

  /** The page on top, and the page that is deciding whether the customer may enter. */
  presentes(): Element[] {
    const arriba = this.volviendo ? undefined : this.arriba();
    return [arriba, this.enPuerta].filter((pagina) => pagina !== undefined);
  }

  /**
   * Opens a page above the current one. A page in `COMIENZOS` replaces the stack instead. While a page opens,
   * more calls for the same page have no effect.
   */
  push(pagina: string, parametros?: Parametros): Promise<boolean> {
    if (COMIENZOS.includes(pagina)) return this.setRoot(pagina, parametros);
    return this.abrir(pagina, 'push', parametros);
  }

  async setRoot(pagina: string, parametros?: Parametros): Promise<boolean> {
    const { raiz, pestana } = this.pilas;
    const esDeLaApp = DE_LA_APP.includes(pagina) && raiz !== this;
    // The root stack may still be opening the tabs that contain this stack.
    if (esDeLaApp) await raiz.ultimoPaso;
    if (this.terminada) return false;
    if (esDeLaApp) return raiz.setRoot(pagina, parametros);
    if (raiz === this && pestana && pagina === 'InicioPage') {
      await pestana.setRoot(pagina, parametros);
      return this.popToRoot();
    }
    // The log-in must open inside the tabs, or the home page after it would have no tab bar.
    if (pagina === 'IngresarNumeroPage' && raiz === this) return this.setRoot('TabsPage');
    return this.abrir(pagina, 'setRoot', parametros);
  }

  insert(indice: number, pagina: string, parametros?: Parametros): Promise<boolean> {
    return this.dar(async () => this.elemento.insert(indice, await this.clase(pagina), parametros));
  }

  // If the following methods find no page to go back to, as after a reload, they open the home page.

  /** Goes back one page or more. Further calls on the way have no effect. */
  pop(paginas = 1): Promise<boolean> {
    this.retroceso ??= this.volver((nombres) => nombres.length - 1 - paginas).finally(
      () => (this.retroceso = undefined),
    );
    return this.retroceso;
  }

  /** Goes back to the home page. From a page above the tabs, it goes back to the tabs. */
  popToRoot(): Promise<boolean> {
    return this.volver(() => -1);
  }

  /** Goes back to the nearest page with that name. */
  popToPage(pagina: string): Promise<boolean> {
    return this.volver((nombres) => nombres.lastIndexOf(pagina));
  }

  /** Goes back to the first page of the current flow. From that page, it goes back to the home page. */
  popAlPrincipioDelCamino(): Promise<boolean> {
    return this.volver((nombres) => {
      const principio = principioDe(nombres);
      return principio < nombres.length - 1 ? principio : -1;
    });
  }

  /**
   * A receipt calls this method, so that the customer can't go back and pay for the same thing again. It
   * closes the pages between the first page of the flow and the receipt. A new copy of the first page opens
   * when the customer goes back.
   */
  cerrarCamino(): Promise<boolean> {
    return this.dar(async () => {
      const nombres = await this.nombres();
      const primera = principioDe(nombres);
      const siguientes = nombres.length - 2 - primera;
      if (siguientes >= 0) this.pagadas.add((await this.elemento.getByIndex(primera))!);
      return siguientes > 0 && this.elemento.removeIndex(primera + 1, siguientes);
    });
  }

  /** Closes a page and all pages above it. Has no effect if the stack doesn't contain the page. */
  quitar(pagina: Pagina | string): Promise<boolean> {
    const nombre =
      typeof pagina === 'string'
        ? pagina
        : this.registro.deClase(pagina.constructor as ClasePagina)?.nombre;
    return this.volver((nombres) => {
      const indice = nombres.lastIndexOf(nombre ?? '');
      return indice < 0 ? nombres.length : indice - 1;
    });
  }

  /** The names of the stack's pages. The page on top is the last one. */
  async nombres(): Promise<string[]> {
    const largo = await this.elemento.getLength();
    const vistas = await Promise.all(
      Array.from({ length: largo }, (_, i) => this.elemento.getByIndex(i)),
    );
    return vistas.map((vista) => (vista && this.registro.deClase(vista.component)?.nombre) ?? '');
  }

  /** How many times the customer can go back in this stack. */
  async altura(): Promise<number> {
    const nombres = await this.nombres();
    return nombres.length - principioDe(nombres);
  }

  private abrir(
    pagina: string,
    paso: 'push' | 'setRoot',
    parametros?: Parametros,
  ): Promise<boolean> {
    const clave = `${paso} ${pagina}`;
    const enCurso = this.abriendo.get(clave);
    if (enCurso) return enCurso;
    const apertura = this.dar(async () => {
      const clase = await this.clase(pagina);
      // New tabs replace the old ones, whose pages must not open others any more.
      if (pagina === 'TabsPage') this.pilas.pestana?.terminar();
      return this.elemento[paso](clase, parametros);
    }).finally(() => this.abriendo.delete(clave));
    if (!COMIENZOS.includes(pagina)) void apertura.then(() => this.evitarVacio());
    this.abriendo.set(clave, apertura);
    return apertura;
  }

  /** Goes back to a position, if the page there admits the customer. A negative position is the home page. */
  private volver(elegir: (nombres: string[]) => number): Promise<boolean> {
    return this.dar(async () => {
      const nombres = await this.nombres();
      const elegido = elegir(nombres);
      if (elegido < 0 && !principioDe(nombres)) {
        // Ionic doesn't tell this page that it closes, because the new tabs replace its whole stack. Without this
        // event, the home page would show the result of a payment again.
        this.arriba()?.dispatchEvent(new Event('ionViewWillLeave'));
        void this.setRoot('TabsPage');
        return true;
      }
      const indice = Math.max(elegido, 0);
      if (indice >= nombres.length - 1) return false;
      const vista = await this.elemento.getByIndex(indice);
      this.volviendo = true;
      if (vista && this.pagadas.has(vista)) {
        // The new copy goes below the old one. `popTo` then closes the old one with the pages above it.
        await this.elemento.insert(indice, vista.component, vista.params);
      } else {
        this.situar(this.arriba(), vista?.element);
        if (!(await this.vistas.admite(this.vistas.pagina(vista?.element)))) return false;
        this.entrar(vista?.element);
      }
      return this.elemento.popTo(indice);
    });
  }

  /**
   * If the first page of the stack refuses the customer, the stack is empty. The app then opens the tabs
   * again.
   */
  private async evitarVacio(): Promise<void> {
    if (!this.terminada && !(await this.elemento.getLength())) void this.setRoot('TabsPage');
  }

  private async clase(pagina: string): Promise<ClasePagina> {
    const clase = await this.registro.clase(pagina);
    if (this.terminada) throw new EntradaRechazada();
    return clase;
  }

  private entrar(pagina?: HTMLElement): void {
    this.volviendo = false;
    // The tab bar of the new page appears at once. Without a fixed height, the old page would shrink while it
    // is still visible, and its buttons would jump up.
    const sale = this.arriba();
    if (sale) sale.style.minHeight = `${sale.offsetHeight}px`;
    this.situar(pagina);
  }

  private situar(arriba?: HTMLElement, enPuerta?: Element): void {
    this.arriba.set(this.terminada ? undefined : arriba);
    this.enPuerta = enPuerta;
    this.eventos.publicar('navegacion:enVista');
  }

  private dar(paso: () => Promise<boolean>): Promise<boolean> {
    const resultado = this.ultimoPaso.then(async () => {
      const sale = this.arriba();
      try {
        return !this.terminada && (await paso());
      } catch (error) {
        if (error instanceof FaltanParametros) void this.setRoot('TabsPage');
        else if (!(error instanceof EntradaRechazada)) this.contarFalla(error);
        return false;
      } finally {
        this.volviendo = false;
        sale?.style.removeProperty('min-height');
        this.situar((await this.vistaArriba())?.element);
      }
    });
    this.ultimoPaso = resultado.then(() => this.mostrarDireccion());
    return resultado;
  }

  private contarFalla(error: unknown): void {
    console.error(error);
    if (!(error instanceof SinCodigo)) this.eventos.publicar('navegacion:falla');
  }

  /** Writes the visible page into the address, so that a reload opens it again. */
  private async mostrarDireccion(): Promise<void> {
    const arriba = await this.pilas.raiz.segmentoArriba();
    const enPestana = arriba === 'tabs' ? await this.pilas.pestana?.segmentoArriba() : '';
    // The tabs have no page yet. The address still names the page that they are going to open.
    if (enPestana === undefined) return;
    const ruta = [arriba, enPestana].filter(Boolean).join('/');
    const altura = (await this.pilas.raiz.altura()) + ((await this.pilas.pestana?.altura()) ?? 0);
    this.historial.anotar(`${location.search}#/${ruta}`, altura);
  }

  private async segmentoArriba(): Promise<string | undefined> {
    const vista = await this.vistaArriba();
    return vista && this.registro.deClase(vista.component)?.segmento;
  }

  private async vistaArriba(): Promise<Vista | undefined> {
    return this.elemento.getByIndex((await this.elemento.getLength()) - 1);
  }
}
