import { inject, Injectable } from '@angular/core';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { conexiones } from 'src/nucleo/conexiones';
import { Cargando, Indicador, PETICION_EN_CURSO } from 'src/plataforma/cargando';
import { aleatorioBase36, funDecryptMsj, funEncryptMsj } from 'src/plataforma/trama';
import { Presencia } from './presencia';
import { clasificarFallo, FalloHttp, RespuestaError } from './respuesta-error';

interface Sobre {
  message?: string;
  entity?: { message?: string };
}

export interface OpcionesPeticion {
  /** The request runs in the background, without the loading layer. */
  alFondo?: boolean;
  /** The answer doesn't belong to a page, so it arrives on any page. */
  aTodos?: boolean;
  /** The request starts a payment at a gateway. The page then hides the errors of its older requests. */
  iniciaPago?: boolean;
}

/** The names of all fields in a record, in its lists and in the records inside it. */
type NombresDe<R> = R extends readonly (infer U)[]
  ? NombresDe<U>
  : R extends object
    ? { [C in keyof R]-?: (C & string) | NombresDe<R[C]> }[keyof R]
    : never;

/** The options of a request whose answer has the type `R`. */
interface OpcionesDe<R> extends OpcionesPeticion {
  /**
   * The names of the records that keep their `null` values, because the app sends them back unchanged or
   * because `null` has a meaning there. `true` means all records. In other records, a field with `null` is
   * removed, so that default values apply. Lists never contain `null`.
   */
  conNulos?: true | readonly NombresDe<R>[];
}

/** Sends all requests to the back end. A page only gets its answer while it is visible. */
@Injectable({ providedIn: 'root' })
export class HttpServiceProvider {
  private readonly cargando = inject(Cargando);
  private readonly presencia = inject(Presencia);
  private indicador?: Indicador;

  /**
   * Sends a request and returns the decoded answer. Rejects with a `RespuestaError`. The path is sent exactly
   * as written, with or without "/" at the start.
   */
  post<R = unknown>(ruta: string, cuerpo?: unknown, opciones?: OpcionesDe<R>): Promise<R> {
    const message = funEncryptMsj(this.funGenerateTokenRequest()) + funEncryptMsj(cuerpo);
    return this.rest<R>(ruta, { method: 'POST', body: JSON.stringify({ message }) }, opciones);
  }

  get<R = unknown>(ruta: string, opciones?: OpcionesDe<R>): Promise<R> {
    return this.rest<R>(ruta, { method: 'GET' }, opciones);
  }

  /** Uploads a file to a server outside the back end. The request contains no data of the session. */
  subir(url: string, archivo: File): Promise<void> {
    return this.presencia.entregar(this.enviarArchivo(url, archivo));
  }

  private async enviarArchivo(url: string, archivo: File): Promise<void> {
    const peticion = { method: 'PUT', body: archivo };
    const headers = { 'Content-Type': archivo.type };
    try {
      await this.enviar(url, peticion, headers, conexiones.REST.TIME_OUT, { alFondo: true });
    } catch (fallo) {
      // This server sends no texts for customers. A failed upload can be repeated without risk, so a 500
      // counts as a rejection, like a 409.
      const { status } = fallo as FalloHttp;
      throw clasificarFallo({ status: status === 500 ? 409 : status }, () => undefined);
    }
  }

  /** Calls the app-settings service. Rejects with the HTTP error, because the callers check its `status`. */
  postMSC_APP_SETTINGS<R = unknown>(
    ruta: string,
    cuerpo?: unknown,
    login = false,
    post = false,
  ): Promise<R> {
    const respuesta = this.pedirAjustes<R>(ruta, cuerpo, login, post);
    // With `login`, the answer is a token for the whole app, so it must arrive on any page.
    return login ? respuesta : this.presencia.entregar(respuesta);
  }

  private async pedirAjustes<R>(
    ruta: string,
    cuerpo: unknown,
    login: boolean,
    post: boolean,
  ): Promise<R> {
    const { URL, TIME_OUT } = conexiones.MICROSERVICIO_APP_SETTINGS;
    const conCuerpo = post || login;
    const peticion: RequestInit = conCuerpo
      ? { method: 'POST', body: JSON.stringify({ message: funEncryptMsj(cuerpo) }) }
      : { method: 'GET' };
    const sobre = await this.enviar(
      URL + ruta,
      peticion,
      this.funHeadersMSC_APP_SETTINGS(login),
      TIME_OUT,
    );
    try {
      const trama = login && !post ? sobre.entity?.message : sobre.message;
      return sinNulos(funDecryptMsj(trama ?? '')) as R;
    } catch {
      throw { status: 200, error: sobre } satisfies FalloHttp;
    }
  }

  funValidacionStatus(fallo: FalloHttp): RespuestaError {
    return clasificarFallo(fallo, (cuerpo) => funDecryptMsj((cuerpo as Sobre).message ?? ''));
  }

  private rest<R>(ruta: string, peticion: RequestInit, opciones?: OpcionesDe<R>): Promise<R> {
    if (opciones?.iniciaPago) this.presencia.empezarCobro();
    return this.presencia.entregar(this.pedir(ruta, peticion, opciones), opciones?.aTodos);
  }

  private async pedir<R>(
    ruta: string,
    peticion: RequestInit,
    opciones?: OpcionesDe<R>,
  ): Promise<R> {
    const { URL, TIME_OUT } = conexiones.REST;
    try {
      const sobre = await this.enviar(URL + ruta, peticion, this.funHeaders(), TIME_OUT, opciones);
      return sinNulos(funDecryptMsj(sobre.message ?? ''), opciones?.conNulos) as R;
    } catch (fallo) {
      throw this.funValidacionStatus(fallo as FalloHttp);
    }
  }

  private async enviar(
    url: string,
    peticion: RequestInit,
    headers: Record<string, string>,
    espera: number,
    { alFondo = false }: OpcionesPeticion = {},
  ): Promise<Sobre> {
    if (!alFondo) this.funIniciarCarga();
    const corte = new AbortController();
    const reloj = setTimeout(() => corte.abort(), espera);
    try {
      const respuesta = await fetch(url, { ...peticion, headers, signal: corte.signal });
      const cuerpo: unknown = await respuesta.json().catch(() => undefined);
      if (!respuesta.ok) throw { status: respuesta.status, error: cuerpo } satisfies FalloHttp;
      return (cuerpo ?? {}) as Sobre;
    } catch (fallo) {
      if (corte.signal.aborted) throw {} satisfies FalloHttp;
      if (fallo instanceof Error) throw { status: 0 } satisfies FalloHttp;
      throw fallo;
    } finally {
      clearTimeout(reloj);
      if (!alFondo) this.funFinalizaCarga();
    }
  }

  private funHeaders(): Record<string, string> {
    return this.headers(`Bearer ${sessionStorage.getItem('JWT')}`);
  }

  private funHeadersMSC_APP_SETTINGS(login: boolean): Record<string, string> {
    return this.headers(login ? undefined : String(sessionStorage.getItem('JWTMSC_APP_SETTINGS')));
  }

  private headers(autorizacion?: string): Record<string, string> {
    return {
      ...(autorizacion === undefined ? {} : { Authorization: autorizacion }),
      'Content-Type': 'application/json',
      Version: `VXCLIENT|${conexiones.APP.VERSION}`,
    };
  }

  private funGenerateTokenRequest(): { date: string; token: string } {
    const hoy = new Date();
    const base = aleatorioBase36();
    const elegidos = crypto.getRandomValues(new Uint32Array(50));
    const texto = Array.from(elegidos, (n) => base[n % base.length]).join('');
    return {
      date: `${hoy.getDate()}/${hoy.getMonth() + 1}/${hoy.getFullYear()}`,
      token: bytesToHex(utf8ToBytes(texto)).toUpperCase(),
    };
  }

  /** Requests that run at the same time share one loading layer. The first answer hides it. */
  private funIniciarCarga(): void {
    // The current loading layer may belong to a page that isn't visible now. The new request needs its own.
    if (this.indicador && !this.cargando.cubre(this.indicador)) this.funFinalizaCarga();
    this.indicador ??= this.cargando.mostrar(PETICION_EN_CURSO);
  }

  private funFinalizaCarga(): void {
    if (!this.indicador) return;
    this.cargando.ocultar(this.indicador);
    this.indicador = undefined;
  }
}

/**
 * The records of these lists are identified by their position, so a `null` becomes an empty record. If it were
 * removed, the next texts would move to the wrong place, and a price could lack one of its parts.
 */
const POR_LUGAR = /mensaje|concepto|detalleTransaccion/i;

function sinNulos(valor: unknown, salvo: true | readonly string[] = [], nombre = ''): unknown {
  if (Array.isArray(valor)) {
    const lista = POR_LUGAR.test(nombre)
      ? valor.map((uno) => uno ?? {})
      : valor.filter((uno) => uno !== null);
    return lista.map((uno) => sinNulos(uno, salvo));
  }
  if (typeof valor !== 'object' || valor === null) return valor;
  const campos = Object.entries(valor).filter(([, uno]) => salvo === true || uno !== null);
  return Object.fromEntries(
    campos.map(([campo, uno]) => [
      campo,
      sinNulos(uno, salvo === true || salvo.includes(campo) || salvo, campo),
    ]),
  );
}
