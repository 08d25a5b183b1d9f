/**
 * Does something that only one window of the browser may do at a time. Another one at it is a no; a
 * window that is closed gives up its turn.
 */
export async function aSolas(nombre: string, hacer: () => Promise<unknown>): Promise<boolean> {
  return navigator.locks.request(nombre, { ifAvailable: true }, async (turno) => {
    if (turno) await hacer();
    return !!turno;
  });
}
