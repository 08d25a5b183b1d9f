/** `npm run construir` builds the app for real use, with the settings from the file named in AJUSTES. */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { cabecerasDeLaPagina } from './cabeceras.mjs';
import { construirApp, preparar, terminar } from './comun.mjs';

/**
 * `extends` in this file is resolved from `.cache`, hence the `../` where it is written below.
 */
const TSCONFIG = '.cache/tsconfig.construir.json';
const CONOCIDOS = resolve('.cache/ajustes.json');

const { AJUSTES } = process.env;
if (!AJUSTES) {
  terminar('Name the file of your settings in AJUSTES; ajustes/demo.json shows what it holds.');
}
/**
 * Importing `comun.mjs` has already moved the process to the project folder, so a relative path in
 * AJUSTES starts there.
 */
const archivo = resolve(AJUSTES);
const ajustes = leer(archivo);
const demo = leer('ajustes/demo.json');
/**
 * The demo file acts as the schema: each of its keys is required, and the same list later filters
 * what is written, in nested objects too.
 */
const nombres = Object.keys(demo);
/**
 * Catches a missing key, null, an empty text and an empty list, but also a number, which has no
 * `length`.
 */
const vacios = nombres.filter((nombre) => !ajustes[nombre]?.length);
if (vacios.length) terminar(`${archivo} has no value for ${vacios.join(', ')}.`);
const inseguros = nombres.filter(
  (nombre) => nombre.includes('URL') && !String(ajustes[nombre]).startsWith('https://'),
);
if (inseguros.length) terminar(`${archivo} needs an https:// address for ${inseguros.join(', ')}.`);
// The app adds paths to these addresses.
const abiertas = nombres.filter(
  (nombre) => String(demo[nombre]).endsWith('/') && !ajustes[nombre].endsWith('/'),
);
if (abiertas.length) terminar(`${archivo} needs a final "/" for ${abiertas.join(', ')}.`);
// Repeated texts collapse in the Set: ten entries with one repeated give 9, and the build stops.
if (new Set(ajustes.ARRAY_EQUIVALENCIA).size !== 10) {
  terminar(`${archivo} needs ten different texts in ARRAY_EQUIVALENCIA, one for each digit.`);
}

// Comes after the checks, so a mistake in the settings is reported before any package is
// installed.
await preparar();
mkdirSync('.cache', { recursive: true });
// Anyone can read the settings in the built app, so it only gets those that it needs.
writeFileSync(CONOCIDOS, JSON.stringify(ajustes, nombres));
/**
 * Imports of `ajustes` in the app resolve to the filtered copy, not to the file named in AJUSTES.
 */
const compilerOptions = { paths: { ajustes: [CONOCIDOS], 'src/*': [resolve('src/*')] } };
writeFileSync(TSCONFIG, JSON.stringify({ extends: '../tsconfig.app.json', compilerOptions }));
console.log('Building the app…');
const { bien, salida } = await construirApp('dist/app', `--ts-config=${TSCONFIG}`);
if (!bien) terminar(`${salida}\nThe app could not be built.`);
console.log('The app is in dist/app. Its server should send with index.html:\n');
for (const [nombre, valor] of Object.entries(cabecerasDeLaPagina(ajustes))) {
  console.log(`${nombre}: ${valor}`);
}

/**
 * `terminar` ends the process, so callers only ever continue with parsed JSON.
 */
function leer(ruta) {
  try {
    return JSON.parse(readFileSync(ruta, 'utf8'));
  } catch (error) {
    return terminar(`${ruta} can't be read: ${error.message}.`);
  }
}
