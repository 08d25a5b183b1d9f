/**
 * Makes a question that can be asked again and again: it is put once, and anew only as
 * long as it has brought no answer. Callers that ask at the same time share the result: a second
 * request would show the customer the same notice or question twice.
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
