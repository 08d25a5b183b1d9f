import { computed, inject, Injectable, Injector, signal } from '@angular/core';
import { Eventos } from './eventos';
import { Historial } from './historial';
import { RegistroPaginas, SinCodigo } from './paginas';
import {
  ClasePagina,
  EntradaRechazada,
  FaltanParametros,
  Pagina,
  Parametros,
  Vistas,
} from './vistas';

/** Only the app's own stack begins with these: one holds the other stacks, the other ends them. */
const DE_LA_APP = ['TabsPage', 'NewVersionPage'];
/** Where a road begins: nothing is expected below them. */
const COMIENZOS = [...DE_LA_APP, 'IngresarNumeroPage', 'InicioPage'];

/** Where the road begins: above the home page, unless the first page was opened by its address. */
const principioDe = (nombres: string[]) => (COMIENZOS.includes(nombres[0]) ? 1 : 0);

/** One view of the screen framework's stack. */
interface Vista {
  component: ClasePagina;
  params?: Parametros;
  element?: HTMLElement;
}

/** The part of the framework's `ion-nav` element that a stack uses. */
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

/** The stacks that others must reach: the app's own and that of the tab in view. */
@Injectable({ providedIn: 'root' })
export class Pilas {
  private readonly eventos = inject(Eventos);
  private elegida?: NavController;
  raiz!: NavController;
  /** The open modals are in view together with the page below them. */
  readonly modales = new Set<Element>();

  get pestana(): NavController | undefined {
    return this.elegida;
  }

  set pestana(pila: NavController | undefined) {
    this.elegida = pila;
    this.eventos.publicar('navegacion:enVista');
  }

  /** The pages that may be beginning something now: all in view, less those that hold others. */
  autores(): Element[] {
    const presentes = this.presentes();
    return presentes.filter((una) => !presentes.some((otra) => otra !== una && una.contains(otra)));
  }

  /** Whether one of the pages is in view. What no page has begun doesn't depend on any. */
  enVista(autores: Element[]): boolean {
    const presentes = this.presentes();
    return !autores.length || autores.some((pagina) => presentes.includes(pagina));
  }

  /** Whether none of the pages will come into view again. */
  seFueron(autores: Element[]): boolean {
    return !this.enVista(autores) && !autores.some((pagina) => pagina.isConnected);
  }

  private presentes(): Element[] {
    const enRaiz = this.raiz?.presentes() ?? [];
    const { elegida } = this;
    const enPestana = elegida && enRaiz.some((pagina) => pagina.contains(elegida.elemento));
    return [...enRaiz, ...(enPestana ? elegida.presentes() : []), ...this.modales];
  }

  /** Goes back one page, wherever the customer is. */
  async atras(): Promise<boolean> {
    const pila = (await this.raiz.altura()) ? this.raiz : this.pestana;
    return !!pila && pila.pop();
  }
}

/**
 * One navigation stack. A page gets the stack that holds it by injection and
 * names the pages it opens. Steps run one after the other, so a page may ask
 * for the next one from its own entry guard, as long as it doesn't wait for it.
 * No step ever rejects: a refused entry, a page whose code can't be fetched
 * and a pop with nothing below answer false.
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
  /** The customer is leaving the page on top, unless the one below refuses. */
  private volviendo = false;
  private enPuerta?: Element;
  /** The pages on which something was begun that has been paid since. */
  private readonly pagadas = new WeakSet<Vista>();
  private terminada = false;
  elemento!: ElementoPila;
  /** Of the page that is on top, or on its way there. */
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

  /** A stack that has left the screen opens no more pages. */
  terminar(): void {
    this.terminada = true;
    this.situar();
  }

  /** The page on top, and the one that is being asked whether the customer may enter. */
  presentes(): Element[] {
    const arriba = this.volviendo ? undefined : this.arriba();
    return [arriba, this.enPuerta].filter((pagina) => pagina !== undefined);
  }

  /** Opens a page above the current one. A second tap while it opens does nothing more. */
  push(pagina: string, parametros?: Parametros): Promise<boolean> {
    // Nobody comes back to what lay below the beginning of a new road.
    if (COMIENZOS.includes(pagina)) return this.setRoot(pagina, parametros);
    return this.abrir(pagina, 'push', parametros);
  }

  async setRoot(pagina: string, parametros?: Parametros): Promise<boolean> {
    const { raiz, pestana } = this.pilas;
    const esDeLaApp = DE_LA_APP.includes(pagina) && raiz !== this;
    // The tabs may still be opening, with this stack in them.
    if (esDeLaApp) await raiz.ultimoPaso;
    if (this.terminada) return false;
    if (esDeLaApp) return raiz.setRoot(pagina, parametros);
    if (raiz === this && pestana && pagina === 'InicioPage') {
      await pestana.setRoot(pagina, parametros);
      return this.popToRoot();
    }
    // A log-in that begins outside the tabs would lead to a home page without them.
    if (pagina === 'IngresarNumeroPage' && raiz === this) return this.setRoot('TabsPage');
    return this.abrir(pagina, 'setRoot', parametros);
  }

  insert(indice: number, pagina: string, parametros?: Parametros): Promise<boolean> {
    return this.dar(async () => this.elemento.insert(indice, await this.clase(pagina), parametros));
  }

  // Every way back that finds nothing leads home, as from a page that was opened by its address.

  /** Goes back one page, or more. A second tap on the way does nothing more. */
  pop(paginas = 1): Promise<boolean> {
    this.retroceso ??= this.volver((nombres) => nombres.length - 1 - paginas).finally(
      () => (this.retroceso = undefined),
    );
    return this.retroceso;
  }

  /** Goes back to where the stack begins: home or, from the account menu's pages, to the tabs. */
  popToRoot(): Promise<boolean> {
    return this.volver(() => -1);
  }

  /** Goes back to the nearest page of that name. */
  popToPage(pagina: string): Promise<boolean> {
    return this.volver((nombres) => nombres.lastIndexOf(pagina));
  }

  /** Goes back to the first page above home, where the current road began; that page itself goes home. */
  popAlPrincipioDelCamino(): Promise<boolean> {
    return this.volver((nombres) => {
      const principio = principioDe(nombres);
      return principio < nombres.length - 1 ? principio : -1;
    });
  }

  /**
   * Nobody goes back to what is paid: the pages between the beginning of the road and the one on top
   * go away, and whoever comes back to the first one finds it as new.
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

  /** Takes a page away, with every page above it. One that isn't there takes nobody anywhere. */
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

  /** The names of the stack's pages, from bottom to top. */
  async nombres(): Promise<string[]> {
    const largo = await this.elemento.getLength();
    const vistas = await Promise.all(
      Array.from({ length: largo }, (_, i) => this.elemento.getByIndex(i)),
    );
    return vistas.map((vista) => (vista && this.registro.deClase(vista.component)?.nombre) ?? '');
  }

  /** How many steps back lead to the beginning of the road. */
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
      // What is on its way out can't lead anybody on.
      if (pagina === 'TabsPage') this.pilas.pestana?.terminar();
      return this.elemento[paso](clase, parametros);
    }).finally(() => this.abriendo.delete(clave));
    if (!COMIENZOS.includes(pagina)) void apertura.then(() => this.evitarVacio());
    this.abriendo.set(clave, apertura);
    return apertura;
  }

  /** Goes back to a position, once the page there admits it; below the first one lies home. */
  private volver(elegir: (nombres: string[]) => number): Promise<boolean> {
    return this.dar(async () => {
      const nombres = await this.nombres();
      const elegido = elegir(nombres);
      if (elegido < 0 && !principioDe(nombres)) {
        void this.setRoot('TabsPage');
        return true;
      }
      const indice = Math.max(elegido, 0);
      if (indice >= nombres.length - 1) return false;
      const vista = await this.elemento.getByIndex(indice);
      this.volviendo = true;
      if (vista && this.pagadas.has(vista)) {
        // A new one in its place: the old one goes with those above it.
        await this.elemento.insert(indice, vista.component, vista.params);
      } else {
        this.situar(this.arriba(), vista?.element);
        if (!(await this.vistas.admite(this.vistas.pagina(vista?.element)))) return false;
        this.entrar(vista?.element);
      }
      return this.elemento.popTo(indice);
    });
  }

  /** A first page that refuses the customer leads to the start. */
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
    // The tab bar of the next page takes room at once. The buttons of the leaving page must not jump up.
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

  /** The address names the page in view, so that a reload opens it again. */
  private async mostrarDireccion(): Promise<void> {
    const arriba = await this.pilas.raiz.segmentoArriba();
    const enPestana = arriba === 'tabs' ? await this.pilas.pestana?.segmentoArriba() : '';
    // The tabs open before their first page, whose address still stands there.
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
