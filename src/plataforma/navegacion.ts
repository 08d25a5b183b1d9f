import { inject, Injectable, InjectionToken, Injector, signal } from '@angular/core';
import { Eventos } from './eventos';
import { ClasePagina, EntradaRechazada, FaltanParametros, Parametros, Vistas } from './vistas';

export interface EntradaRegistro {
  nombre: string;
  segmento: string;
  cargar: () => Promise<ClasePagina>;
}

/** The pages by name; the app's registry fills it. */
export const REGISTRO = new InjectionToken<readonly EntradaRegistro[]>('REGISTRO');

/** Only the app's own stack begins with these: one holds the other stacks, the other ends them. */
const DE_LA_APP = ['TabsPage', 'NewVersionPage'];
/** Where a road begins: nothing is expected below them. */
const COMIENZOS = ['TabsPage', 'IngresarNumeroPage', 'InicioPage'];

@Injectable({ providedIn: 'root' })
export class RegistroPaginas {
  private readonly entradas = inject(REGISTRO);
  private readonly eventos = inject(Eventos);
  private readonly porNombre = new Map(this.entradas.map((entrada) => [entrada.nombre, entrada]));
  private readonly porClase = new Map<ClasePagina, EntradaRegistro>();

  async clase(nombre: string): Promise<ClasePagina> {
    const entrada = this.porNombre.get(nombre);
    if (!entrada) throw new Error(`There is no page named ${nombre}`);
    try {
      const clase = await entrada.cargar();
      this.porClase.set(clase, entrada);
      return clase;
    } catch (error) {
      this.eventos.publicar('navegacion:sinCodigo');
      throw error;
    }
  }

  deClase(clase: ClasePagina): EntradaRegistro | undefined {
    return this.porClase.get(clase);
  }

  deSegmento(segmento: string): EntradaRegistro | undefined {
    return this.entradas.find((entrada) => entrada.segmento === segmento);
  }
}

/** One view of the screen framework's stack. */
interface Vista {
  component: ClasePagina;
  element?: HTMLElement;
}

/** The part of the framework's `ion-nav` element that a stack uses. */
export interface ElementoPila extends HTMLElement {
  delegate: unknown;
  push(clase: ClasePagina, parametros?: Parametros): Promise<boolean>;
  insert(indice: number, clase: ClasePagina, parametros?: Parametros): Promise<boolean>;
  pop(): Promise<boolean>;
  popTo(indice: number): Promise<boolean>;
  setRoot(clase: ClasePagina, parametros?: Parametros): Promise<boolean>;
  getByIndex(indice: number): Promise<Vista | undefined>;
  getLength(): Promise<number>;
}

/** The stacks that others must reach: the app's own and that of the tab in view. */
@Injectable({ providedIn: 'root' })
export class Pilas {
  raiz!: NavController;
  pestana?: NavController;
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
  private readonly pilas = inject(Pilas);
  private readonly injector = inject(Injector);
  private readonly abriendo = new Map<string, Promise<boolean>>();
  private retroceso?: Promise<boolean>;
  private ultimoPaso: Promise<unknown> = Promise.resolve();
  private elemento!: ElementoPila;
  /** The page that is on top, or on its way there. */
  readonly enVista = signal<ClasePagina | undefined>(undefined);

  iniciar(elemento: ElementoPila): void {
    this.elemento = elemento;
    // The step belongs to the page's element alone, but passes the stack on its way there.
    elemento.addEventListener('ionViewWillEnter', ({ target }) => this.anotar(target), true);
    elemento.delegate = this.vistas.delegado(this.injector);
  }

  /** Opens a page above the current one. A second tap while it opens does nothing more. */
  push(pagina: string, parametros?: Parametros): Promise<boolean> {
    return this.abrir(pagina, 'push', parametros);
  }

  setRoot(pagina: string, parametros?: Parametros): Promise<boolean> {
    if (DE_LA_APP.includes(pagina) && this.pilas.raiz !== this)
      return this.pilas.raiz.setRoot(pagina, parametros);
    // A log-in that begins outside the tabs would lead to a home page without them.
    if (pagina === 'IngresarNumeroPage' && this.pilas.raiz === this)
      return this.setRoot('TabsPage');
    return this.abrir(pagina, 'setRoot', parametros);
  }

  insert(indice: number, pagina: string, parametros?: Parametros): Promise<boolean> {
    return this.dar(async () =>
      this.elemento.insert(indice, await this.registro.clase(pagina), parametros),
    );
  }

  /** Goes back one page, or more. A second tap on the way does nothing more. */
  pop(paginas = 1): Promise<boolean> {
    this.retroceso ??= this.volver((nombres) => nombres.length - 1 - paginas).finally(
      () => (this.retroceso = undefined),
    );
    return this.retroceso;
  }

  /** The same from a page that may have been opened by its address, with nothing below. */
  async popOInicio(): Promise<boolean> {
    if (await this.pop()) return true;
    return (await this.elemento.getLength()) <= 1 && this.setRoot('TabsPage');
  }

  popToRoot(): Promise<boolean> {
    return this.volver(() => 0);
  }

  popTo(indice: number): Promise<boolean> {
    return this.volver(() => indice);
  }

  /** Goes back to the nearest page of that name; false when the stack has none. */
  popToPage(pagina: string): Promise<boolean> {
    return this.volver((nombres) => nombres.lastIndexOf(pagina));
  }

  /** Takes away the nearest page of that name, with every page above it. */
  quitar(pagina: string): Promise<boolean> {
    return this.volver((nombres) => nombres.lastIndexOf(pagina) - 1);
  }

  /**
   * Goes back to the page right above the topmost home page, where the current
   * road began; that page itself goes back one page.
   */
  popAlPrincipioDelCamino(): Promise<boolean> {
    return this.volver((nombres) => {
      const principio = nombres.lastIndexOf('InicioPage') + 1;
      return principio === nombres.length - 1 ? principio - 1 : principio;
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

  private anotar(elemento: EventTarget | null): void {
    const pagina = this.vistas.pagina(elemento as Element);
    if (pagina && (elemento as Element).parentElement === this.elemento)
      this.enVista.set(pagina.constructor as ClasePagina);
  }

  private abrir(
    pagina: string,
    paso: 'push' | 'setRoot',
    parametros?: Parametros,
  ): Promise<boolean> {
    const clave = `${paso} ${pagina}`;
    const enCurso = this.abriendo.get(clave);
    if (enCurso) return enCurso;
    const apertura = this.dar(async () =>
      this.elemento[paso](await this.registro.clase(pagina), parametros),
    ).finally(() => this.abriendo.delete(clave));
    if (!COMIENZOS.includes(pagina)) void apertura.then(() => this.evitarVacio());
    this.abriendo.set(clave, apertura);
    return apertura;
  }

  /** Goes back to a position, once the page there admits it. */
  private volver(elegir: (nombres: string[]) => number): Promise<boolean> {
    return this.dar(async () => {
      const nombres = await this.nombres();
      const indice = elegir(nombres);
      if (indice < 0) return false;
      // A page that was opened by its address has nothing below: its way back leads to the start.
      if (nombres.length === 1 && !COMIENZOS.includes(nombres[0])) {
        if (this.pilas.raiz !== this) return this.setRoot('TabsPage');
        return this.elemento.setRoot(await this.registro.clase('TabsPage'));
      }
      if (indice >= nombres.length - 1) return true;
      const vista = await this.elemento.getByIndex(indice);
      if ((await this.vistas.pagina(vista?.element)?.puedeEntrar?.()) === false) return false;
      return this.elemento.popTo(indice);
    });
  }

  /** A first page that refuses the customer leads to the start. */
  private async evitarVacio(): Promise<void> {
    if (!(await this.elemento.getLength())) void this.setRoot('TabsPage');
  }

  private dar(paso: () => Promise<boolean>): Promise<boolean> {
    const resultado = this.ultimoPaso.then(async () => {
      try {
        return await paso();
      } catch (error) {
        if (error instanceof FaltanParametros) void this.setRoot('TabsPage');
        else if (!(error instanceof EntradaRechazada)) console.error(error);
        return false;
      }
    });
    this.ultimoPaso = resultado.then(() => this.mostrarDireccion());
    return resultado;
  }

  /** The address names the page in view, so that a reload opens it again. */
  private async mostrarDireccion(): Promise<void> {
    const arriba = await this.pilas.raiz.segmentoArriba();
    const segmentos =
      arriba === 'tabs' ? [arriba, await this.pilas.pestana?.segmentoArriba()] : [arriba];
    const ruta = segmentos.filter(Boolean).join('/');
    history.replaceState(null, '', `${location.search}#/${ruta}`);
  }

  private async segmentoArriba(): Promise<string | undefined> {
    const vista = await this.elemento.getByIndex((await this.elemento.getLength()) - 1);
    return vista && this.registro.deClase(vista.component)?.segmento;
  }
}
