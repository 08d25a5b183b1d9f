/**
 * `npm test`: every check there is, side by side. With words, as in `npm test -- login`, only the tests
 * whose file has one of them in its name. Options are the browser tests', and run these alone:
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
    paso('types of tests and stand-in', () => correr('tsc -p pruebas')),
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

/** The test files of a folder that the words mean. */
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

/** Prints how many browser tests have run, as Playwright's `list` reporter tells. */
function contarAvance(salida) {
  const texto = stripVTControlCharacters(salida);
  const total = /^Running (\d+)/m.exec(texto)?.[1];
  // Each retry has a line of its own.
  const hechas = texto.match(/^ +\S+ +\d+ pruebas.(?!.*\(retry #)/gm) ?? [];
  if (total) console.log(`  ${hechas.length} of ${total} browser tests have run`);
}

function unitarias(cuales = []) {
  return paso('unit tests', () => correr(`ng test ${cuales.join(' ')}`));
}

function delSimulador(cuales) {
  return paso('stand-in and tool tests', () =>
    correr(`vitest run ${cuales.join(' ')} --testTimeout=30000`),
  );
}

/** Runs one check and tells how it went; what it printed matters only when it failed. */
async function paso(nombre, hacer) {
  const { bien, salida } = await hacer();
  const pruebas = contar(salida);
  cuenta.passed += pruebas.passed || (bien ? 1 : 0);
  cuenta.failed += pruebas.failed || (bien ? 0 : 1);
  const segundos = ((Date.now() - inicio) / 1000).toFixed(0);
  const cuantas = pruebas.passed ? ` (${pruebas.passed})` : '';
  console.log(bien ? `✓ ${nombre}${cuantas}, ${segundos} s` : `\n✗ ${nombre}\n${salida}`);
  // What passes only now and then hides a fault until somebody knows better.
  if (bien && pruebas.flaky) console.log(`\n! not at the first try:${alSegundoIntento(salida)}\n`);
  return bien;
}

/** The browser tests that failed before they passed, as their runner lists them at its end. */
function alSegundoIntento(salida) {
  return stripVTControlCharacters(salida).match(/^ +\d+ flaky((?:\n {4}.*)+)/m)?.[1] ?? '';
}

/** Adds up the closing lines of the test runners; other checks have none. */
function contar(salida) {
  const cierre = stripVTControlCharacters(salida)
    .split('\n')
    .filter((linea) => /^\s*(Tests\s+)?\d+ (passed|failed|flaky)/.test(linea));
  const suma = (como) =>
    [...cierre.join().matchAll(new RegExp(`(\\d+) ${como}`, 'g'))].reduce(
      (total, [, cuantas]) => total + Number(cuantas),
      0,
    );
  return { passed: suma('passed'), failed: suma('failed'), flaky: suma('flaky') };
}
