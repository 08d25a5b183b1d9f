/** What the commands share. Only Node's own modules: the packages may not be there yet. */
import { spawn } from 'node:child_process';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const APP_DEMO = 'dist/demo';
export const SIMULADOR = 'dist/simulador.mjs';
const SELLO_DEMO = '.cache/demo';
const FUENTES = ['src', 'public', 'ajustes', 'angular.json', 'tsconfig.json', 'tsconfig.app.json'];
/** The shell without windows opens pages twice as fast. */
const CHROMIUM = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

/** Ends the run with one sentence for whoever started it. */
export function terminar(frase) {
  console.error(frase);
  process.exit(1);
}

/**
 * Runs a command line to its end: what it printed, and whether it went well. `alAvanzar` gets what a long
 * command has printed so far, every 20 seconds.
 */
export function correr(orden, alAvanzar) {
  return new Promise((resolver) => {
    const proceso = spawn(orden, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
    let salida = '';
    proceso.stdout.on('data', (trozo) => (salida += trozo));
    proceso.stderr.on('data', (trozo) => (salida += trozo));
    const reloj = alAvanzar && setInterval(() => alAvanzar(salida), 20_000);
    proceso.on('close', (codigo) => {
      clearInterval(reloj);
      resolver({ bien: codigo === 0, salida });
    });
  });
}

/** Checks Node and installs the packages unless those of the lock file are there. */
export async function preparar() {
  const [mayor, menor] = process.versions.node.split('.').map(Number);
  if (mayor < 20 || (mayor === 20 && menor < 19)) {
    terminar(`Node.js 20.19 or later is needed, and this is ${process.version}.`);
  }
  if (paquetesAlDia()) return;
  console.log('Installing the packages…');
  const { bien, salida } = await correr('npm ci --no-audit --no-fund');
  if (!bien) terminar(`${salida}\nThe packages could not be installed.`);
}

function paquetesAlDia() {
  const leer = (archivo) => JSON.parse(readFileSync(archivo, 'utf8')).packages;
  if (!existsSync('node_modules/.package-lock.json')) return false;
  const puestos = leer('node_modules/.package-lock.json');
  return Object.entries(leer('package-lock.json')).every(
    ([ruta, { version, optional }]) => !ruta || optional || puestos[ruta]?.version === version,
  );
}

/** The build as `angular.json` describes it, and its files joined in the folder where it puts them. */
export function construirApp(carpeta, opciones) {
  return correr(`ng build ${opciones} && node herramientas/reunir.mjs ${carpeta}`);
}

/** Builds the app with the demo settings, unless nothing has changed since the last time. */
export async function construirDemo() {
  const construida = existsSync(APP_DEMO) ? modificado(SELLO_DEMO) : 0;
  const cambio = Math.max(...FUENTES.map(ultimoCambio), modificado('package-lock.json'));
  if (cambio < construida) return { bien: true, salida: '' };
  // What changes while the build runs must count as newer than it.
  const inicio = new Date();
  const resultado = await construirApp(APP_DEMO, '--configuration=production,demo');
  if (resultado.bien) {
    mkdirSync('.cache', { recursive: true });
    writeFileSync(SELLO_DEMO, '');
    utimesSync(SELLO_DEMO, inicio, inicio);
  }
  return resultado;
}

/** Makes the stand-in a program that Node runs by itself. */
export const CONSTRUIR_SIMULADOR = `esbuild simulador/principal.ts --bundle --platform=node --format=esm --packages=external --outfile=${SIMULADOR}`;

export const modificado = (ruta) => statSync(ruta, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** A folder's own time tells of files that were removed. */
function ultimoCambio(ruta) {
  const dentro = statSync(ruta).isDirectory() ? readdirSync(ruta, { recursive: true }) : [];
  return Math.max(modificado(ruta), ...dentro.map((nombre) => modificado(join(ruta, nombre))));
}

/** The browser for the tests: the one named in CHROMIUM, else the first on the PATH. */
export function buscarChromium() {
  const { CHROMIUM: elegido = '', PATH = '' } = process.env;
  const enPath = CHROMIUM.flatMap((nombre) =>
    PATH.split(delimiter).map((carpeta) => join(carpeta, nombre)),
  );
  return [elegido, ...enPath].find((lugar) => existsSync(lugar));
}

/** Debian's package is the one that can be fetched without asking. */
export async function prepararChromium() {
  if (buscarChromium()) return;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium…');
    const instalar = 'apt-get install --yes';
    await correr(`apt-get update; ${instalar} chromium-headless-shell || ${instalar} chromium`);
  }
  if (!buscarChromium()) {
    terminar('The browser tests need Chromium: install it, or name its program in CHROMIUM.');
  }
}
