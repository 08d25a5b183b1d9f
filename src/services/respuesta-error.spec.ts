/*
 * Checks how a failed request becomes the error that pages react to. `clasificarFallo` gets a
 * status and a stub in place of the decrypting reader, which either returns a body or throws. The
 * last table passes the result on to `sinConsecuencias`, as a page does that stays open.
 */
import { clasificarFallo, sinConsecuencias } from './respuesta-error';

/**
 * `clasificarFallo` catches this error and uses its own text. It calls the reader only for the
 * statuses 409, 500, 423 and 505.
 */
const ilegible = () => {
  throw new Error('Not a frame');
};
const situacion = (palabra: string) =>
  `Se ha presentado una situación inesperada. Por favor ${palabra} nuevamente. Por ahora serás enviado a nuestra página principal.`;
const INTENTE = situacion('intente');
const SIN_SESION = 'Su sesión ha caducado. Por ahora serás enviado a nuestra página de inicio.';
const SIN_SERVIDOR = 'No se pudo establecer comunicación con el servidor remoto';

it.each<[number | undefined, number, string, number, string]>([
  // The status, then `retorno` and the message for a readable body, then both for an unreadable one.
  [0, 0, SIN_SERVIDOR, 0, SIN_SERVIDOR],
  [401, 2, SIN_SESION, 2, SIN_SESION],
  [409, 1, 'Del servidor', 0, INTENTE],
  [500, 1, 'Del servidor', 0, INTENTE],
  [423, 4, 'Del servidor', 4, INTENTE],
  [505, 3, 'Del servidor', 3, INTENTE],
  [503, 0, situacion('intenta'), 0, situacion('intenta')],
  [404, 0, INTENTE, 0, INTENTE],
  [403, 0, INTENTE, 0, INTENTE],
  [200, 0, INTENTE, 0, INTENTE],
  [undefined, 0, INTENTE, 0, INTENTE],
])('a failure with the status %s', (status, retorno, mensaje, retornoIlegible, mensajeIlegible) => {
  // `faltoLaRed` recognizes a lost connection by this title alone, so no other status may produce
  // it.
  const tituloAlerta = status === 0 ? 'Problemas de conexión' : 'Error inesperado';
  const error = { message: 'trama' };
  expect(clasificarFallo({ status, error }, () => ({ mensaje: 'Del servidor' }))).toEqual({
    retorno,
    tituloAlerta,
    error: { mensaje },
  });
  // Without a readable body, 409 and 500 drop from 1 to 0, because the outcome is unclear. 423 and
  // 505 keep their 4 and 3.
  expect(clasificarFallo({ status, error }, ilegible)).toEqual({
    retorno: retornoIlegible,
    tituloAlerta,
    error: { mensaje: mensajeIlegible },
  });
});

it.each([[undefined], [null], [{}], [{ mensaje: null }], [{ mensaje: '' }]])(
  'an answer of %j is a rejection with the status 409, but not with 500',
  (cuerpo) => {
    // Each of these bodies yields an empty message. That is enough for a 409, while a 500 falls
    // back to `INTENTE` and 0.
    const [rechazo, averia] = [409, 500].map((status) => clasificarFallo({ status }, () => cuerpo));
    expect(rechazo).toMatchObject({ retorno: 1, error: { mensaje: '' } });
    expect(averia).toMatchObject({ retorno: 0, error: { mensaje: INTENTE } });
  },
);

it.each([
  [503, 1, 'Se ha presentado una situación inesperada. Por favor intenta nuevamente.'],
  [undefined, 1, 'Se ha presentado una situación inesperada. Por favor intente nuevamente.'],
  [409, 1, 'Del servidor'],
  [0, 0, SIN_SERVIDOR],
  [401, 2, SIN_SESION],
  [423, 4, 'Del servidor'],
  [505, 3, 'Del servidor'],
])('a failure with the status %s on a page that stays open', (status, retorno, mensaje) => {
  // The 503 starts with `retorno` 0 and becomes 1, without the sentence about the home page.
  // Status 0 also has `retorno` 0, but its title keeps it unchanged.
  const fallo = clasificarFallo({ status }, () => ({ mensaje: 'Del servidor' }));
  expect(sinConsecuencias(fallo)).toMatchObject({ retorno, error: { mensaje } });
});
