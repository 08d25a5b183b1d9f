/**
 * `npm run desarrollar`: the app beside the stand-in, as with `npm start`, and what is changed in either
 * shows by itself. Its build has a folder of its own; the last one serves until the new one is done. The
 * first change takes longer than the others: the compiler then looks at every file once more.
 *
 * Sessions and balances go on when the stand-in is changed. A new demo customer is there after
 * `curl -X POST localhost:8100/_mundo/reiniciar`, which begins anew.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, rmSync } from 'node:fs';
import { createInterface } from 'node:readline';
import { setTimeout as esperar } from 'node:timers/promises';
import { CONSTRUIR_SIMULADOR, modificado, preparar, SIMULADOR } from './comun.mjs';

const APP = 'dist/desarrollo';
const MUNDO = 'dist/mundo';
/** What the compiler repeats at each change: it would push the one-time codes off the screen. */
const SABIDO = /browsers which are configured|^Unsupported browsers|^ios_saf /;
/** The compiler's lines that concern the developer, and what is printed in their place. */
const MENSAJES = [
  [/^[❯>] Changes detected/, 'Building the app…'],
  [/^Application bundle generation complete/, 'The app is up to date.'],
  [
    /^Application bundle generation failed/,
    'The build has failed. The browser still shows the last one.',
  ],
];
const seguir = (orden, stdio = 'inherit') => spawn(orden, { shell: true, stdio });

await preparar();
rmSync(MUNDO, { force: true });
console.log('Building the app…');
if (existsSync(APP)) console.log('Until it is up to date, the browser shows the last build.');
const compilador = seguir('ng build --configuration=development --watch', 'pipe');
contar(compilador.stdout, (linea) => MENSAJES.find(([patron]) => patron.test(linea))?.[1]);
contar(compilador.stderr, (linea) => !SABIDO.test(linea) && linea);
seguir(`${CONSTRUIR_SIMULADOR} --watch=forever --log-level=warning`);
while (![APP, SIMULADOR].every((ruta) => existsSync(ruta))) await esperar(200);
for (;;) {
  const hecho = modificado(SIMULADOR);
  const simulador = spawn(process.execPath, [SIMULADOR, APP, MUNDO], { stdio: 'inherit' });
  const fin = once(simulador, 'exit');
  // While its code has a fault there is no new file.
  while ([0, hecho].includes(modificado(SIMULADOR))) await esperar(200);
  simulador.kill();
  await fin;
}

/** Prints each line as `traducir` returns it, or leaves it out. */
function contar(salida, traducir) {
  createInterface(salida).on('line', (linea) => {
    const texto = traducir(linea);
    if (texto) console.log(texto);
  });
}
