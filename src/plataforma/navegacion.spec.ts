/*
 * Drives `NavController` and `Pilas` through a stack kept in a plain array and compares the page
 * names left in it. The small page classes provoke the ways an opening can go wrong: a missing
 * parameter, a refusal, an endless decision or an exception. `preparar` registers them, installs
 * the root stack and pushes the starting pages one by one; a test then takes a step and reads
 * `nombres()`. Some follow-up steps are only queued when a promise settles, so several tests poll
 * or wait for a timer before they look.
 */
import { Component, inject, OnInit, Input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Eventos } from './eventos';
import { ElementoPila, NavController, Pilas } from './navegacion';
import { REGISTRO } from './paginas';
import { ClasePagina, Parametros } from './vistas';

@Component({ selector: 'Exigente', template: '' })
class Exigente {
  static readonly necesita = ['dato'];
  @Input() dato?: string;
}

/** Admits the customer only `entradas` times. */
@Component({ selector: 'Cerrada', template: '' })
class Cerrada {
  @Input() entradas = 0;
  /**
   * Reads `entradas` at the time of the call, so a value passed as a parameter counts. With 1, the
   * first check compares 1 > 0 and admits; the second compares 0 > 0 and refuses. The default of 0
   * refuses at once.
   */
  puedeEntrar = async () => this.entradas-- > 0;
}

/** Never decides whether the customer may enter. */
@Component({ selector: 'Indecisa', template: '' })
class Indecisa {
  puedeEntrar = () => new Promise<boolean>(() => undefined);
}

@Component({ selector: 'Rota', template: '' })
class Rota implements OnInit {
  /**
   * This error is neither a refusal nor a missing parameter, so the controller reports it as a
   * failure.
   */
  ngOnInit(): void {
    throw new Error('Nothing there');
  }
}

@Component({ selector: 'DePaso', template: '' })
class DePaso {
  private readonly navCtrl = inject(NavController);
  puedeEntrar(): boolean {
    // Not awaited on purpose: the new push is queued behind the step that is waiting for this
    // method, so awaiting it would block both forever.
    void this.navCtrl.push('APage');
    return true;
  }
}

const PAGINAS: Record<string, ClasePagina> = { Exigente, Cerrada, DePaso, Indecisa, Rota };
for (const nombre of ['TabsPage', 'InicioPage', 'APage', 'BPage', 'CPage']) {
  // A separate class per name is needed, because `nombres()` finds a page's name through its
  // class.
  PAGINAS[nombre] = class {} as ClasePagina;
  Component({ selector: nombre, template: '' })(PAGINAS[nombre]);
}

/** Stands in for Ionic's `ion-nav`, but shows nothing. */
class PilaFalsa extends EventTarget {
  delegate!: { attachViewToDom(...vista: unknown[]): Promise<HTMLElement> };
  private vistas: { component: ClasePagina; params?: Parametros; element: HTMLElement }[] = [];

  async insert(indice: number, component: ClasePagina, datos?: Parametros): Promise<boolean> {
    const contenedor = document.createElement('div');
    // Runs before the array changes. If the delegate rejects because the page refuses, the stack
    // keeps its old pages.
    const element = await this.delegate.attachViewToDom(contenedor, component, datos, []);
    this.vistas.splice(indice, 0, { component, params: datos, element });
    return true;
  }
  push = (clase: ClasePagina, datos?: Parametros) => this.insert(this.vistas.length, clase, datos);
  async setRoot(clase: ClasePagina, datos?: Parametros): Promise<boolean> {
    await this.push(clase, datos);
    // The new page is attached first and the others are dropped afterwards, so a refused root
    // leaves the stack as it was.
    this.vistas = this.vistas.slice(-1);
    return true;
  }
  async popTo(indice: number): Promise<boolean> {
    // Positions count from 0: `popTo(1)` on three pages sets the length to 2 and drops the top
    // one.
    this.vistas.length = indice + 1;
    return true;
  }
  async removeIndex(indice: number, paginas: number): Promise<boolean> {
    this.vistas.splice(indice, paginas);
    return true;
  }
  /**
   * Hands out the stored object itself. `NavController` recognises the first page of a paid flow
   * by object identity, so a copy wouldn't be found.
   */
  getByIndex = async (indice: number) => this.vistas[indice];
  getLength = async () => this.vistas.length;
}

async function preparar(paginas: string): Promise<NavController> {
  // The segment of `TabsPage` must come out as `tabs`, because the controller compares with that
  // word when it writes the address.
  const registro = Object.entries(PAGINAS).map(([nombre, clase]) => ({
    nombre,
    segmento: nombre.toLowerCase().replace('page', ''),
    cargar: async () => clase,
  }));
  TestBed.configureTestingModule({
    providers: [NavController, { provide: REGISTRO, useValue: registro }],
  });
  const nav = TestBed.inject(NavController);
  // Must precede the first push: `setRoot` and the writing of the address both read `raiz`.
  TestBed.inject(Pilas).raiz = nav;
  nav.iniciar(new PilaFalsa() as unknown as ElementoPila);
  // Results are ignored, so a starting page may refuse. Waiting for each push keeps the pages in
  // the given order.
  for (const pagina of paginas.split(' ')) await nav.push(pagina);
  return nav;
}

// Columns: starting pages, step, returned value, final pages. `pop()` on a single page computes 1
// - 1 - 1 = -1. On `InicioPage` that becomes position 0, already the top, so the result is false.
// On `APage` there is no starting page below, so the tabs open and the result is true.
it.each<[string, (nav: NavController) => Promise<boolean>, boolean, string]>([
  ['InicioPage APage BPage', (nav) => nav.pop(), true, 'InicioPage APage'],
  ['InicioPage', (nav) => nav.pop(), false, 'InicioPage'],
  ['InicioPage APage BPage', (nav) => nav.popToRoot(), true, 'InicioPage'],
  ['InicioPage APage BPage CPage', (nav) => nav.popToPage('APage'), true, 'InicioPage APage'],
  ['InicioPage APage BPage CPage', (nav) => nav.quitar('BPage'), true, 'InicioPage APage'],
  ['InicioPage APage', (nav) => nav.quitar('BPage'), false, 'InicioPage APage'],
  [
    'InicioPage APage BPage CPage',
    (nav) => nav.popAlPrincipioDelCamino(),
    true,
    'InicioPage APage',
  ],
  ['InicioPage APage', (nav) => nav.popAlPrincipioDelCamino(), true, 'InicioPage'],
  // If there is no page to go back to, the home page opens. If the stack has no home page, the tabs open.
  ['InicioPage APage BPage', (nav) => nav.pop(3), true, 'InicioPage'],
  ['InicioPage APage BPage', (nav) => nav.popToPage('CPage'), true, 'InicioPage'],
  ['APage', (nav) => nav.pop(), true, 'TabsPage'],
  ['APage BPage', (nav) => nav.pop(), true, 'APage'],
  ['APage BPage', (nav) => nav.pop(2), true, 'TabsPage'],
  ['APage BPage', (nav) => nav.popToRoot(), true, 'TabsPage'],
  ['APage BPage', (nav) => nav.popToPage('CPage'), true, 'TabsPage'],
  ['APage BPage', (nav) => nav.popAlPrincipioDelCamino(), true, 'APage'],
  ['APage', (nav) => nav.popAlPrincipioDelCamino(), true, 'TabsPage'],
  ['APage', (nav) => nav.quitar('APage'), true, 'TabsPage'],
  // The home page and the log-in replace all other pages.
  ['InicioPage APage', (nav) => nav.push('InicioPage'), true, 'InicioPage'],
  ['APage', (nav) => nav.setRoot('IngresarNumeroPage'), true, 'TabsPage'],
  ['APage', (nav) => nav.push('Cerrada'), false, 'APage'],
  ['APage', (nav) => nav.push('NoExiste'), false, 'APage'],
  [
    'APage',
    (nav) => nav.push('DePaso').then(() => nav.push('BPage')),
    true,
    'APage DePaso APage BPage',
  ],
])('from pages %s, %s gives %s and pages %s', async (paginas, paso, resultado, esperado) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const nav = await preparar(paginas);
  expect(await paso(nav)).toBe(resultado);
  // A step can return before its consequences are done: going back past the first page only queues
  // the opening of the tabs. Hence the polling.
  await vi.waitFor(async () => expect((await nav.nombres()).join(' ')).toBe(esperado));
});

it('opens the home page inside the tabs, even from a page above them', async () => {
  const raiz = await preparar('TabsPage APage BPage');
  // `TestBed.inject` would return the root stack again. A second controller needs an injection
  // context, because its fields call `inject`.
  const pestana = TestBed.runInInjectionContext(() => new NavController());
  pestana.iniciar(new PilaFalsa() as unknown as ElementoPila);
  TestBed.inject(Pilas).pestana = pestana;
  await pestana.push('CPage');
  // The root passes the home page on to the tab's stack, where it replaces `CPage`, and then goes
  // back to `TabsPage` itself.
  await raiz.push('InicioPage');
  expect([await raiz.nombres(), await pestana.nombres()]).toEqual([['TabsPage'], ['InicioPage']]);
});

it('keeps the address until the tabs have a page', async () => {
  location.hash = '#/tabs/a';
  await preparar('TabsPage');
  // The address is handled after the push has resolved. Without this pause, the check could pass
  // before that code has run.
  await new Promise((seguir) => setTimeout(seguir));
  expect(location.hash).toBe('#/tabs/a');
});

it('opens the tabs when the first page refuses to open', async () => {
  const nav = await preparar('Cerrada');
  // The refusal leaves an empty stack, and the tabs are queued only after the push has settled.
  await vi.waitFor(async () => expect(await nav.nombres()).toEqual(['TabsPage']));
});

it('checks again whether a page may open before it goes back to it', async () => {
  const nav = await preparar('APage');
  // The single admission is used up here, so going back from `BPage` is refused and `BPage` stays
  // on top.
  await nav.push('Cerrada', { entradas: 1 });
  await nav.push('BPage');
  expect(await nav.pop()).toBe(false);
  expect(await nav.nombres()).toEqual(['APage', 'Cerrada', 'BPage']);
});

it('goes back from a finished flow to a new copy of its first page, with the same parameters', async () => {
  const nav = await preparar('InicioPage');
  await nav.push('Exigente', { dato: 'x' });
  const vieja = await nav.elemento.getByIndex(1);
  await nav.push('APage');
  await nav.push('BPage');
  // With four pages and the flow starting at position 1, 4 - 2 - 1 = 1 page is removed: `APage`.
  // Going back then inserts the copy at position 1 and cuts off the old `Exigente` and `BPage`.
  await nav.cerrarCamino();
  expect(await nav.pop()).toBe(true);
  expect(await nav.nombres()).toEqual(['InicioPage', 'Exigente']);
  expect((await nav.elemento.getByIndex(1))!.element).not.toBe(vieja!.element);
});

it('opens a page only once after several taps', async () => {
  const nav = await preparar('APage');
  // The later calls find the first one still in progress and get its promise.
  await Promise.all([nav.push('BPage'), nav.push('BPage'), nav.push('BPage')]);
  expect(await nav.nombres()).toEqual(['APage', 'BPage']);
});

it('goes back only once after several taps', async () => {
  const nav = await preparar('APage BPage CPage');
  // Both calls share one promise. Two separate steps would end at `APage`.
  await Promise.all([nav.pop(), nav.pop()]);
  expect(await nav.nombres()).toEqual(['APage', 'BPage']);
});

it('opens the tabs when a page lacks a required parameter', async () => {
  const nav = await preparar('APage');
  expect(await nav.push('Exigente', { dato: 'x' })).toBe(true);
  expect(await nav.push('Exigente')).toBe(false);
  // The failed push has already queued the tabs, so waiting for this step also waits for them. On
  // `TabsPage` alone it changes nothing.
  await nav.pop();
  expect(await nav.nombres()).toEqual(['TabsPage']);
});

// A page gets the answers to its requests only while it is visible.
it.each<[string, (nav: NavController) => unknown, boolean]>([
  ['another page opens', (nav) => nav.push('CPage'), false],
  ['another page refuses to open', (nav) => nav.push('Cerrada'), true],
  ['the customer goes back', (nav) => nav.pop(), false],
  ['the customer returns to it', (nav) => nav.push('CPage').then(() => nav.pop()), true],
  ['its stack is closed', (nav) => nav.terminar(), false],
])('knows whether a page is in view when %s', async (_caso, paso, sigue) => {
  const nav = await preparar('APage BPage');
  const pilas = TestBed.inject(Pilas);
  // Remembers the element of `BPage` before the step. Returning from `CPage` shows that same
  // element again, so it counts as visible.
  const autores = pilas.autores();
  await paso(nav);
  await new Promise((listo) => setTimeout(listo));
  expect(pilas.enVista(autores)).toBe(sigue);
});

it('opens no more pages after its stack is closed', async () => {
  const nav = await preparar('APage');
  // Not awaited, so the stack closes before the queued step starts, and the step is skipped.
  const enCamino = nav.push('BPage');
  nav.terminar();
  expect(await enCamino).toBe(false);
  expect(await nav.push('CPage')).toBe(false);
  expect(await nav.nombres()).toEqual(['APage']);
});

it('cancels a page that is still opening when the session ends', async () => {
  const nav = await preparar('APage');
  const indecisa = nav.push('Indecisa');
  const raiz = nav.setRoot('TabsPage');
  // Lets the push reach its endless decision first; otherwise the event would come before the
  // queued step had begun. `setRoot` waits behind it and can only finish once the push is
  // cancelled.
  await new Promise((listo) => setTimeout(listo));
  TestBed.inject(Eventos).publicar('app:inhabilitarSesion');
  expect([await indecisa, await raiz]).toEqual([false, true]);
});

// The number counts `navegacion:falla` events. A refusal is a normal outcome and publishes none.
it.each([
  ['Rota', 1],
  ['NoExiste', 1],
  ['Cerrada', 0],
])('%s does not open, and %i errors are reported', async (pagina, veces) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const nav = await preparar('InicioPage APage');
  const contar = vi.fn();
  // Subscribes after the setup, so only the push under test is counted.
  TestBed.inject(Eventos).suscribir('navegacion:falla', contar);
  expect(await nav.push(pagina)).toBe(false);
  expect(contar).toHaveBeenCalledTimes(veces);
  expect(await nav.nombres()).toEqual(['InicioPage', 'APage']);
});
