import { formatDate } from '@angular/common';
import { EstadoConsultado } from 'src/services/pqrs/consulta-solicitud';
import { Fila } from 'src/services/recibo';

export function filasDeEstado(consultado: EstadoConsultado): Fila[] {
  const { tiempoCreacion = '', numeroCaso = '', estado = '', cun } = consultado;
  const filas: Fila[] = [
    { etiqueta: 'Fecha de Registro:', valor: fechaDeRegistro(tiempoCreacion) },
    { etiqueta: 'Número de caso:', valor: numeroCaso },
    { etiqueta: 'Estado:', valor: estado },
  ];
  return cun === '' ? filas : [...filas, { etiqueta: 'CUN:', valor: cun ?? '' }];
}

/** Formats the date in the device's time zone. A text that isn't a date is returned unchanged. */
function fechaDeRegistro(momento: string | number): string {
  if (momento === '') return '';
  try {
    return formatDate(momento, 'mediumDate', 'en-US');
  } catch {
    return String(momento);
  }
}
