/**
 * `npm test`: every check there is, side by side. With an argument, as in
 * `npm test -- login`, only the browser tests of the files with that name.
 */
import { stripVTControlCharacters } from 'node:util';
import { construirDemo, correr, preparar, prepararChromium } from './comun.mjs';

const inicio = Date.now();
const cuenta = { passed: 0, failed: 0 };

await preparar();
await prepararChromium();

const solo = process.argv.slice(2).join(' ');
const enNavegador = async () =>
  (await paso('build', construirDemo)) &&
  paso('browser tests', () => correr(`playwright test -c pruebas ${solo}`));

await Promise.all(
  solo
    ? [enNavegador()]
    : [
        enNavegador(),
        paso('types of tests and stand-in', () => correr('tsc -p pruebas')),
        paso('rules', () => correr('eslint . --max-warnings=0')),
        paso('format', () => correr('prettier . --check --log-level=warn --cache')),
        paso('unit tests', () => correr('ng test')),
        paso('stand-in and tool tests', () =>
          correr('vitest run simulador/ herramientas/ --testTimeout=30000'),
        ),
      ],
);
console.log(`\n${cuenta.passed} passed, ${cuenta.failed} failed`);
process.exitCode = cuenta.failed ? 1 : 0;

/** Runs one check and tells how it went; what it printed matters only when it failed. */
async function paso(nombre, hacer) {
  const { bien, salida } = await hacer();
  const pruebas = contar(salida);
  cuenta.passed += pruebas.passed || (bien ? 1 : 0);
  cuenta.failed += pruebas.failed || (bien ? 0 : 1);
  const segundos = ((Date.now() - inicio) / 1000).toFixed(0);
  const otraVez = pruebas.flaky ? `, ${pruebas.flaky} more at another try` : '';
  const cuantas = pruebas.passed ? ` (${pruebas.passed}${otraVez})` : '';
  console.log(bien ? `✓ ${nombre}${cuantas}, ${segundos} s` : `\n✗ ${nombre}\n${salida}`);
  return bien;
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
