/** Returns the first name for the greeting: "MARÍA DEL MAR" gives "María", "JEAN-PAUL" gives "Jean-Paul". */
export function nombreDeSaludo(nombreCompleto = ''): string {
  const [nombre] = nombreCompleto.split(' ');
  return nombre.toLowerCase().replace(/(^|[^\p{L}\d_])\p{L}/gu, (inicio) => inicio.toUpperCase());
}
