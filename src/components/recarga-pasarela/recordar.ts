/**
 * Returns a function that sends a request at each call until there is an answer. Later calls return this
 * answer. Calls at the same time share one request, because a second one could show the customer the same
 * notice.
 */
export function recordar<R>(preguntar: () => Promise<R | undefined>): () => Promise<R | undefined> {
  let respuesta: R | undefined;
  let enCurso: Promise<R | undefined> | undefined;
  return async () => {
    if (respuesta !== undefined) return respuesta;
    enCurso ??= preguntar().finally(() => (enCurso = undefined));
    return (respuesta = await enCurso);
  };
}
