/** Serves the files of the built app, compressed and with the cache headers of a real web server. */
import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const TIPOS: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.webmanifest': 'application/manifest+json; charset=utf-8',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** These formats are already compressed, so compressing them again saves nothing. */
const COMPRIMIDOS = ['.jpg', '.pdf', '.png', '.webp', '.woff2'];

/**
 * The build adds a hash of the content to file names, as in "main-ebc320d1.js". A file with such a
 * name never changes, so browsers may keep it for a year.
 */
const CON_HUELLA = /-([A-Z0-9]{8}|[a-f0-9]{8})\.[a-z0-9]+$/;

const compresores = {
  br: (datos: Buffer) =>
    promisify(brotliCompress)(datos, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: promisify(gzip) as (datos: Buffer) => Promise<Buffer>,
};

/** The simulator looks for a file here first, and then in the build. So a new picture needs no build. */
const PUBLICOS = resolve('public');

interface Archivo {
  modificado: number;
  datos: Buffer;
  etiqueta: string;
  comprimido: Partial<Record<keyof typeof compresores, Promise<Buffer>>>;
}

export function servidorDeArchivos(
  carpeta: string,
  prepararPagina: (html: string) => string,
  cabecerasDePagina: Record<string, string>,
) {
  const construida = resolve(carpeta);
  const leidos = new Map<string, Archivo>();

  /** Returns nothing for a path outside the folder, such as "/../../etc/passwd". */
  async function leer(raiz: string, ruta: string): Promise<Archivo | undefined> {
    const completa = resolve(raiz, `.${ruta}`);
    if (!completa.startsWith(raiz + sep)) return undefined;
    const datosDisco = await stat(completa).catch(() => undefined);
    if (!datosDisco?.isFile()) return undefined;
    const leido = leidos.get(completa);
    if (leido?.modificado === datosDisco.mtimeMs) return leido;
    let datos = await readFile(completa);
    if (extname(completa) === '.html') datos = Buffer.from(prepararPagina(datos.toString()));
    const huella = createHash('sha1').update(datos).digest('base64url');
    const archivo = {
      modificado: datosDisco.mtimeMs,
      datos,
      etiqueta: `"${huella}"`,
      comprimido: {},
    };
    leidos.set(completa, archivo);
    return archivo;
  }

  /** Sends the file. Returns false, and sends nothing, when the file doesn't exist. */
  return async (ruta: string, req: IncomingMessage, res: ServerResponse): Promise<boolean> => {
    const pedida = ruta === '/' ? '/index.html' : ruta;
    const archivo = (await leer(PUBLICOS, pedida)) ?? (await leer(construida, pedida));
    if (!archivo) return false;

    const extension = extname(pedida).toLowerCase();
    res.setHeader('Content-Type', TIPOS[extension] ?? 'application/octet-stream');
    res.setHeader('X-Content-Type-Options', 'nosniff');
    if (extension === '.html') res.setHeaders(new Map(Object.entries(cabecerasDePagina)));
    res.setHeader('ETag', archivo.etiqueta);
    res.setHeader(
      'Cache-Control',
      CON_HUELLA.test(pedida) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    if (req.headers['if-none-match'] === archivo.etiqueta) {
      res.writeHead(304).end();
      return true;
    }

    let datos = archivo.datos;
    if (!COMPRIMIDOS.includes(extension)) {
      res.setHeader('Vary', 'Accept-Encoding');
      const aceptados = String(req.headers['accept-encoding'] ?? '');
      const forma = (['br', 'gzip'] as const).find((nombre) => aceptados.includes(nombre));
      if (forma) {
        res.setHeader('Content-Encoding', forma);
        datos = await (archivo.comprimido[forma] ??= compresores[forma](archivo.datos));
      }
    }
    res.setHeader('Content-Length', datos.length);
    res.writeHead(200).end(req.method === 'HEAD' ? undefined : datos);
    return true;
  };
}
