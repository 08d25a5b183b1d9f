import dayjs from 'dayjs';
import { diaActual } from 'src/services/fechas';
import { DetalleRecaudo } from './recaudos';

/** The day until which a bill can be paid, "yyyy-MM-dd"; the empty text for a bill without one. */
export function diaLimite({ fechaLimitePago }: Pick<DetalleRecaudo, 'fechaLimitePago'>): string {
  if (!fechaLimitePago) return '';
  // A time of the server's counts from Greenwich, where its day began. A text names the day itself.
  if (typeof fechaLimitePago === 'number')
    return new Date(fechaLimitePago).toISOString().slice(0, 10);
  if (/^\d{4}-\d\d-\d\d/.test(fechaLimitePago)) return fechaLimitePago.slice(0, 10);
  const dia = dayjs(fechaLimitePago);
  return dia.isValid() ? dia.format('YYYY-MM-DD') : '';
}

/** On its last day a bill can still be paid. */
export function yaVencio(factura: Pick<DetalleRecaudo, 'fechaLimitePago'>): boolean {
  const dia = diaLimite(factura);
  return !!dia && dia < diaActual();
}
