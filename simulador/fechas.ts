/** "dd/MM/yyyy", the usual date format of the back end. */
export function diaComoTexto(fecha = new Date()): string {
  const dos = (n: number) => String(n).padStart(2, '0');
  return `${dos(fecha.getDate())}/${dos(fecha.getMonth() + 1)}/${fecha.getFullYear()}`;
}

/** The date `anios` years and `dias` days ago. Negative numbers give a date in the future. */
export function haceAnios(anios: number, dias = 0): string {
  const hoy = new Date();
  return diaComoTexto(new Date(hoy.getFullYear() - anios, hoy.getMonth(), hoy.getDate() - dias));
}

/**
 * The app sends dates as "yyyy-MM-dd…", "dd/MM/yyyy" or "dd-MM-yyyy". The result is always
 * "yyyy-MM-dd", which can be compared as text.
 */
function comparable(escrito: string): string {
  const [, dia, mes, anio] = /^(\d\d)[/-](\d\d)[/-](\d{4})/.exec(escrito) ?? [];
  return anio ? `${anio}-${mes}-${dia}` : escrito.slice(0, 10);
}

/** Includes the whole first day and the whole last day of the range. */
export function entreDias(fecha: Date, desde: string, hasta: string): boolean {
  const dia = comparable(diaComoTexto(fecha));
  return dia >= comparable(desde) && dia <= comparable(hasta);
}

function leerDia(texto: string): Date {
  const [dia, mes, anio] = texto.split('/').map(Number);
  return new Date(anio, mes - 1, dia);
}

export function esMayorDeEdad(fechaNacimiento: string): boolean {
  const nacimiento = leerDia(fechaNacimiento);
  const cumple18 = new Date(
    nacimiento.getFullYear() + 18,
    nacimiento.getMonth(),
    nacimiento.getDate(),
  );
  return cumple18 <= new Date();
}
