import dayjs from 'dayjs';
import { faltaDelRango } from './rango';

const AHORA = dayjs('2024-05-20T14:32:00');

it.each([
  ['2024-05-20', '2024-05-20', undefined],
  ['2024-04-20', '2024-05-20', undefined],
  ['2024-04-19', '2024-05-20', 'Rango de fecha no permitido'],
  ['2024-05-20', '2024-05-19', 'Fecha incorrecta'],
  ['2024-05-10', '2024-05-21', 'Rango de fechas no permitido'],
  ['', '', 'Debe indicar el rango de fechas para continuar'],
  ['2024-05-10', '', 'Debe indicar el rango de fechas para continuar'],
  ['2024-04-01', '', 'Rango de fecha no permitido'],
  // The missing start counts as the current time. The end counts as 0:00 of today, which is earlier.
  ['', '2024-05-20', 'Fecha incorrecta'],
])('a range from "%s" to "%s": %s', (inicio, fin, titulo) => {
  expect(faltaDelRango({ inicio, fin }, AHORA)?.titulo).toBe(titulo);
});
