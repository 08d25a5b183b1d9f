/**
 * What the browser tests stand on. Each worker has a stand-in for the outside
 * world of its own, and each test a fresh world and a fresh phone-sized browser:
 *
 *   import { entrar, expect, prueba } from './base';
 *
 *   prueba('a refused top-up tells why', async ({ page, mundo }) => {
 *     await entrar(page);                       // the demo customer, up to the home page
 *     await mundo.responder({ ruta: '/api/…', estado: 409, cuerpo: { mensaje: 'No.' } });
 *     await page.getByRole('button', { name: 'Recargar' }).click();
 *     await expect(page.getByText('No.')).toBeVisible();
 *   });
 *
 * `abrirEnTelefono(page, 'android')` opens the app as if it were installed.
 * `mundo.datos` is the world itself: read and change its customers directly.
 *
 * A test also fails when the page throws, writes an error to the console, asks
 * for something that isn't there or for anything on another machine, and when
 * its last page has a serious accessibility fault (`revisar(page)` looks at one
 * on the way). `mundo.responder` announces the failures that it causes, and
 * `admitir(/text/)` any other console error that a test provokes.
 *
 * `npm test -- login` runs the files whose name holds "login".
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
  /** Decides the next answers of a path. */
  responder(respuesta: RespuestaForzada): Promise<void>;
  /** What the app has asked so far: all of it, or one path's. */
  peticiones(ruta?: string): Promise<PeticionVista[]>;
  /** The last one-time code sent to a number. */
  codigo(numero: string): string;
  /** Changes what the simulated phone answers. */
  telefono(cambios: CambiosTelefono): Promise<void>;
}

interface Accesorios {
  mundo: MundoDePrueba;
  admitir(consola: RegExp): void;
  /** What this test may meet without failing. */
  anunciado: { rutas: string[]; consola: RegExp[] };
}

/** Answers that mean a fault of the app unless a test asked for them. */
const FALLAS = [400, 404, 500];

const DE_PRISA = { playbackRate: 10 };

/**
 * What browsers have learnt since the oldest iPhone that the app runs on: whoever calls it fails
 * here too. `.browserslistrc` does the same for the syntax, and the compiler for most of the rest.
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
      // Refused requests are looked at below.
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
      // The browser's own pages, such as its PDF viewer, are as new as the browser.
      if (!location.protocol.startsWith('http')) return;
      for (const nombre of nombres) {
        const [llamada, ...duenos] = nombre.split('.').reverse();
        const dueno = duenos.reduceRight<object>((uno, otro) => Reflect.get(uno, otro), window);
        Reflect.deleteProperty(dueno, llamada);
      }
    }, DESPUES_DE_IOS_15);
    await usar(context);
    expect(faltas, 'The app ran into').toEqual([]);
  },

  page: async ({ page, context }, usar, info) => {
    // Pages and notices slide in as ever, only faster.
    const cdp = await context.newCDPSession(page);
    await cdp.send('Animation.enable');
    await cdp.send('Animation.setPlaybackRate', DE_PRISA);
    await usar(page);
    if (info.status === info.expectedStatus) await revisar(page);
  },
});

/**
 * Finds the serious faults that keep people with a disability out of a page. One that passes by
 * itself is none: half faded in, a text has too little contrast.
 */
export async function revisar(page: Page): Promise<void> {
  await page.evaluate(axe.source);
  const graves = () =>
    page.evaluate(async () => {
      // The viewport's scale is fixed on purpose.
      const rules = { 'meta-viewport': { enabled: false } };
      // The kit's select gives its button an attribute that no button may have.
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

/** What is read aloud after the name of a field or a window, which the test runner can't tell. */
export function descripcion(elemento: Locator): Promise<string | undefined> {
  return elemento.evaluate(({ ariaDescribedByElements: textos }) =>
    textos?.map(({ textContent }) => textContent).join(' '),
  );
}

/** Opens the app as if installed on a phone, past the screens of its first start. */
export async function abrirEnTelefono(page: Page, sistema: 'android' | 'ios'): Promise<void> {
  await page.addInitScript(() => {
    // Not in the pages that the app shows in a window of the phone.
    if (window !== top) return;
    sessionStorage.setItem('splash', 'false');
    sessionStorage.setItem('reloadPage', 'false');
  });
  await page.goto(`/?telefono=${sistema}`);
}

/**
 * Waits until the app has asked something of the simulated phone. `waitForFunction` would look for it with a
 * script of its own, which the app's page lets nobody run.
 */
export async function esperarLlamada(page: Page, metodo: string): Promise<void> {
  const llamo = () =>
    page.evaluate(`__telefono.llamadas.some((una) => una.metodo === "${metodo}")`);
  await expect.poll(llamo).toBe(true);
}

/** Opens the app anew at the address of a page; the session goes on. "/" leads a page of the account menu. */
export async function abrirEn(page: Page, segmento: string): Promise<void> {
  const hash = segmento.startsWith('/') ? `#${segmento}` : `#/tabs/${segmento}`;
  if (page.url() === 'about:blank') {
    await page.goto(`/${hash}`);
    return;
  }
  await Promise.all([
    page.waitForEvent('load'),
    page.evaluate((direccion) => {
      location.hash = direccion;
      // Until it is gone, the app keeps writing the address of the page in view.
      history.replaceState = history.pushState = () => undefined;
      location.reload();
    }, hash),
  ]);
}

/** Goes back in the browser. The app ignores its back button while the page waits for an answer. */
export async function retroceder(page: Page): Promise<void> {
  await expect(page.locator('.cargando')).toBeHidden();
  await page.goBack();
}

/** Logs a customer in, from whatever is on screen, up to the home page. */
export async function entrar(page: Page, numero = '3001234567', pin = '2580'): Promise<void> {
  if (page.url() === 'about:blank') await page.goto('/');
  await escribirNumero(page, numero);
  await escribirPin(page, pin);
  // Without the name the session has hardly begun.
  await expect(page.getByText(/^hola \S/i).last()).toBeVisible();
}

/** The same, and on from there: one button after another. */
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
 * Taps a button once, after what must come before it. For a moment there may be two pages with
 * that button, of which one is about to go, or the chat's button has just come over it and takes
 * the tap: then it begins anew. On a busy machine a tap may land after its time is up, so a button
 * that has felt it isn't looked for again.
 */
export async function tocar(boton: Locator, antes?: () => Promise<unknown>): Promise<void> {
  let toque: JSHandle<{ sentido: boolean }> | undefined;
  // One that has led to a new document took its button along.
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
 * Taps on at the same place, as somebody does who hasn't looked up yet: for a while, or until a notice
 * is there. The page does it by itself, at half its pace, and its code comes late: on a busy machine
 * the taps would come too seldom.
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

/** On the page for the PIN: on its keypad in a browser, typed on a phone. */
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

// Pages that are left stay in the document below the one on screen: the last match counts.

export function boton(page: Page, nombre: string): Locator {
  return page.getByRole('button', { name: nombre, exact: true }).last();
}

/** While a field scrolls clear of the phone's keyboard, the kit draws a lifeless copy in its place. */
export function campo(page: Page, etiqueta: string): Locator {
  const vivo = page.locator(':not(.cloned-input)');
  return page.getByRole('textbox', { name: etiqueta, exact: true }).and(vivo).last();
}

/** Into the four boxes, once they are there. */
export async function escribirCodigo(page: Page, codigo: string): Promise<void> {
  for (const [i, digito] of [...codigo].entries()) {
    await campo(page, `Dígito ${i + 1}`).pressSequentially(digito);
  }
}

/** The form of most ways to top the wallet up, whose amounts have names of their own. */
export async function escribirRecarga(page: Page): Promise<void> {
  for (const nombre of ['txtValor', 'txtValorConfirmar']) {
    await page.locator(`input[name^=${nombre}]`).first().pressSequentially('20000');
  }
  await campo(page, 'Confirma tu E-mail').pressSequentially('Angela@ejemplo.co');
  await page.getByRole('checkbox', { name: 'Acepto términos y condiciones' }).check();
}

/** What a phone shows above the app, such as a gateway. */
export function enVentana(page: Page): FrameLocator {
  return page.frameLocator('#__navegador iframe');
}

export function lista(page: Page, control: string): Locator {
  return page.locator(`ion-select:has(input[name=${control}])`).filter({ visible: true }).last();
}

/** Chooses in a list of a form. */
export async function elegir(page: Page, control: string, ...opciones: string[]): Promise<void> {
  await lista(page, control).click();
  const alerta = page.locator('ion-alert');
  for (const opcion of opciones) await alerta.getByText(opcion, { exact: true }).click();
  await alerta.getByRole('button', { name: /^(Seleccionar|Aplicar)$/ }).press('Enter');
  await expect(alerta).toHaveCount(0);
}

/** Chooses in a long list, which keeps the keyboard to itself until it has gone. */
export async function elegirEnVentana(page: Page, campo: string, opcion: string): Promise<void> {
  await boton(page, campo).click();
  const ventana = page.locator('ion-modal:has(ion-searchbar)');
  await ventana.getByRole('button', { name: opcion, exact: true }).click();
  await expect(ventana).toHaveCount(0);
}

/** Takes the date at which the wheels stand, or another year in sight. */
export async function elegirFecha(page: Page, etiqueta: string, anio?: number): Promise<void> {
  await page.getByRole('button', { name: etiqueta }).click();
  const ruedas = page.locator('ion-modal:has(ion-datetime)').filter({ hasText: etiqueta });
  await expect(ruedas.getByRole('slider', { name: 'Año' })).toBeVisible();
  if (anio) await ruedas.getByText(String(anio), { exact: true }).click();
  await ruedas.getByRole('button', { name: 'Seleccionar' }).click();
  await expect(ruedas).toBeHidden();
}

/** Waits for the notice or question with a text, and answers it. */
export async function responderAviso(
  page: Page,
  texto: string | RegExp,
  boton = 'Continuar',
): Promise<void> {
  const aviso = page.locator('ion-modal').filter({ hasText: texto });
  await aviso.getByRole('button', { name: boton }).click();
  await expect(aviso).toBeHidden();
}
