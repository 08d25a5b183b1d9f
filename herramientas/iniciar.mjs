/** `npm start` builds and runs the app and the simulator, both at the same address. */
import {
  APP_DEMO,
  CONSTRUIR_SIMULADOR,
  construirDemo,
  correr,
  preparar,
  SIMULADOR,
  terminar,
} from './comun.mjs';

await preparar();
console.log('Building the app…');
for (const { bien, salida } of [await construirDemo(), await correr(CONSTRUIR_SIMULADOR)]) {
  if (!bien) terminar(`${salida}\nThe app could not be built.`);
}
process.argv[2] = APP_DEMO;
await import(`../${SIMULADOR}`);
