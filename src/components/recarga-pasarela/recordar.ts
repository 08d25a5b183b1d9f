/**
 * Makes a question that can be asked again and again: it is put once, and anew only as
 * long as it has brought no answer.
 */
export function recordar<R>(preguntar: () => Promise<R | undefined>): () => Promise<R | undefined> {
  let ultima: Promise<R | undefined> = Promise.resolve(undefined);
  return () =>
    (ultima = ultima.catch(() => undefined).then((respuesta) => respuesta ?? preguntar()));
}
