/**
 * The simulator serves the built app. It also replaces the back end and all other services that the app
 * uses. Everything has the same address. `mundo.ts` lists the customers, and `operaciones/index.ts`
 * explains how to add an operation.
 *
 * These requests control the simulator, by hand or in tests. Their bodies are plain JSON.
 * - GET  /_mundo/peticiones   the app's requests to the back end and the app-settings service, decrypted
 *                             and in order
 * - POST /_mundo/respuesta    sets the next answers of an operation: see `RespuestaForzada`
 * - POST /_mundo/reiniciar    resets all data
 * - GET  /_mundo/codigo       the last one-time code sent to the mobile number in ?numero=
 * - POST /_mundo/fotos        {fotos}: what the next photos of a face check show, see `rostro.ts`
 * - GET  /_mundo/telefono     the settings of the simulated phone; POST changes them
 */
import { createHash } from 'node:crypto';
import { watch } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as esperar } from 'node:timers/promises';
import ajustes from '../ajustes/demo.json' with { type: 'json' };
import { cabecerasDeLaPagina } from '../herramientas/cabeceras.mjs';
import { funDecryptMsj, funEncryptMsj } from '../src/plataforma/trama';
import { operacionesApp, SIN_FICHA } from './app-settings';
import { servidorDeArchivos } from './estaticos';
import { Mundo } from './mundo';
import { operaciones } from './operaciones';
import { ALMACEN, guardarArchivo } from './operaciones/pqrs';
import { comoRegistro, PeticionIlegible, Rechazo } from './peticion';
import { leerFotos, mirarRostro } from './rostro';
import { recurso } from './sitios';
import { ARRANQUE_TELEFONO, guionTelefono } from './telefono';

const REST = '/vx-rest/';
const APP_SETTINGS = '/qnm-app-settings-adapter/adapterApi/';
/** Every POST to the back end begins with the encrypted token record, which has this length. */
const LARGO_FICHA = 460;

export interface PeticionVista {
  ruta: string;
  cuerpo: unknown;
  /** HTTP status. Absent until the answer is sent, and 0 when the connection was cut. */
  estado?: number;
}

export interface RespuestaForzada {
  /** Path of an operation, of the back end or of the app-settings service. */
  ruta: string;
  /**
   * HTTP status. With 400 or more, the operation doesn't run. With 0 it runs, but the connection is cut
   * before the answer.
   */
  estado?: number;
  /** The answer before encryption. If given, the operation itself doesn't run. */
  cuerpo?: unknown;
  /** Replaces the encrypted answer, to try answers that the app can't read. */
  crudo?: string;
  /** Milliseconds to wait before the answer. */
  demora?: number;
  /** Number of requests that get this answer. 1 if absent. */
  veces?: number;
}

interface Respuesta {
  estado: number;
  valor: unknown;
}

/**
 * The back end and the app-settings service differ in how they decrypt a request (`abrir`), run it
 * and wrap the answer (`sobre`).
 */
interface Servicio {
  abrir(texto: string): unknown;
  ejecutar(ruta: string, peticion: unknown, req: IncomingMessage): Respuesta;
  sobre(ruta: string, respuesta: Respuesta): string;
}

export interface Simulador {
  puerto: number;
  mundo: Mundo;
  cerrar(): Promise<void>;
}

export async function iniciarServidor(opciones: {
  puerto: number;
  carpeta: string;
}): Promise<Simulador> {
  const mundo = new Mundo();
  const huella = createHash('sha256').update(ARRANQUE_TELEFONO).digest('base64');
  const servirArchivo = servidorDeArchivos(
    opciones.carpeta,
    (html) =>
      html.replace(/<head[^>]*>/i, (cabeza) => `${cabeza}<script>${ARRANQUE_TELEFONO}</script>`),
    cabecerasDeLaPagina(ajustes, `'sha256-${huella}'`),
  );
  let peticiones: PeticionVista[] = [];
  let forzadas: RespuestaForzada[] = [];
  /**
   * Body of the last request whose connection was cut. The browser repeats such a request by
   * itself, and the repeated one must fail too.
   */
  let cortada = '';
  /** Open pages that wait for new settings of the simulated phone. */
  const oyentes = new Set<ServerResponse>();

  const rest: Servicio = {
    abrir(texto) {
      const mensaje = leerMensaje(texto);
      const ficha = comoRegistro(funDecryptMsj(mensaje.slice(0, LARGO_FICHA)));
      if (!ficha['date'] || !ficha['token'])
        throw new PeticionIlegible('The token record is missing');
      return funDecryptMsj(mensaje.slice(LARGO_FICHA));
    },
    ejecutar(ruta, peticion, req) {
      const operacion = operaciones[ruta];
      if (!operacion) return noExiste(ruta);
      const jwt = String(req.headers.authorization).replace(/^Bearer /, '');
      const sesion = mundo.sesiones.get(jwt);
      const entra =
        operacion.acceso === 'libre' || (operacion.acceso === 'ficha' ? sesion : sesion?.cliente);
      if (!entra) return { estado: 401, valor: { mensaje: 'La sesión no es válida.' } };
      // The cast is safe: without a `cliente`, only operations that don't need it get this far.
      return { estado: 200, valor: operacion(peticion, mundo, sesion?.cliente as never, jwt) };
    },
    sobre: (_ruta, { valor }) => JSON.stringify({ message: funEncryptMsj(valor ?? {}) }),
  };

  const appSettings: Servicio = {
    abrir: (texto) => funDecryptMsj(leerMensaje(texto)),
    ejecutar(ruta, peticion, req) {
      const operacion = operacionesApp[ruta];
      if (!operacion) return noExiste(ruta);
      const entra = SIN_FICHA.includes(ruta) || mundo.fichasApp.has(`${req.headers.authorization}`);
      if (!entra) return { estado: 401, valor: { mensaje: 'La ficha no es válida.' } };
      return { estado: 200, valor: operacion(peticion, mundo) };
    },
    sobre(ruta, { estado, valor }) {
      if (estado >= 400) return JSON.stringify(valor);
      const message = funEncryptMsj(valor);
      return JSON.stringify(ruta === '/validarLogin' ? { entity: { message } } : { message });
    },
  };

  async function atenderServicio(
    servicio: Servicio,
    ruta: string,
    req: IncomingMessage,
    res: ServerResponse,
  ): Promise<void> {
    const texto = await leerCuerpo(req);
    if (texto && texto === cortada) {
      res.destroy();
      return;
    }
    const vista: PeticionVista = { ruta, cuerpo: undefined };
    peticiones.push(vista);
    const forzada = tomarForzada(ruta);
    let respuesta: Respuesta;
    try {
      if (!String(req.headers['version']).startsWith('VXCLIENT|')) {
        throw new PeticionIlegible('The Version header is missing');
      }
      if (req.method === 'POST') vista.cuerpo = servicio.abrir(texto);
      respuesta = forzar(forzada) ?? servicio.ejecutar(ruta, vista.cuerpo, req);
    } catch (fallo) {
      respuesta = comoRespuesta(ruta, fallo);
    }
    if (forzada?.demora) await esperar(forzada.demora);
    vista.estado = forzada?.estado ?? respuesta.estado;
    if (vista.estado === 0) {
      cortada = texto;
      res.destroy();
      return;
    }
    const sobre = servicio.sobre(ruta, {
      estado: vista.estado,
      valor: ponerSitio(respuesta.valor, req),
    });
    enviar(res, vista.estado, forzada?.crudo ?? sobre);
  }

  function tomarForzada(ruta: string): RespuestaForzada | undefined {
    const forzada = forzadas.find((una) => una.ruta === ruta);
    if (forzada) {
      forzada.veces = (forzada.veces ?? 1) - 1;
      if (forzada.veces <= 0) forzadas = forzadas.filter((una) => una !== forzada);
    }
    return forzada;
  }

  async function atenderMundo(
    url: URL,
    req: IncomingMessage,
    res: ServerResponse,
  ): Promise<boolean> {
    const datos =
      req.method === 'POST' ? comoRegistro(JSON.parse((await leerCuerpo(req)) || '{}')) : {};
    switch (`${req.method} ${url.pathname}`) {
      case 'GET /_mundo/peticiones':
        return enviar(res, 200, JSON.stringify(peticiones));
      case 'POST /_mundo/respuesta':
        if (typeof datos['ruta'] !== 'string') throw new PeticionIlegible('"ruta" is missing');
        forzadas.push({ ...datos, ruta: normalizar(datos['ruta']) });
        return enviar(res, 200, '{}');
      case 'POST /_mundo/reiniciar':
        mundo.reiniciar();
        peticiones = [];
        forzadas = [];
        avisarTelefono();
        return enviar(res, 200, '{}');
      case 'GET /_mundo/codigo': {
        const codigo = mundo.ultimoCodigo(url.searchParams.get('numero') ?? '');
        return enviar(
          res,
          codigo ? 200 : 404,
          JSON.stringify(codigo ?? { mensaje: 'Sin códigos' }),
        );
      }
      case 'POST /_mundo/fotos':
        mundo.fotos = leerFotos(datos);
        return enviar(res, 200, '{}');
      case 'POST /_mundo/telefono':
        mundo.cambiarTelefono(datos);
        avisarTelefono();
        return enviar(res, 200, JSON.stringify(mundo.telefono));
      case 'GET /_mundo/telefono':
        return enviar(res, 200, JSON.stringify(mundo.telefono));
      case 'GET /_mundo/telefono.js':
        return enviar(res, 200, guionTelefono(mundo.telefono), 'text/javascript; charset=utf-8');
      case 'GET /_mundo/telefono/ventana': {
        const [, pagina] = decodeURIComponent(url.search).split('base64,');
        // The sandbox gives the page another origin, so the app can't read it, just like a real
        // gateway's page.
        res.setHeader('Content-Security-Policy', 'sandbox allow-forms allow-scripts');
        return enviar(res, 200, Buffer.from(pagina, 'base64').toString(), 'text/html');
      }
      case 'GET /_mundo/telefono/cambios':
        oyentes.add(res);
        res.on('close', () => oyentes.delete(res));
        return enviarAvisos(res);
      case 'GET /_mundo/app/cambios': {
        const vigia = watch(opciones.carpeta, (_, archivo) => res.write(`data: ${archivo}\n\n`));
        res.on('close', () => vigia.close());
        return enviarAvisos(res);
      }
      default:
        return false;
    }
  }

  function avisarTelefono(): void {
    for (const oyente of oyentes) oyente.write(`data: ${JSON.stringify(mundo.telefono)}\n\n`);
  }

  async function atender(req: IncomingMessage, res: ServerResponse): Promise<void> {
    const url = new URL(`http://localhost${req.url}`);
    const ruta = decodeURIComponent(url.pathname);
    if (ruta.startsWith(REST)) {
      return atenderServicio(rest, normalizar(ruta.slice(REST.length)), req, res);
    }
    if (ruta.startsWith(APP_SETTINGS)) {
      return atenderServicio(appSettings, normalizar(ruta.slice(APP_SETTINGS.length)), req, res);
    }
    if (ruta.startsWith('/rostro/')) {
      const { estado, cuerpo } = mirarRostro(req, await leerCuerpo(req), mundo);
      enviar(res, estado, JSON.stringify(cuerpo));
      return;
    }
    if (ruta.startsWith('/_mundo/') && (await atenderMundo(url, req, res))) return;
    if (req.method === 'PUT' && ruta.startsWith(ALMACEN)) {
      await leerCuerpo(req);
      const bytes = Number(req.headers['content-length']);
      const llego = guardarArchivo(mundo, ruta.slice(ALMACEN.length), bytes);
      enviar(res, llego ? 200 : 403, '');
      return;
    }
    const propio = recurso(url, mundo, req.method === 'POST' ? await leerCuerpo(req) : '');
    if (propio) {
      enviar(res, 200, propio.texto, propio.tipo);
      return;
    }
    if (await servirArchivo(ruta, req, res)) return;
    enviar(res, 404, JSON.stringify(noExiste(ruta).valor));
  }

  const escuchar = (req: IncomingMessage, res: ServerResponse) => {
    atender(req, res).catch((fallo: unknown) => {
      const ilegible =
        fallo instanceof PeticionIlegible ||
        fallo instanceof SyntaxError ||
        fallo instanceof URIError;
      console.error(`[simulador] ${req.method} ${req.url}:`, ilegible ? fallo.message : fallo);
      if (res.headersSent) res.destroy();
      else enviar(res, ilegible ? 400 : 500, JSON.stringify({ mensaje: String(fallo) }));
    });
  };

  const servidores = await abrirPuerto(opciones.puerto, escuchar);
  const puerto = (servidores[0].address() as AddressInfo).port;
  return {
    puerto,
    mundo,
    async cerrar() {
      await Promise.all(
        servidores.map((servidor) => {
          const cerrado = new Promise((listo) => servidor.close(listo));
          servidor.closeAllConnections();
          return cerrado;
        }),
      );
    },
  };
}

function forzar(forzada: RespuestaForzada | undefined): Respuesta | undefined {
  if (!forzada) return undefined;
  const { estado = 200, cuerpo } = forzada;
  if (cuerpo !== undefined) return { estado, valor: cuerpo };
  if (estado < 400) return undefined;
  const mensaje = `Respuesta de prueba con estado ${estado}.`;
  return { estado, valor: { mensaje, message: mensaje } };
}

function comoRespuesta(ruta: string, fallo: unknown): Respuesta {
  if (fallo instanceof Rechazo) return { estado: 409, valor: { mensaje: fallo.message } };
  console.error(`[simulador] ${ruta}:`, fallo instanceof PeticionIlegible ? fallo.message : fallo);
  return { estado: 400, valor: { mensaje: String(fallo) } };
}

function noExiste(ruta: string): Respuesta {
  console.error(`[simulador] 404 ${ruta}`);
  return { estado: 404, valor: { mensaje: `No existe ${ruta}` } };
}

/** The app writes some paths with a leading "/" and some without. */
function normalizar(ruta: string): string {
  return `/${ruta.replace(/^\/+/, '')}`;
}

function ponerSitio(valor: unknown, req: IncomingMessage): unknown {
  const texto = JSON.stringify(valor ?? {});
  return JSON.parse(texto.replaceAll('{sitio}', `http://${req.headers.host}`));
}

function leerMensaje(texto: string): string {
  const { message } = comoRegistro(JSON.parse(texto));
  if (typeof message !== 'string') throw new PeticionIlegible('"message" is missing');
  return message;
}

async function leerCuerpo(req: IncomingMessage): Promise<string> {
  const partes: Buffer[] = [];
  for await (const parte of req) partes.push(parte as Buffer);
  return Buffer.concat(partes).toString();
}

function enviar(res: ServerResponse, estado: number, texto: string, tipo?: string): true {
  res.writeHead(estado, {
    'Content-Type': tipo ?? 'application/json; charset=utf-8',
    'Cache-Control': 'no-store',
  });
  res.end(texto);
  return true;
}

/** Starts a stream of events. The connection stays open, so that later events can follow. */
function enviarAvisos(res: ServerResponse): true {
  res.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  res.write('\n');
  return true;
}

/** Listens on IPv4 and IPv6, because "localhost" can mean either of them. */
async function abrirPuerto(
  puerto: number,
  atender: (req: IncomingMessage, res: ServerResponse) => void,
): Promise<Server[]> {
  const escuchar = (donde: string, cual: number) =>
    new Promise<Server>((listo, falla) => {
      const servidor = createServer(atender);
      servidor.once('error', falla);
      servidor.listen(cual, donde, () => listo(servidor));
    });
  const ipv4 = await escuchar('127.0.0.1', puerto);
  try {
    return [ipv4, await escuchar('::1', (ipv4.address() as AddressInfo).port)];
  } catch (fallo) {
    if ((fallo as NodeJS.ErrnoException).code !== 'EADDRINUSE') return [ipv4];
    ipv4.close();
    if (puerto === 0) return abrirPuerto(0, atender);
    throw fallo;
  }
}
