/**
 * Joins the files of a build, which are as many as there are pages and pieces that some of them
 * share: on a phone's network a request costs more than what it brings. What starts the app is one
 * file, what follows it another, and so are the pages of each folder, and all that folders share.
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
/** For each piece, the folders whose pages use it. */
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

// Every other file begins by asking for this tiny one.
const base = output.find(({ name }) => name === 'rolldown-runtime');
const pagina = join(carpeta, 'index.html');
const construida = readFileSync(pagina, 'utf8');
// The build leaves the styles of the later pictures to an inline script, which a strict server forbids.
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
