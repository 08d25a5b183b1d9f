/**
 * Joins the JavaScript files of a build. The compiler writes a file for each page and for each shared part,
 * and on a phone's network so many requests take longer than the data itself. Afterwards there is one file
 * for the start of the app, one for the pages in `siguientes.ts`, one for each folder of pages, and one for
 * the code that several folders share.
 */
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { rolldown } from 'rolldown';

const [, , carpeta] = process.argv;
const informe = join(carpeta, 'stats.json');
const { outputs: trozos } = JSON.parse(readFileSync(informe, 'utf8'));
const [principal, siguientes] = ['src/main.ts', 'src/pages/siguientes.ts'].map((fuente) =>
  Object.keys(trozos).find((trozo) => trozos[trozo].entryPoint === fuente),
);
const delArranque = conLoQueImporta(principal);
const deLasSiguientes = conLoQueImporta(siguientes);
/** For each file of the build, the folders whose pages use it. */
const usuarios = new Map();
for (const [trozo, { entryPoint }] of Object.entries(trozos)) {
  if (!entryPoint?.startsWith('src/pages/')) continue;
  for (const usado of conLoQueImporta(trozo)) {
    const carpetas = usuarios.get(usado) ?? new Set();
    usuarios.set(usado, carpetas.add(basename(dirname(dirname(entryPoint)))));
  }
}

const paquete = await rolldown({
  input: join(carpeta, principal),
  preserveEntrySignatures: 'allow-extension',
});
const { output } = await paquete.generate({
  entryFileNames: 'main-[hash].js',
  chunkFileNames: '[name]-[hash].js',
  hashCharacters: 'hex',
  minify: { compress: false },
  codeSplitting: {
    groups: [{ name: (ruta) => archivoDe(basename(ruta)) }],
    includeDependenciesRecursively: false,
  },
});
for (const viejo of await paquete.watchFiles) rmSync(viejo);
await paquete.close();
for (const { fileName, code } of output) writeFileSync(join(carpeta, fileName), code);

// All other files import this small one, so the page loads it early.
const base = output.find(({ name }) => name === 'rolldown-runtime');
const pagina = join(carpeta, 'index.html');
const construida = readFileSync(pagina, 'utf8');
// The compiler loads the style sheet through an inline script, which the Content Security Policy blocks. An
// ordinary link takes its place.
const [diferida, hoja] = /(<link rel="stylesheet"[^>]*) media="print".*?<\/noscript>/.exec(
  construida,
);
const html = construida
  .replace(diferida, '')
  .replace('<script', `${hoja}>$&`)
  .replace(/<link rel="modulepreload"[^>]*>/g, '')
  .replace('</head>', `<link rel="modulepreload" href="${base.fileName}"></head>`)
  .replace(principal, output[0].fileName);
writeFileSync(pagina, html);
rmSync(informe);

function archivoDe(trozo) {
  if (delArranque.has(trozo) || !usuarios.has(trozo)) return null;
  if (deLasSiguientes.has(trozo)) return 'siguientes';
  const [carpeta, otra] = usuarios.get(trozo);
  return otra ? 'comun' : carpeta;
}

function conLoQueImporta(trozo) {
  const todos = new Set([trozo]);
  for (const uno of todos) {
    for (const { path, kind } of trozos[uno].imports) {
      if (kind === 'import-statement' && trozos[path]) todos.add(path);
    }
  }
  return todos;
}
