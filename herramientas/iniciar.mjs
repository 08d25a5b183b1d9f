/** `npm start`: the app and the stand-in for the outside world, on one address. */
import { APP_DEMO, construirDemo, correr, preparar, terminar } from './comun.mjs';

const SIMULADOR =
  'esbuild simulador/principal.ts --bundle --platform=node --format=esm --packages=external --outfile=dist/simulador.mjs';

await preparar();
console.log('Building the app…');
for (const { bien, salida } of [await construirDemo(), await correr(SIMULADOR)]) {
  if (!bien) terminar(`${salida}\nThe app could not be built.`);
}
process.argv[2] = APP_DEMO;
await import('../dist/simulador.mjs');
