import { constantesProviders as C } from 'src/nucleo/constantes';

/** The error of every failed request to the back end. */
export interface RespuestaError {
  retorno: number;
  tituloAlerta: string;
  error: { mensaje: string };
  /** The customer has started a charge since the page sent the request. The page doesn't show this error. */
  anterior?: boolean;
}

/** An error of the app itself, with a message for the customer. */
export interface FalloPropio {
  mensaje: string;
}

/** An HTTP error. A timeout has no status. */
export interface FalloHttp {
  status?: number;
  /** The body of the answer, still encrypted. */
  error?: unknown;
}

export const PROBLEMAS_DE_CONEXION = 'Problemas de conexión';

const SALIDA = ' Por ahora serás enviado a nuestra página principal.';
/** The text for a failed request if the back end hasn't sent a readable one. */
export const INTENTE = `Se ha presentado una situación inesperada. Por favor intente nuevamente.${SALIDA}`;
const INTENTA = INTENTE.replace('intente', 'intenta');

/**
 * The answers with these statuses may contain a message for the customer. The values tell how the app reacts.
 */
const CON_TEXTO_DEL_SERVIDOR: Record<number, number> = {
  409: C.RETORNO_OK,
  500: C.RETORNO_OK,
  423: C.RETORNO_MULT_SESIONES_ABIERTAS,
  505: C.RETORNO_SESION_DESACTUALIZADA,
};

export function faltoLaRed(fallo: unknown): boolean {
  return (fallo as Partial<RespuestaError> | undefined)?.tituloAlerta === PROBLEMAS_DE_CONEXION;
}

/** True if the back end may have done what the request asked for, although the request failed. */
export function quedoSinRespuesta(fallo: unknown): boolean {
  return !(fallo as Partial<RespuestaError> | undefined)?.retorno;
}

/** True if the back end first requires another session or version of the app. It has ignored the request. */
export function pideOtraSesion(fallo: unknown): boolean {
  return ((fallo as Partial<RespuestaError> | undefined)?.retorno ?? 0) > C.RETORNO_OK;
}

/** Removes the sentence about returning to the home page, for customers who stay on the page. */
export function sinSalida(mensaje: string): string {
  return mensaje.replace(SALIDA, '');
}

/**
 * Treats a server error like a rejection, so that the customer stays on the page. Other errors don't change.
 */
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
  // A 409 from the back end is a rejection, even without a message. After a 500 without a message, or a 409
  // from a proxy, it is unclear what the back end has done.
  if (mensaje || (mensaje === '' && status === 409)) return respuesta(retorno, mensaje);
  return respuesta(retorno === C.RETORNO_OK ? C.RETORNO_ERROR : retorno, INTENTE);
}

/** Returns `undefined` if the body doesn't come from the back end, for example an error page of a proxy. */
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
