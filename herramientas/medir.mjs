/** `npm run medir`: how much the app transfers, how fast it is and whether it keeps memory. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import {
  APP_DEMO,
  buscarChromium,
  construirDemo,
  construirSimulador,
  correr,
  preparar,
  prepararChromium,
  SIMULADOR,
  terminar,
} from './comun.mjs';

const APERTURAS = 200;
const CELULAR = { viewport: { width: 360, height: 740 }, isMobile: true, hasTouch: true };

await preparar();
await prepararChromium();
for (const { bien, salida } of [
  await construirDemo(),
  await construirSimulador(),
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
  await medirTramas();
  await medirPaginas();
} finally {
  await navegador.close();
  simulador.kill();
}

async function medirArranque() {
  const arranques = [];
  for (let vez = 0; vez < 5; vez++) {
    const { page } = await abrirPestana();
    await page.addInitScript(anotarPrimeraPagina);
    await page.goto(sitio);
    await page.waitForFunction(() => globalThis.primeraPagina);
    arranques.push(await page.evaluate(() => globalThis.primeraPagina));
    await page.context().close();
  }
  contar('First page usable after', `${mediana(arranques.map(({ ms }) => ms)).toFixed(0)} ms`);
  contar('Transferred by then', `${(arranques[0].bytes / 1000).toFixed(0)} KB`);
}

/** Runs in the page: notes when its first button can be seen, and what has arrived until then. */
function anotarPrimeraPagina() {
  const boton = document.querySelector('ion-button.hydrated');
  if (!boton?.checkVisibility({ opacityProperty: true })) {
    requestAnimationFrame(anotarPrimeraPagina);
    return;
  }
  const llegadas = performance
    .getEntries()
    .filter(({ responseEnd }) => responseEnd > 0)
    .map(({ transferSize }) => transferSize);
  globalThis.primeraPagina = {
    ms: performance.now(),
    bytes: llegadas.reduce((suma, bytes) => suma + bytes, 0),
  };
}

async function medirTramas() {
  const { page } = await abrirPestana();
  await page.addScriptTag({ content: readFileSync('dist/trama.js', 'utf8') });
  for (const [nombre, largo] of [
    ['1 KB', 1_000],
    ['1 MB', 1_000_000],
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
    contar(`Frames of ${nombre} a second`, `${porSegundo[0]} encoded, ${porSegundo[1]} decoded`);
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
  // Code that the browser compiles as it gets warm is no growth.
  for (let vez = 0; vez < 50; vez++) await abrirYCerrar();
  const antes = await memoria(cdp);
  for (let vez = 0; vez < APERTURAS; vez++) await abrirYCerrar();
  const despues = await memoria(cdp);
  contar('A page opens, not animated, in', `${mediana(veces).toFixed(0)} ms`);
  contar(`Memory before and after ${APERTURAS} pages`, `${antes} → ${despues}`);
}

/** On a simulated phone the PIN is typed, which needs no keypad. */
async function entrar(page) {
  await page.addInitScript(() => {
    sessionStorage.setItem('splash', 'false');
    sessionStorage.setItem('reloadPage', 'false');
  });
  await page.goto(`${sitio}/?telefono=android`);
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

function contar(que, cuanto) {
  console.log(`${que.padEnd(40)} ${cuanto}`);
}
