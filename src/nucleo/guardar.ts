/**
 * Replaces the sender's face check in a stored giro. These values ask the back end to use the photo that it
 * already has.
 */
const SIN_PRUEBA = {
  fotoReconocimiento: null,
  respuestaAmazon: true,
  consultaFotoEnrolamiento: true,
};
/** A photo is a data URL or the plain Base64 text of a PNG, which always begins with "iVBOR". */
const FOTO = /^(data:image|iVBOR)/;
/** How many characters must stay free in sessionStorage for the rest of the session. */
const RESTO = 500_000;

/**
 * Stores a record without its photos and face checks, however deep they are inside it. Every record that the
 * app keeps in the browser must be stored with this function.
 */
export function guardar(almacen: Storage, clave: string, registro: unknown): void {
  almacen.setItem(clave, JSON.stringify(registro, sinRostro));
}

/**
 * The exception to `guardar`: keeps the photos too, if there is room. Use it only for a record that this tab
 * needs again soon.
 */
export function guardarConFotos(clave: string, registro: unknown): void {
  const texto = JSON.stringify(registro);
  try {
    sessionStorage.setItem(clave, texto + ' '.repeat(RESTO));
    sessionStorage.setItem(clave, texto);
  } catch {
    guardar(sessionStorage, clave, registro);
  }
}

function sinRostro(clave: string, valor: unknown): unknown {
  if (typeof valor === 'string') {
    return FOTO.test(valor) || clave.startsWith('foto') ? undefined : valor;
  }
  const { fotoReconocimiento, respuestaAmazon } = (valor ?? {}) as Partial<typeof SIN_PRUEBA>;
  return fotoReconocimiento || respuestaAmazon ? { ...(valor as object), ...SIN_PRUEBA } : valor;
}
