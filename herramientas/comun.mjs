/**
 * Functions that several commands share. This file may only import Node's own modules, because the packages
 * may not be installed yet.
 */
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
const FUENTES = [
  'src',
  'public',
  'ajustes',
  'herramientas/reunir.mjs',
  'angular.json',
  'tsconfig.json',
  'tsconfig.app.json',
];
/** The possible names of the browser. The headless shell is first, because it opens pages twice as fast. */
const CHROMIUM = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

export function terminar(frase) {
  console.error(frase);
  process.exit(1);
}

/**
 * Runs a command line. Returns whether it succeeded (`bien`) and its whole output (`salida`). Every 20
 * seconds, `alAvanzar` gets the output so far.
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

/** Checks the version of Node.js, and installs the packages unless they match the lock file. */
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

/** Builds the app and joins its files. `carpeta` is the folder where `angular.json` puts this build. */
export function construirApp(carpeta, opciones) {
  return correr(`ng build ${opciones} && node herramientas/reunir.mjs ${carpeta}`);
}

/** Builds the app with the demo settings, if its sources or packages have changed since the last build. */
export async function construirDemo() {
  const construida = existsSync(APP_DEMO) ? modificado(SELLO_DEMO) : 0;
  const cambio = Math.max(...FUENTES.map(ultimoCambio), modificado('package-lock.json'));
  if (cambio < construida) return { bien: true, salida: '' };
  // A file that changes during the build must count as newer than the build.
  const inicio = new Date();
  const resultado = await construirApp(APP_DEMO, '--configuration=production,demo');
  if (resultado.bien) {
    mkdirSync('.cache', { recursive: true });
    writeFileSync(SELLO_DEMO, '');
    utimesSync(SELLO_DEMO, inicio, inicio);
  }
  return resultado;
}

/** The command that bundles the simulator into one JavaScript file. */
export const CONSTRUIR_SIMULADOR = `esbuild simulador/principal.ts --bundle --platform=node --format=esm --packages=external --outfile=${SIMULADOR}`;

export const modificado = (ruta) => statSync(ruta, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Also reads the times of the folders, because a removed file only changes the time of its folder. */
function ultimoCambio(ruta) {
  const dentro = statSync(ruta).isDirectory() ? readdirSync(ruta, { recursive: true }) : [];
  return Math.max(modificado(ruta), ...dentro.map((nombre) => modificado(join(ruta, nombre))));
}

/**
 * Finds the browser for the tests: the program in the environment variable CHROMIUM, or else the first name of
 * the list above that is on the PATH.
 */
export function buscarChromium() {
  const { CHROMIUM: elegido = '', PATH = '' } = process.env;
  const enPath = CHROMIUM.flatMap((nombre) =>
    PATH.split(delimiter).map((carpeta) => join(carpeta, nombre)),
  );
  return [elegido, ...enPath].find((lugar) => existsSync(lugar));
}

/** If there is no Chromium, installs Debian's package. Only root can do that. */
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
