import { constantesProviders as C } from 'src/nucleo/constantes';

/** What every failed back-end call rejects with. */
export interface RespuestaError {
  retorno: number;
  tituloAlerta: string;
  error: { mensaje: string };
}

/** What the app itself has against a step: a text for the customer and nothing else. */
export interface FalloPropio {
  mensaje: string;
}

/** A failure as the HTTP client reports it; a time-out has no status. */
export interface FalloHttp {
  status?: number;
  /** The answer body as parsed, still framed. */
  error?: unknown;
}

export const PROBLEMAS_DE_CONEXION = 'Problemas de conexión';

const SALIDA = ' Por ahora serás enviado a nuestra página principal.';
const INTENTE = `Se ha presentado una situación inesperada. Por favor intente nuevamente.${SALIDA}`;
const INTENTA = INTENTE.replace('intente', 'intenta');

/** The statuses whose body carries the server's text, and what each means for the app. */
const CON_TEXTO_DEL_SERVIDOR: Record<number, number> = {
  409: C.RETORNO_OK,
  500: C.RETORNO_OK,
  423: C.RETORNO_MULT_SESIONES_ABIERTAS,
  505: C.RETORNO_SESION_DESACTUALIZADA,
};

export function faltoLaRed(fallo: unknown): boolean {
  return (fallo as Partial<RespuestaError> | undefined)?.tituloAlerta === PROBLEMAS_DE_CONEXION;
}

/** Neither a yes nor a clear no: the back end may have done what it was asked for. */
export function quedoSinRespuesta(fallo: unknown): boolean {
  return !(fallo as Partial<RespuestaError> | undefined)?.retorno;
}

/** What a breakdown tells whoever stays where he is. */
export function sinSalida(mensaje: string): string {
  return mensaje.replace(SALIDA, '');
}

/** What was asked for sends nobody home: its breakdown is told like a refusal. */
export function sinConsecuencias(fallo: RespuestaError): RespuestaError {
  if (fallo.retorno !== C.RETORNO_ERROR || faltoLaRed(fallo)) return fallo;
  return { ...fallo, retorno: C.RETORNO_OK, error: { mensaje: sinSalida(fallo.error.mensaje) } };
}

export function clasificarFallo(
  fallo: FalloHttp,
  leer: (cuerpo: unknown) => unknown,
): RespuestaError {
  const { status } = fallo;
  if (status === 0) {
    return respuesta(
      C.RETORNO_ERROR,
      'No se pudo establecer comunicación con el servidor remoto',
      PROBLEMAS_DE_CONEXION,
    );
  }
  if (status === 401) {
    return respuesta(
      C.RETORNO_SESION,
      'Su sesión ha caducado. Por ahora serás enviado a nuestra página de inicio.',
    );
  }
  if (status === 503) return respuesta(C.RETORNO_ERROR, INTENTA);

  const retorno = status === undefined ? undefined : CON_TEXTO_DEL_SERVIDOR[status];
  if (retorno === undefined) return respuesta(C.RETORNO_ERROR, INTENTE);

  const mensaje = textoDelServidor(fallo.error, leer);
  // Whoever refuses needs no words. Without them a 500 can't be told from a breakdown.
  if (mensaje || (mensaje === '' && status === 409)) return respuesta(retorno, mensaje);
  return respuesta(retorno === C.RETORNO_OK ? C.RETORNO_ERROR : retorno, INTENTE);
}

/** Nothing where the body is none of the server's, such as a proxy's page. */
function textoDelServidor(cuerpo: unknown, leer: (cuerpo: unknown) => unknown): string | undefined {
  try {
    const { mensaje } = (leer(cuerpo) ?? {}) as { mensaje?: unknown };
    return typeof mensaje === 'string' ? mensaje : '';
  } catch {
    return undefined;
  }
}

function respuesta(
  retorno: number,
  mensaje: string,
  tituloAlerta = 'Error inesperado',
): RespuestaError {
  return { retorno, tituloAlerta, error: { mensaje } };
}
