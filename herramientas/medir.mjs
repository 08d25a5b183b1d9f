/**
 * `npm run medir` measures how long customers wait, and whether closed pages stay in memory. It prints one
 * line for each measure, with its target. Each waiting time is the best of several tries, because other
 * programs may slow down the machine.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import {
  APP_DEMO,
  buscarChromium,
  CONSTRUIR_SIMULADOR,
  construirDemo,
  correr,
  preparar,
  prepararChromium,
  SIMULADOR,
  terminar,
} from './comun.mjs';

const APERTURAS = 200;
const VECES = 3;
/** A cheap phone: a slow processor, and a network with a latency in ms and a speed in bytes per second. */
const VECES_MAS_LENTO = 4;
const RED_LENTA = {
  offline: false,
  latency: 150,
  downloadThroughput: 200_000,
  uploadThroughput: 200_000,
};
/**
 * The steps from `IngresarNumeroPage` to a bet. In each step, the customer types `escribe` and taps the button
 * `toca`. The step ends when the customer can use the element `usa`. `meta` is the target in seconds.
 */
const CAMINO = [
  {
    pagina: 'PIN page',
    escribe: '3001234567',
    toca: 'Continuar',
    usa: 'page-ingresar-contrasena ion-input',
    meta: 0.7,
  },
  {
    pagina: 'Home page',
    escribe: '2580',
    toca: 'Continuar',
    usa: 'page-inicio button.opcion',
    meta: 1.6,
  },
  { pagina: 'Submenu', toca: 'Apuestas', usa: 'page-submenu button.opcion', meta: 0.7 },
  { pagina: 'Chance page', toca: 'Chance', usa: 'page-chance ion-select', meta: 1.1 },
];
/** Answers for a month with 1000 movements. The back end always sends all of them at once. */
const MIL = Array.from({ length: 1000 }, (_, i) => i);
const LISTAS_LARGAS = {
  'consulta-movimientos': {
    listadoMovimientos: MIL.map((transactionId) => ({
      transactionId,
      tipo: 'RECARGA - Tigo',
      fecha: '2027-01-01 10:30:00',
      valor: -5000,
      estado: 'EXITOSA',
    })),
  },
  'consulta-info-movimientos': {
    listadoInfoMovimientos: MIL.map((transaccionTercero) => ({
      transaccionTercero,
      usuarioId: 1,
      terceroApostador: 0,
    })),
  },
};
const CELULAR = { viewport: { width: 360, height: 740 }, isMobile: true, hasTouch: true };

await preparar();
await prepararChromium();
for (const { bien, salida } of [
  await construirDemo(),
  await correr(CONSTRUIR_SIMULADOR),
  await correr(
    'esbuild src/plataforma/trama.ts --bundle --format=iife --global-name=trama --outfile=dist/trama.js',
  ),
]) {
  if (!bien) terminar(`${salida}\nThe app could not be built.`);
}

const simulador = spawn(process.execPath, [SIMULADOR, APP_DEMO], {
  env: { ...process.env, PORT: '0' },
});
const [presentacion] = await once(simulador.stdout, 'data');
const [sitio] = /http:\S+/.exec(presentacion);
const { chromium } = await import('@playwright/test');
const navegador = await chromium.launch({ executablePath: buscarChromium() });
try {
  await medirArranque();
  await medirCamino();
  await medirLista();
  await medirTramas();
  await medirPaginas();
} finally {
  await navegador.close();
  simulador.kill();
}

async function medirArranque() {
  const esperas = [];
  let bytes = 0;
  for (let vez = 0; vez < VECES; vez++) {
    const page = await abrirLento();
    await page.goto(sitio);
    esperas.push(await page.evaluate(() => cuandoSirva('page-ingresar-numero ion-button')));
    bytes = await page.evaluate(() =>
      performance.getEntries().reduce((suma, { transferSize = 0 }) => suma + transferSize, 0),
    );
    await page.context().close();
  }
  contarEspera('Number page', esperas, 2);
  contar('Transferred by then', `${(bytes / 1000).toFixed(0)} KB`, '230 KB');
}

async function medirCamino() {
  const esperas = CAMINO.map(() => []);
  for (let vez = 0; vez < VECES; vez++) {
    const page = await abrirLento();
    await comoEnTelefono(page);
    await page.evaluate(() => cuandoSirva('page-ingresar-numero ion-input'));
    for (const [i, { escribe, toca, usa }] of CAMINO.entries()) {
      if (escribe) {
        await page.getByRole('textbox').last().focus();
        await page.keyboard.type(escribe, { delay: 250 });
      } else {
        await page.waitForTimeout(2000);
      }
      esperas[i].push(await tocar(page, toca, usa));
    }
    await page.context().close();
  }
  for (const [i, { pagina, meta }] of CAMINO.entries()) contarEspera(pagina, esperas[i], meta);
}

/** Measures how long the app takes to show a long list. The download doesn't count, so it is fast here. */
async function medirLista() {
  const esperas = [];
  for (let vez = 0; vez < VECES; vez++) {
    const page = await abrirLento({ ...RED_LENTA, downloadThroughput: -1 });
    for (const [nombre, cuerpo] of Object.entries(LISTAS_LARGAS)) {
      const body = JSON.stringify({ ruta: `/api/movimientos/billetera/${nombre}`, cuerpo });
      await fetch(`${sitio}/_mundo/respuesta`, { method: 'POST', body });
    }
    await entrar(page);
    await page.evaluate(() => cuandoSirva('page-inicio button.opcion'));
    await page.waitForTimeout(2000);
    esperas.push(await tocar(page, 'Movimientos', 'page-movimientos td'));
    await page.context().close();
  }
  contarEspera('1000 movements', esperas, 1.5);
}

/** Taps a button. Returns the milliseconds until the customer can use the element `usa`. */
function tocar(page, nombre, usa) {
  const boton = page.getByRole('button', { name: nombre, exact: true }).last();
  return boton.evaluate(async (elemento, selector) => {
    const toque = performance.now();
    elemento.click();
    return (await cuandoSirva(selector)) - toque;
  }, usa);
}

async function abrirLento(red = RED_LENTA) {
  const { page, cdp } = await abrirPestana();
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: VECES_MAS_LENTO });
  await cdp.send('Network.emulateNetworkConditions', red);
  await page.addInitScript(() => {
    const seDejaTocar = (elemento) => {
      const { x, y, width, height } = elemento.getBoundingClientRect();
      const tocado = document.elementFromPoint(x + width / 2, y + height / 2);
      return elemento.contains(tocado) && elemento.checkVisibility({ opacityProperty: true });
    };
    /** Waits until one of these elements can be tapped. Returns the time since the start, in milliseconds. */
    globalThis.cuandoSirva = (selector) =>
      new Promise((resolver) => {
        const mirar = () => {
          const sirve = [...document.querySelectorAll(selector)].some(seDejaTocar);
          if (sirve) resolver(performance.now());
          else requestAnimationFrame(mirar);
        };
        mirar();
      });
  });
  return page;
}

async function medirTramas() {
  const { page } = await abrirPestana();
  await page.addScriptTag({ content: readFileSync('dist/trama.js', 'utf8') });
  for (const [nombre, largo, minimo] of [
    ['1 KB', 1_000, 'over 1000'],
    ['1 MB', 1_000_000, 'over 2'],
  ]) {
    const porSegundo = await page.evaluate((caracteres) => {
      const { funEncryptMsj, funDecryptMsj } = globalThis.trama;
      const texto = 'a'.repeat(caracteres - 2);
      const contarVeces = (hacer) => {
        const inicio = performance.now();
        let veces = 0;
        for (; performance.now() - inicio < 1000; veces++) hacer();
        return ((veces * 1000) / (performance.now() - inicio)).toFixed(0);
      };
      const trama = funEncryptMsj(texto);
      return [contarVeces(() => funEncryptMsj(texto)), contarVeces(() => funDecryptMsj(trama))];
    }, largo);
    contar(
      `Frames of ${nombre} a second`,
      `${porSegundo[0]} encoded, ${porSegundo[1]} decoded`,
      minimo,
    );
  }
  await page.context().close();
}

async function medirPaginas() {
  const { page, cdp } = await abrirPestana();
  await cdp.send('Performance.enable');
  await cdp.send('Animation.enable');
  await cdp.send('Animation.setPlaybackRate', { playbackRate: 20 });
  await entrar(page);
  const veces = [];
  const abrirYCerrar = async () => {
    const inicio = performance.now();
    await page.getByRole('button', { name: 'Transacciones' }).dispatchEvent('click');
    await page.getByRole('button', { name: 'Atrás' }).waitFor();
    veces.push(performance.now() - inicio);
    await page.getByRole('button', { name: 'Atrás' }).dispatchEvent('click');
    await page.getByRole('button', { name: 'Atrás' }).waitFor({ state: 'detached' });
  };
  // At first, the memory also grows because the browser compiles code, so these pages don't count.
  for (let vez = 0; vez < 50; vez++) await abrirYCerrar();
  const antes = await memoria(cdp);
  for (let vez = 0; vez < APERTURAS; vez++) await abrirYCerrar();
  const despues = await memoria(cdp);
  contar('A page opens, not animated, in', `${mediana(veces).toFixed(0)} ms`, '50 ms');
  contar(`Memory before and after ${APERTURAS} pages`, `${antes} → ${despues}`, 'the same');
}

/** On a simulated phone, the PIN can be typed with the keyboard, and all games are available. */
async function comoEnTelefono(page) {
  await page.addInitScript(() => {
    sessionStorage.setItem('splash', 'false');
    sessionStorage.setItem('reloadPage', 'false');
  });
  await page.goto(`${sitio}/?telefono=android`);
}

async function entrar(page) {
  await comoEnTelefono(page);
  for (const [campo, valor] of [
    ['Número Celular', '3001234567'],
    ['Contraseña', '2580'],
  ]) {
    await page.getByRole('textbox', { name: campo }).pressSequentially(valor);
    await page.keyboard.press('Enter');
  }
}

async function memoria(cdp) {
  await cdp.send('HeapProfiler.collectGarbage');
  const { metrics } = await cdp.send('Performance.getMetrics');
  const valor = (nombre) => metrics.find(({ name }) => name === nombre).value;
  return `${(valor('JSHeapUsedSize') / 1e6).toFixed(1)} MB, ${valor('Nodes')} nodes`;
}

async function abrirPestana() {
  const page = await (await navegador.newContext(CELULAR)).newPage();
  return { page, cdp: await page.context().newCDPSession(page) };
}

function mediana(valores) {
  return [...valores].sort((a, b) => a - b)[Math.floor(valores.length / 2)];
}

function contarEspera(pagina, esperas, meta) {
  const segundos = (Math.min(...esperas) / 1000).toFixed(1);
  contar(`${pagina} on a slow phone after`, `${segundos} s`, `${meta.toFixed(1)} s`);
}

function contar(que, cuanto, meta) {
  console.log(`${que.padEnd(38)} ${cuanto.padEnd(42)} aim: ${meta}`);
}
