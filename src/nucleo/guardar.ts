/** Instead of its sender's proof a giro that waits tells the back end to look at the photo that it has. */
const SIN_PRUEBA = {
  fotoReconocimiento: null,
  respuestaAmazon: true,
  consultaFotoEnrolamiento: true,
};
/** A photo as the app takes it, and as the back end sends it. */
const FOTO = /^(data:image|iVBOR)/;
/** What the rest of the session may still need to keep. */
const RESTO = 500_000;

/**
 * Every record that the app keeps in the browser passes here. No photo does, whatever it is called and
 * however deep it stands, nor what was found in it.
 */
export function guardar(almacen: Storage, clave: string, registro: unknown): void {
  almacen.setItem(clave, JSON.stringify(registro, sinRostro));
}

/** The same with the photos, where there is room: for who is to come back to this tab, and not for long. */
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
