/**
 * `npm test` runs all checks at the same time. `npm test -- login` runs only the tests whose file name
 * contains "login". Options are passed to Playwright, so they limit the run to browser tests:
 * `npm test -- login -g "a title"`.
 */
import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { construirDemo, correr, preparar, prepararChromium, terminar } from './comun.mjs';

const inicio = Date.now();
const cuenta = { passed: 0, failed: 0 };

const argumentos = process.argv.slice(2);
const primeraOpcion = argumentos.findIndex((uno) => uno.startsWith('-'));
const opciones = primeraOpcion < 0 ? [] : argumentos.splice(primeraOpcion);
const palabras = argumentos;

await preparar();
await Promise.all(palabras.length || opciones.length ? algunas() : todas());
console.log(`\n${cuenta.passed} passed, ${cuenta.failed} failed`);
process.exitCode = cuenta.failed ? 1 : 0;

function todas() {
  return [
    enNavegador(),
    paso('types of tests and simulator', () => correr('tsc -p pruebas')),
    paso('rules', () => correr('eslint . --max-warnings=0')),
    paso('format', () => correr('prettier . --check --log-level=warn --cache')),
    unitarias(),
    delSimulador(['simulador/', 'herramientas/']),
  ];
}

function algunas() {
  const navegador = archivosDe('pruebas');
  const app = opciones.length ? [] : archivosDe('src');
  const simulador = opciones.length ? [] : ['simulador', 'herramientas'].flatMap(archivosDe);
  if (palabras.length && ![...navegador, ...app, ...simulador].length) {
    terminar(`No test file has ${palabras.join(' or ')} in its name.`);
  }
  return [
    (navegador.length || opciones.length) && enNavegador([...navegador, ...opciones]),
    app.length && unitarias(app.map((archivo) => `--include=${archivo}`)),
    simulador.length && delSimulador(simulador),
  ];
}

/** Finds the test files in a folder with one of the `palabras` in their name. */
function archivosDe(carpeta) {
  return readdirSync(carpeta, { recursive: true })
    .map((archivo) => `${carpeta}/${archivo.replaceAll('\\', '/')}`)
    .filter((archivo) => archivo.includes('.spec.'))
    .filter((archivo) => palabras.some((palabra) => basename(archivo).includes(palabra)));
}

async function enNavegador(cuales = []) {
  await prepararChromium();
  const pruebas = `playwright test -c pruebas --reporter=list ${cuales.map((uno) => JSON.stringify(uno)).join(' ')}`;
  return (
    (await paso('build', construirDemo)) &&
    paso('browser tests', () => correr(pruebas, contarAvance))
  );
}

/** Prints how many browser tests have run, from the output of Playwright's reporter `list`. */
function contarAvance(salida) {
  const texto = stripVTControlCharacters(salida);
  const total = /^Running (\d+)/m.exec(texto)?.[1];
  // Each retry adds a line, but must not count as another test.
  const hechas = texto.match(/^ +\S+ +\d+ pruebas.(?!.*\(retry #)/gm) ?? [];
  if (total) console.log(`  ${hechas.length} of ${total} browser tests have run`);
}

function unitarias(cuales = []) {
  return paso('unit tests', () => correr(`ng test ${cuales.join(' ')}`));
}

function delSimulador(cuales) {
  return paso('simulator and tool tests', () =>
    correr(`vitest run ${cuales.join(' ')} --testTimeout=30000`),
  );
}

/** Runs one check and prints its result. The output of the check is printed only if it fails. */
async function paso(nombre, hacer) {
  const { bien, salida } = await hacer();
  const pruebas = contar(salida);
  cuenta.passed += pruebas.passed || (bien ? 1 : 0);
  cuenta.failed += pruebas.failed || (bien ? 0 : 1);
  const segundos = ((Date.now() - inicio) / 1000).toFixed(0);
  const cuantas = pruebas.passed ? ` (${pruebas.passed})` : '';
  console.log(bien ? `✓ ${nombre}${cuantas}, ${segundos} s` : `\n✗ ${nombre}\n${salida}`);
  // A test that passed only at a retry may have found a real fault, so it is listed.
  if (bien && pruebas.flaky) console.log(`\n! not at the first try:${alSegundoIntento(salida)}\n`);
  return bien;
}

/** The browser tests that passed only at a retry, from the summary at the end of Playwright's output. */
function alSegundoIntento(salida) {
  return stripVTControlCharacters(salida).match(/^ +\d+ flaky((?:\n {4}.*)+)/m)?.[1] ?? '';
}

/** Reads the number of tests from the summaries of Vitest and Playwright. Other checks have no summary. */
function contar(salida) {
  const cierre = stripVTControlCharacters(salida)
    .split('\n')
    .filter((linea) => /^\s*(Tests\s+)?\d+ (passed|failed|flaky)/.test(linea));
  const suma = (como) =>
    [...cierre.join().matchAll(new RegExp(`(\\d+) ${como}`, 'g'))].reduce(
      (total, [, cuantas]) => total + Number(cuantas),
      0,
    );
  const flaky = suma('flaky');
  return { passed: suma('passed') + flaky, failed: suma('failed'), flaky };
}
