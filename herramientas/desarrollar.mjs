/**
 * `npm run desarrollar` runs the app and the simulator, like `npm start`, and builds them again after each
 * change. The first change takes longer than the later ones.
 *
 * The simulator keeps its sessions and balances when its code changes. To load its initial data again, for
 * example with a new demo customer, run `curl -X POST localhost:8100/_mundo/reiniciar`.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readdirSync, rmSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { setTimeout as esperar } from 'node:timers/promises';
import { CONSTRUIR_SIMULADOR, modificado, preparar, SIMULADOR } from './comun.mjs';

const APP = 'dist/desarrollo';
const MUNDO = 'dist/mundo';
/** Warnings that the compiler repeats after each change. They would hide the simulator's one-time codes. */
const SABIDO = /browsers which are configured|^Unsupported browsers|^ios_saf /;
/** Messages of the compiler, each with the text that is printed instead. */
const MENSAJES = [
  [/^[❯>] Changes detected/, 'Building the app…'],
  [/^Application bundle generation complete/, 'The app is up to date.'],
  [
    /^Application bundle generation failed/,
    'The build has failed. The browser shows the previous build.',
  ],
];
const seguir = (orden, stdio = 'inherit') => spawn(orden, { shell: true, stdio });

await preparar();
for (const viejo of [MUNDO, SIMULADOR]) rmSync(viejo, { force: true });
console.log('Building the app…');
if (existsSync(APP)) console.log('Until it is up to date, the browser shows the previous build.');
const inicio = Date.now();
const compilador = seguir('ng build --configuration=development --watch', 'pipe');
contar(compilador.stdout, (linea) => {
  // The compiler prints this message just before it starts to watch the files.
  if (linea.startsWith('Watch mode enabled')) setTimeout(repetirCambios, 1000);
  return MENSAJES.find(([patron]) => patron.test(linea))?.[1];
});
contar(compilador.stderr, (linea) => !SABIDO.test(linea) && linea);
seguir(`${CONSTRUIR_SIMULADOR} --watch=forever --log-level=warning`);
while (![APP, SIMULADOR].every((ruta) => existsSync(ruta))) await esperar(200);
for (;;) {
  const hecho = modificado(SIMULADOR);
  const simulador = spawn(process.execPath, [SIMULADOR, APP, MUNDO], { stdio: 'inherit' });
  const fin = once(simulador, 'exit');
  // If the new code has an error, no file is written, and the simulator keeps running.
  while ([0, hecho].includes(modificado(SIMULADOR))) await esperar(200);
  simulador.kill();
  await fin;
}

/**
 * The compiler only notices changes after its first build. Files that were saved during that build get a new
 * time, so that it builds them too.
 */
function repetirCambios() {
  const ahora = new Date();
  const archivos = readdirSync('src', { recursive: true }).map((nombre) => join('src', nombre));
  for (const archivo of archivos) {
    if (modificado(archivo) > inicio) utimesSync(archivo, ahora, ahora);
  }
}

/** Prints the text that `traducir` returns for each line. Without a text, the line is left out. */
function contar(salida, traducir) {
  createInterface(salida).on('line', (linea) => {
    const texto = traducir(linea);
    if (texto) console.log(texto);
  });
}
