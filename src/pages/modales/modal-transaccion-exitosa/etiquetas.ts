/** Reads the labels, which the back end sends as a JSON list of records with a `nombre`. */
export function leerEtiquetas(mensaje: string): string[] {
  try {
    const lista: unknown = JSON.parse(mensaje);
    if (!Array.isArray(lista)) return [];
    return lista.map((etiqueta: { nombre?: string } | null) => etiqueta?.nombre ?? '');
  } catch {
    return [];
  }
}
