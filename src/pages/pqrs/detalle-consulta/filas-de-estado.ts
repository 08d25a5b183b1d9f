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

/** Its day on this device; what can't be read as a date is shown as it came. */
function fechaDeRegistro(momento: string | number): string {
  if (momento === '') return '';
  try {
    return formatDate(momento, 'mediumDate', 'en-US');
  } catch {
    return String(momento);
  }
}
