/**
 * `npm run desarrollar`: the app beside the stand-in, as with `npm start`, and what is changed in either
 * shows by itself. Its build has a folder of its own; the last one serves until the new one is done. The
 * first change takes longer than the others: the compiler then looks at every file once more.
 */
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { setTimeout as esperar } from 'node:timers/promises';
import { CONSTRUIR_SIMULADOR, preparar, SIMULADOR } from './comun.mjs';

const APP = 'dist/desarrollo';
const seguir = (orden) => spawn(orden, { shell: true, stdio: 'inherit' });

await preparar();
seguir('ng build --configuration=development --watch');
seguir(`${CONSTRUIR_SIMULADOR} --watch=forever`);
while (![APP, SIMULADOR].every((ruta) => existsSync(ruta))) await esperar(200);
seguir(`node --watch ${SIMULADOR} ${APP}`);
