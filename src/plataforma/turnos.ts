/** Absent where the address isn't a safe one, as when a phone tries out a developer's machine. */
const cerrojos = navigator.locks as LockManager | undefined;
/** The turns of a session end with it: the answers for which they are held never come. */
let sesion = new AbortController();

/** Waits until no other window has the turn, and gives what ends it. */
export function tomarTurno(nombre: string): Promise<() => void> {
  const { signal } = sesion;
  return new Promise((tomado) => {
    if (!cerrojos) return tomado(() => undefined);
    const turno = () =>
      new Promise<void>((soltar) => {
        if (signal.aborted) return soltar();
        signal.addEventListener('abort', () => soltar());
        tomado(soltar);
      });
    void cerrojos.request(nombre, turno);
  });
}

/** Does something in its turn: whoever had to wait reads anew what may have changed meanwhile. */
export async function enTurno<T>(nombre: string, hacer: () => Promise<T>): Promise<T> {
  const soltar = await tomarTurno(nombre);
  try {
    return await hacer();
  } finally {
    soltar();
  }
}

/** Those that some window has, this one included. */
export async function turnosTomados(): Promise<(string | undefined)[]> {
  return (await cerrojos?.query())?.held?.map(({ name }) => name) ?? [];
}

export function soltarTurnos(): void {
  sesion.abort();
  sesion = new AbortController();
}
