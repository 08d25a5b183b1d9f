import dayjs from 'dayjs';

/** Two dates in the format "yyyy-MM-dd". A date that isn't chosen yet is an empty text. */
export interface Rango {
  inicio: string;
  fin: string;
}

const DIAS = 30;

/**
 * Returns the notice for an invalid range. A range with a missing date is always invalid. The first two
 * checks use the current time in place of the missing date.
 */
export function faltaDelRango(
  { inicio, fin }: Rango,
  ahora = dayjs(),
): { titulo: string; mensaje: string } | undefined {
  const dias = (fin ? dayjs(fin) : ahora).diff(inicio ? dayjs(inicio) : ahora, 'day', true);
  if (dias < 0) {
    return {
      titulo: 'Fecha incorrecta',
      mensaje: 'La fecha final debe ser mayor a la fecha inicial.',
    };
  }
  if (dias > DIAS) {
    return {
      titulo: 'Rango de fecha no permitido',
      mensaje:
        'El rango de fechas que intenta buscar no es permitido, intentelo nuevamente con un rango menor o igual a 30 días.',
    };
  }
  if (!inicio || !fin) {
    return {
      titulo: 'Debe indicar el rango de fechas para continuar',
      mensaje:
        'Por favor indique el rango de fechas menor o igual a 30 días para realizar la consulta.',
    };
  }
  if (dayjs(fin).isAfter(ahora, 'day')) {
    return {
      titulo: 'Rango de fechas no permitido',
      mensaje: 'Por favor indique el rango de fechas menor o igual a la fecha actual.',
    };
  }
  return undefined;
}
