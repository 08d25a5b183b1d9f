/** Absent where the address isn't a safe one, as when a phone tries out a developer's machine. */
const cerrojos = navigator.locks as LockManager | undefined;
/** As long as the longest request: whoever has a turn for more than that may hang. */
const ESPERA = 90_000;
/** The turns of a session end with it: the answers for which they are held never come. */
let sesion = new AbortController();

/** Waits until no other window has the turn, and gives what ends it; nothing if the turn doesn't come. */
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
 * Does something in its turn, or not at all: whoever had to wait reads anew what may have changed
 * meanwhile.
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
