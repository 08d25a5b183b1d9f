// Draws the pictures in public/assets.
//
//   node dibujos/dibujar.mjs          all of them
//   node dibujos/dibujar.mjs giros    the pictures whose path contains "giros"
//
// To add a picture, add its path to lista.mjs, with a drawing from figuras.mjs or with a text. Then run this
// program. A new drawing is one line in figuras.mjs.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { crc32, deflateSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { buscarChromium } from '../herramientas/comun.mjs';
import { lista } from './lista.mjs';

const raiz = join(import.meta.dirname, '..');
const letra = join(
  raiz,
  'node_modules/@fontsource-variable/figtree/files/figtree-latin-wght-normal.woff2',
);

/**
 * The page and the SVG files both get these rules. A drawing names only roles such as `.s` or
 * `.m`, and the class on its `svg` tag sets the variables behind them. `.losa` must follow the
 * rule it shares with `.azul`, because it overrides two of its values.
 */
const pluma = `
  svg { display: block; fill: none; stroke-linecap: round; stroke-linejoin: round; font-family: Figtree; }
  .azul, .losa { stroke: #002a87; stroke-width: 3; --s: #d6e5fa; --m: #2be0c0; --b: #fff; --p: #002a87; --h: #fff; --x: #10b89b; }
  .losa { --s: #fff; --h: #e6eefa; }
  .blanco { stroke: #fff; stroke-width: 3.4; --s: #ffffff40; --m: #2be0c0; --b: none; --p: #fff; --h: #002a87; --x: #2be0c0; }
  .s { fill: var(--s); } .m { fill: var(--m); } .b { fill: var(--b); } .p { fill: var(--p); }
  .h { fill: var(--h); stroke: none; } .x { stroke: var(--x); } .fondo { fill: #e6eefa; stroke: none; }
  .dm, .cm { fill: #2be0c0; stroke: none; } .dr { fill: #d7283f; stroke: none; }
  .ds { fill: #ffc24b; stroke: none; } .dv { fill: #2f6fe0; stroke: none; }
  .dc { fill: #9ec2e4; stroke: none; } .ca { fill: #002a87; stroke: none; }
  .g { stroke: #00205f; stroke-width: 5.5; } .w { stroke: #fff; stroke-width: 5.5; }
  .letras text { font-weight: 800; text-anchor: middle; letter-spacing: -0.01em; }
  .marca text { font-size: 27px; font-weight: 800; letter-spacing: -0.02em; }
  .u { stroke-width: 9; } .v { stroke-width: 8; } .cielo { fill: #002a87; }
  .oscura { fill: #002a87; } .oscura .u { stroke: #002a87; } .oscura .v { stroke: #10b89b; }
  .clara { fill: #fff; } .clara .u { stroke: #fff; } .clara .v { stroke: #2be0c0; }
  .u, .v { fill: none; } .halo { fill: none; stroke: #fff; stroke-width: 46; opacity: .05; }
`;

/**
 * Builds a PNG chunk: length, type, data, checksum. The length counts only the data, but the
 * checksum covers the type too. `marco` holds both numbers and is cut in two around the body.
 */
function trozo(tipo, datos) {
  const cuerpo = Buffer.concat([Buffer.from(tipo, 'latin1'), datos]);
  const marco = Buffer.alloc(8);
  marco.writeUInt32BE(datos.length);
  marco.writeUInt32BE(crc32(cuerpo), 4);
  return Buffer.concat([marco.subarray(0, 4), cuerpo, marco.subarray(4)]);
}

// The pictures have few colours, so a palette of 256 is enough and makes the files three times smaller.
function png(puntos, ancho, alto) {
  const cuenta = new Map();
  const colores = new Uint32Array(ancho * alto);
  for (let i = 0; i < colores.length; i++) {
    const [r, g, b, a] = puntos.subarray(i * 4, i * 4 + 4);
    // Steps of 5 merge nearly equal shades, which leaves fewer colours to fit into the palette: 0,
    // 42, 135 becomes 0, 40, 135.
    const suave = (c) => Math.min(255, Math.round(c / 5) * 5);
    // Nearly transparent pixels become 0 and so share one entry. The others are packed with red in
    // the top byte, the order that `partes` expects.
    colores[i] =
      a < 6 ? 0 : ((suave(r) << 24) | (suave(g) << 16) | (suave(b) << 8) | suave(a)) >>> 0;
    cuenta.set(colores[i], (cuenta.get(colores[i]) ?? 0) + 1);
  }
  // The most frequent colours get the places. With 256 or fewer, none is left over and the loop
  // below changes nothing.
  const paleta = [...cuenta]
    .sort((x, y) => y[1] - x[1])
    .slice(0, 256)
    .map(([color]) => color);
  const partes = (c) => [c >>> 24, (c >>> 16) & 255, (c >>> 8) & 255, c & 255];
  const distancia = (x, y) => partes(x).reduce((d, parte, i) => d + (parte - partes(y)[i]) ** 2, 0);
  const lugar = new Map(paleta.map((color, i) => [color, i]));
  for (const color of cuenta.keys()) {
    if (lugar.has(color)) continue;
    let cerca = 0;
    paleta.forEach((otro, i) => {
      if (distancia(color, otro) < distancia(color, paleta[cerca])) cerca = i;
    });
    lugar.set(color, cerca);
  }
  const filas = Buffer.alloc((ancho + 1) * alto);
  colores.forEach((color, i) => {
    // Each row starts with a filter byte, left at 0 for no filter. With a width of 4, pixel 5 is
    // the second of row 1 and goes to byte 1 * 5 + 1 + 1 = 7.
    filas[Math.floor(i / ancho) * (ancho + 1) + 1 + (i % ancho)] = lugar.get(color);
  });
  // Depth 8 and colour type 3 make each pixel one byte, an index into the palette.
  const cabeza = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0]);
  cabeza.writeUInt32BE(ancho);
  cabeza.writeUInt32BE(alto, 4);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    trozo('IHDR', cabeza),
    trozo('PLTE', Buffer.from(paleta.flatMap((color) => partes(color).slice(0, 3)))),
    trozo('tRNS', Buffer.from(paleta.map((color) => color & 255))),
    trozo('IDAT', deflateSync(filas, { level: 9 })),
    trozo('IEND', Buffer.alloc(0)),
  ]);
}

/**
 * Puts one PNG into an icon file: 6 bytes of header, 16 for its entry, then the image at offset
 * 22. The side is stored in one byte, so it must be below 256.
 */
function ico(imagen, lado) {
  const cabeza = Buffer.alloc(22);
  cabeza.writeUInt16LE(1, 2);
  cabeza.writeUInt16LE(1, 4);
  cabeza[6] = cabeza[7] = lado;
  cabeza.writeUInt16LE(1, 10);
  cabeza.writeUInt16LE(32, 12);
  cabeza.writeUInt32LE(imagen.length, 14);
  cabeza.writeUInt32LE(22, 18);
  return Buffer.concat([cabeza, imagen]);
}

const navegador = await chromium.launch({
  executablePath: buscarChromium(),
});
try {
  // Must hold the widest picture, 960, and the highest, 1280, since the screenshots are cut from
  // it.
  const pagina = await navegador.newPage({ viewport: { width: 1000, height: 1300 } });
  const fuente = (await readFile(letra)).toString('base64');
  await pagina.setContent(
    `<style>@font-face { font-family: Figtree; font-weight: 300 900; src: url(data:font/woff2;base64,${fuente}); }
      body { margin: 0; } ${pluma}</style><div></div>`,
  );
  // A web font loads only when something asks for it, so this waits for it before the first
  // picture is drawn.
  await pagina.evaluate(() => document.fonts.load('800 20px Figtree'));

  const pedidas = Object.entries(lista).filter(([ruta]) => ruta.includes(process.argv[2] ?? ''));
  let total = 0;
  for (const [ruta, { ancho, alto, svg }] of pedidas) {
    const destino = join(raiz, 'public/assets', ruta);
    let archivo;
    if (ruta.endsWith('.svg')) {
      // Only the first `>` is replaced, the end of the opening `svg` tag. The rules must be inside
      // the file, which has no page to take them from.
      archivo = Buffer.from(svg.replace('>', `><style>${pluma}</style>`));
    } else {
      await pagina.evaluate((dibujo) => (document.querySelector('div').innerHTML = dibujo), svg);
      const foto = await pagina.screenshot({
        clip: { x: 0, y: 0, width: ancho, height: alto },
        omitBackground: true,
      });
      // The browser decodes its own screenshot into the plain RGBA bytes that `png` needs. They
      // come back as base64 text, which passes easily from the page to this program.
      const puntos = await pagina.evaluate(async (texto) => {
        const imagen = new Image();
        imagen.src = `data:image/png;base64,${texto}`;
        await imagen.decode();
        const lienzo = new OffscreenCanvas(imagen.width, imagen.height).getContext('2d');
        lienzo.drawImage(imagen, 0, 0);
        const { data } = lienzo.getImageData(0, 0, imagen.width, imagen.height);
        let salida = '';
        // Spreading all bytes into one call could exceed the limit on arguments, so they go in
        // groups of 8192.
        for (let i = 0; i < data.length; i += 8192)
          salida += String.fromCharCode(...data.subarray(i, i + 8192));
        return btoa(salida);
      }, foto.toString('base64'));
      archivo = png(Buffer.from(puntos, 'base64'), ancho, alto);
      if (ruta.endsWith('.ico')) archivo = ico(archivo, ancho);
    }
    await mkdir(dirname(destino), { recursive: true });
    await writeFile(destino, archivo);
    total += archivo.length;
  }
  console.log(`${pedidas.length} pictures, ${Math.round(total / 1024)} KB`);
} finally {
  // Also runs after a failure, so that no browser stays open. Pictures written before the failure
  // remain.
  await navegador.close();
}
