/**
 * The locks of the browser. They are missing if the app isn't served over https, for example when a phone opens
 * it from a developer's machine.
 */
const cerrojos = navigator.locks as LockManager | undefined;
/** The time limit of a request. A tab that holds a lock for longer may be stuck. */
const ESPERA = 90_000;
/**
 * Releases all locks when the session ends. The code that holds a lock can't do this, because it waits for an
 * answer that no longer arrives.
 */
let sesion = new AbortController();

/**
 * Waits for a lock that only one browser tab can hold at a time. Returns the function that releases the lock,
 * or `undefined` if another tab holds it for too long.
 */
export function tomarTurno(nombre: string, espera = ESPERA): Promise<(() => void) | undefined> {
  const { signal } = sesion;
  return new Promise((tomado) => {
    if (!cerrojos) return tomado(() => undefined);
    const corte = new AbortController();
    const reloj = setTimeout(() => corte.abort(), espera);
    const turno = () =>
      new Promise<void>((soltar) => {
        clearTimeout(reloj);
        if (signal.aborted) return soltar();
        signal.addEventListener('abort', () => soltar());
        tomado(soltar);
      });
    cerrojos.request(nombre, { signal: corte.signal }, turno).catch(() => {
      if (!signal.aborted) tomado(undefined);
    });
  });
}

/**
 * Runs `hacer` while this tab holds the lock. If the lock isn't free in time, `hacer` doesn't run and the
 * result is `undefined`. Another tab may have changed stored records during the wait, so read them inside
 * `hacer`.
 */
export async function enTurno<T>(
  nombre: string,
  hacer: () => Promise<T>,
  espera?: number,
): Promise<T | undefined> {
  const soltar = await tomarTurno(nombre, espera);
  if (!soltar) return undefined;
  try {
    return await hacer();
  } finally {
    soltar();
  }
}

export function soltarTurnos(): void {
  sesion.abort();
  sesion = new AbortController();
}
