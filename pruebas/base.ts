/**
 * The base of all browser tests. Each Playwright worker starts its own simulator. Each test begins with
 * the simulator's initial data and a new browser of a phone's size:
 *
 *   import { entrar, expect, prueba } from './base';
 *
 *   prueba('a rejected top-up shows the reason', async ({ page, mundo }) => {
 *     await entrar(page);                       // logs the demo customer in
 *     await mundo.responder({ ruta: '/api/…', estado: 409, cuerpo: { mensaje: 'No.' } });
 *     await page.getByRole('button', { name: 'Recargar' }).click();
 *     await expect(page.getByText('No.')).toBeVisible();
 *   });
 *
 * `abrirEnTelefono(page, 'android')` opens the app as if it were installed on a phone.
 * `mundo.datos` holds the simulator's data. A test may read and change its customers directly.
 *
 * A test also fails when the page throws an error or writes one to the console, when a request goes to
 * another machine or gets an unexpected 400, 404 or 500, and when the page at the end of the test has a
 * serious accessibility fault. `revisar(page)` makes the same accessibility check earlier.
 * A test that causes such errors on purpose announces them: `mundo.responder` does so for its answers,
 * and `admitir(/text/)` for other errors in the console.
 *
 * `npm test -- login` runs the test files whose name contains "login".
 */
import {
  expect,
  type FrameLocator,
  type JSHandle,
  type Locator,
  type Page,
  test,
} from '@playwright/test';
import axe from 'axe-core';
import { APP_DEMO } from '../herramientas/comun.mjs';
import type { CambiosTelefono, Mundo } from '../simulador/mundo';
import {
  iniciarServidor,
  type PeticionVista,
  type RespuestaForzada,
  type Simulador,
} from '../simulador/servidor';

declare global {
  interface Window {
    axe: typeof axe;
  }
}

export interface MundoDePrueba {
  datos: Mundo;
  /** Sets the status, the content or the delay of the next answers of a path. */
  responder(respuesta: RespuestaForzada): Promise<void>;
  /** The requests that the app has sent so far, all of them or those of one path. */
  peticiones(ruta?: string): Promise<PeticionVista[]>;
  /** The last one-time code sent to a mobile number; an empty text if there is none. */
  codigo(numero: string): string;
  /** Changes the simulated phone, such as its permissions, its position or its network. */
  telefono(cambios: CambiosTelefono): Promise<void>;
}

interface Accesorios {
  mundo: MundoDePrueba;
  admitir(consola: RegExp): void;
  /** Failures that this test causes on purpose, so they don't make it fail. */
  anunciado: { rutas: string[]; consola: RegExp[] };
}

/** These answers make a test fail unless it has asked for them with `mundo.responder`. */
const FALLAS = [400, 404, 500];

const DE_PRISA = { playbackRate: 10 };

/**
 * Functions that are newer than iOS 15, the oldest iOS on which the app runs. The tests delete them from the
 * browser, so that code which calls them fails here too. The compiler rejects most other new functions, and the
 * build converts new syntax for the browsers in `.browserslistrc`.
 */
const DESPUES_DE_IOS_15 = [
  'AbortSignal.any',
  'AbortSignal.timeout',
  'Array.fromAsync',
  'Array.prototype.toReversed',
  'Array.prototype.toSorted',
  'Array.prototype.toSpliced',
  'Array.prototype.with',
  'HTMLInputElement.prototype.showPicker',
  'Iterator.prototype.filter',
  'Iterator.prototype.map',
  'Iterator.prototype.toArray',
  'Map.groupBy',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'Set.prototype.difference',
  'Set.prototype.intersection',
  'Set.prototype.union',
  'URL.canParse',
  'URL.parse',
];

export { expect };

export const prueba = test.extend<Accesorios, { simulador: Simulador }>({
  simulador: [
    async ({}, usar) => {
      const simulador = await iniciarServidor({ puerto: 0, carpeta: APP_DEMO });
      await usar(simulador);
      await simulador.cerrar();
    },
    { scope: 'worker' },
  ],

  baseURL: ({ simulador }, usar) => usar(`http://localhost:${simulador.puerto}`),

  anunciado: ({}, usar) => usar({ rutas: [], consola: [] }),

  admitir: ({ anunciado }, usar) => usar((consola) => void anunciado.consola.push(consola)),

  mundo: async ({ simulador, baseURL, anunciado }, usar) => {
    const pedir = async (ruta: string, cuerpo?: unknown) => {
      const opciones = cuerpo ? { method: 'POST', body: JSON.stringify(cuerpo) } : {};
      return (await fetch(`${baseURL}/_mundo/${ruta}`, opciones)).json();
    };
    await pedir('reiniciar', {});
    await usar({
      datos: simulador.mundo,
      async responder(respuesta) {
        anunciado.rutas.push(respuesta.ruta);
        await pedir('respuesta', respuesta);
      },
      async peticiones(ruta) {
        const todas: PeticionVista[] = await pedir('peticiones');
        return ruta ? todas.filter((peticion) => peticion.ruta === ruta) : todas;
      },
      codigo: (numero) => simulador.mundo.ultimoCodigo(numero)?.codigo ?? '',
      telefono: (cambios) => pedir('telefono', cambios),
    });
  },

  context: async ({ context, anunciado, mundo: _mundo }, usar) => {
    const faltas: string[] = [];
    context.on('weberror', (falla) => faltas.push(String(falla.error().stack)));
    context.on('console', (mensaje) => {
      const texto = mensaje.text();
      // The `response` listener below checks the answers with an error status. A lost connection doesn't make the
      // test fail.
      if (mensaje.type() !== 'error' || texto.startsWith('Failed to load resource')) return;
      if (!anunciado.consola.some((patron) => patron.test(texto))) faltas.push(texto);
    });
    context.on('request', (peticion) => {
      const { protocol, hostname } = new URL(peticion.url());
      if (protocol.startsWith('http') && hostname !== 'localhost') faltas.push(peticion.url());
    });
    context.on('response', (respuesta) => {
      const esperada = anunciado.rutas.some((ruta) => respuesta.url().endsWith(ruta));
      if (FALLAS.includes(respuesta.status()) && !esperada) {
        faltas.push(`${respuesta.status()} ${respuesta.url()}`);
      }
    });
    await context.addInitScript((nombres) => {
      // The browser's own pages, such as its PDF viewer, use these new functions.
      if (!location.protocol.startsWith('http')) return;
      for (const nombre of nombres) {
        const [llamada, ...duenos] = nombre.split('.').reverse();
        const dueno = duenos.reduceRight<object>((uno, otro) => Reflect.get(uno, otro), window);
        Reflect.deleteProperty(dueno, llamada);
      }
    }, DESPUES_DE_IOS_15);
    await context.addInitScript(vigilarEntradas);
    await usar(context);
    expect(faltas, 'The app ran into').toEqual([]);
  },

  page: async ({ page, context }, usar, info) => {
    // The animations of pages and modals run faster than for a customer, to save time.
    const cdp = await context.newCDPSession(page);
    await cdp.send('Animation.enable');
    await cdp.send('Animation.setPlaybackRate', DE_PRISA);
    await usar(page);
    if (info.status === info.expectedStatus) await revisar(page);
  },
});

/**
 * If a page adds an entry to the browser's history after a press of the back button, without a tap in between,
 * the next press skips all its entries and leaves the app. `page.goBack()` never skips entries. So this function
 * writes an error to the console, which makes the test fail.
 */
function vigilarEntradas(): void {
  const agregar = history.pushState.bind(history);
  let conToque = true;
  for (const toque of ['pointerdown', 'keydown']) {
    window.addEventListener(toque, () => (conToque = true), true);
  }
  window.addEventListener('popstate', () => (conToque = false));
  history.pushState = (...entrada) => {
    if (!conToque) console.error('The page added an entry to the history without a tap');
    agregar(...entrada);
  };
}

/**
 * Fails if the page has a serious accessibility fault. The check is repeated for some seconds, because a text
 * that is still fading in has too little contrast.
 */
export async function revisar(page: Page): Promise<void> {
  await page.evaluate(axe.source);
  const graves = () =>
    page.evaluate(async () => {
      // The app limits the zoom of the page on purpose.
      const rules = { 'meta-viewport': { enabled: false } };
      // Ionic's select gives its inner button an attribute that buttons can't have.
      const { violations } = await window.axe.run(
        { exclude: ['ion-select'] },
        { rules, resultTypes: ['violations'] },
      );
      return violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join(' ')}`);
    });
  await expect.poll(graves, 'Accessibility').toEqual([]);
}

/**
 * The text that a screen reader reads after the name of a field or a modal. The app sets it through
 * `ariaDescribedByElements`, which Playwright doesn't read.
 */
export function descripcion(elemento: Locator): Promise<string | undefined> {
  return elemento.evaluate(({ ariaDescribedByElements: textos }) =>
    textos?.map(({ textContent }) => textContent).join(' '),
  );
}

/** Opens the app as if installed on a phone, without the splash screens of its first start. */
export async function abrirEnTelefono(page: Page, sistema: 'android' | 'ios'): Promise<void> {
  await page.addInitScript(() => {
    // The script also runs in the frame of the in-app browser. Some pages there can't use sessionStorage, and
    // the error would make the test fail.
    if (window !== top) return;
    sessionStorage.setItem('splash', 'false');
    sessionStorage.setItem('reloadPage', 'false');
  });
  await page.goto(`/?telefono=${sistema}`);
}

/**
 * Waits until the app has called a method of the simulated phone. `waitForFunction` can't check a text such as
 * this one: it calls `eval`, which the app's Content Security Policy forbids.
 */
export async function esperarLlamada(page: Page, metodo: string): Promise<void> {
  const llamo = () =>
    page.evaluate(`__telefono.llamadas.some((una) => una.metodo === "${metodo}")`);
  await expect.poll(llamo).toBe(true);
}

/**
 * Reloads the app at the address of a page, and keeps the session. A segment with a leading "/" is a page
 * outside the tabs, such as those of the account menu.
 */
export async function abrirEn(page: Page, segmento: string): Promise<void> {
  const hash = segmento.startsWith('/') ? `#${segmento}` : `#/tabs/${segmento}`;
  if (page.url() === 'about:blank') {
    await page.goto(`/${hash}`);
    return;
  }
  await Promise.all([
    page.waitForEvent('load'),
    page.evaluate((direccion) => {
      history.replaceState(history.state, '', location.search + direccion);
      // Without this line, the app could restore the address of the visible page before the reload begins.
      history.replaceState = history.pushState = () => undefined;
      location.reload();
    }, hash),
  ]);
}

/** Holds back the requests for a path until the returned function runs. */
export async function retener(page: Page, ruta: string): Promise<() => void> {
  let soltar!: () => void;
  const espera = new Promise<void>((seguir) => (soltar = seguir));
  await page.route(`**${ruta}`, async (peticion) => {
    await espera;
    await peticion.continue();
  });
  return soltar;
}

/** Goes back in the browser. The app ignores the browser's back button while it waits for an answer. */
export async function retroceder(page: Page): Promise<void> {
  await expect(page.locator('.cargando')).toBeHidden();
  await page.goBack();
}

/** Logs a customer in and waits for the home page. */
export async function entrar(page: Page, numero = '3001234567', pin = '2580'): Promise<void> {
  if (page.url() === 'about:blank') await page.goto('/');
  await escribirNumero(page, numero);
  await escribirPin(page, pin);
  // The greeting shows the name only when the customer's data have arrived.
  await expect(page.getByText(/^hola \S/i).last()).toBeVisible();
}

/** Logs the demo customer in, then taps these buttons one after another. */
export async function entrarEn(page: Page, ...botones: string[]): Promise<void> {
  await entrar(page);
  for (const nombre of botones) await tocar(boton(page, nombre));
}

export async function escribirNumero(page: Page, numero: string): Promise<void> {
  await tocar(page.getByRole('button', { name: 'Continuar' }), () =>
    campo(page, 'Número Celular').fill(numero, { timeout: 1000 }),
  );
}

/**
 * Runs `antes`, then taps the button, and repeats both until the button has received one click. The first try
 * can fail: during a page change two pages may have that button, or the chat button covers it. On a busy
 * machine Playwright may report a timeout although the tap has worked, so the button's own `click` event
 * decides.
 */
export async function tocar(boton: Locator, antes?: () => Promise<unknown>): Promise<void> {
  let toque: JSHandle<{ sentido: boolean }> | undefined;
  // If the tap has loaded a new document, this call fails because the button is gone. That also means that
  // the tap has worked.
  const loSintio = () => toque?.evaluate(({ sentido }) => sentido).catch(() => true);
  await expect(async () => {
    if (await loSintio()) return;
    await antes?.();
    const elemento = await boton.elementHandle({ timeout: 2000 });
    toque = await elemento!.evaluateHandle((uno) => {
      const suyo = { sentido: false };
      uno.addEventListener('click', () => (suyo.sentido = true), { once: true });
      return suyo;
    });
    await elemento!.click({ timeout: 2000 });
    expect(await loSintio()).toBe(true);
  }).toPass();
}

/**
 * Taps the same place again and again, like an impatient customer, for a few seconds or until the notice
 * `aviso` appears. Animations are slowed down and scripts are delayed, so that taps also fall between two
 * pages. The taps are made inside the page, because Playwright's own taps are too slow on a busy machine.
 */
export async function tocarConPrisa(boton: Locator, aviso?: string): Promise<void> {
  const page = boton.page();
  const cdp = await page.context().newCDPSession(page);
  await boton.click({ trial: true });
  await cdp.send('Animation.setPlaybackRate', { playbackRate: 0.5 });
  await page.route('**/*.js', async (ruta) => {
    await new Promise((seguir) => setTimeout(seguir, 500));
    await ruta.continue();
  });
  await boton.evaluate(async (elemento, aviso) => {
    const { x, y, width, height } = elemento.getBoundingClientRect();
    for (let toque = 0; toque < 125; toque++) {
      if (aviso && document.body.innerText.includes(aviso)) return;
      const tocado = document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement;
      tocado.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
      tocado.click();
      await new Promise((seguir) => setTimeout(seguir, 20));
    }
  }, aviso);
  await page.unrouteAll({ behavior: 'wait' });
  await cdp.send('Animation.setPlaybackRate', DE_PRISA);
}

/** Enters the PIN: on the page's keypad in a browser, with the keyboard on a phone. */
export async function escribirPin(page: Page, pin: string): Promise<void> {
  const pantalla = page
    .locator('.ion-page', { has: page.getByText('INGRESA TU CONTRASEÑA') })
    .last();
  const campo = pantalla.getByRole('textbox', { name: 'Contraseña' });
  await expect(campo).toBeVisible();
  if (await campo.isEnabled()) await campo.pressSequentially(pin);
  else for (const digito of pin) await pantalla.getByRole('button', { name: digito }).click();
  await pantalla.getByRole('button', { name: 'Continuar' }).click();
}

// Covered pages stay in the document, before the visible page. So `boton`, `campo` and `lista` use the last match.

export function boton(page: Page, nombre: string): Locator {
  return page.getByRole('button', { name: nombre, exact: true }).last();
}

/** Ionic shows a copy of the field (`cloned-input`) while it scrolls the field above the phone's keyboard. */
export function campo(page: Page, etiqueta: string): Locator {
  const vivo = page.locator(':not(.cloned-input)');
  return page.getByRole('textbox', { name: etiqueta, exact: true }).and(vivo).last();
}

export async function escribirCodigo(page: Page, codigo: string): Promise<void> {
  for (const [i, digito] of [...codigo].entries()) {
    await campo(page, `Dígito ${i + 1}`).pressSequentially(digito);
  }
}

/** Fills in the form of a wallet top-up. The names of the amount fields differ a little from page to page. */
export async function escribirRecarga(page: Page): Promise<void> {
  for (const nombre of ['txtValor', 'txtValorConfirmar']) {
    await page.locator(`input[name^=${nombre}]`).first().pressSequentially('20000');
  }
  await campo(page, 'Confirma tu E-mail').pressSequentially('Angela@ejemplo.co');
  await page.getByRole('checkbox', { name: 'Acepto términos y condiciones' }).check();
}

/** The web page that the in-app browser shows above the app, such as a gateway. */
export function enVentana(page: Page): FrameLocator {
  return page.frameLocator('#__navegador iframe');
}

export function lista(page: Page, control: string): Locator {
  return page.locator(`ion-select:has(input[name=${control}])`).filter({ visible: true }).last();
}

/** Chooses options of the select whose name is `control`, such as "selectLoterias". */
export async function elegir(page: Page, control: string, ...opciones: string[]): Promise<void> {
  await lista(page, control).click();
  const alerta = page.locator('ion-alert');
  for (const opcion of opciones) await alerta.getByText(opcion, { exact: true }).click();
  await alerta.getByRole('button', { name: /^(Seleccionar|Aplicar)$/ }).press('Enter');
  await expect(alerta).toHaveCount(0);
}

/**
 * Chooses an option in a modal with a search field, and waits until the modal is gone, because it holds the
 * focus until then.
 */
export async function elegirEnVentana(page: Page, campo: string, opcion: string): Promise<void> {
  await boton(page, campo).click();
  const ventana = page.locator('ion-modal:has(ion-searchbar)');
  await ventana.getByRole('button', { name: opcion, exact: true }).click();
  await expect(ventana).toHaveCount(0);
}

/** Accepts the date that the date picker proposes, or the same date in another year. */
export async function elegirFecha(page: Page, etiqueta: string, anio?: number): Promise<void> {
  await page.getByRole('button', { name: etiqueta }).click();
  const ruedas = page.locator('ion-modal:has(ion-datetime)').filter({ hasText: etiqueta });
  await expect(ruedas.getByRole('slider', { name: 'Año' })).toBeVisible();
  if (anio) await ruedas.getByText(String(anio), { exact: true }).click();
  await ruedas.getByRole('button', { name: 'Seleccionar' }).click();
  await expect(ruedas).toBeHidden();
}

/** Waits for the notice or question with this text, and taps one of its buttons. */
export async function responderAviso(
  page: Page,
  texto: string | RegExp,
  boton = 'Continuar',
): Promise<void> {
  const aviso = page.locator('ion-modal').filter({ hasText: texto });
  await aviso.getByRole('button', { name: boton }).click();
  await expect(aviso).toBeHidden();
}
