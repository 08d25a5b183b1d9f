import dayjs from 'dayjs';
import { diaActual } from 'src/services/fechas';
import { DetalleRecaudo } from './recaudos';

/** The last day on which a bill can be paid, as "yyyy-MM-dd". Empty if the bill has no such day. */
export function diaLimite({ fechaLimitePago }: Pick<DetalleRecaudo, 'fechaLimitePago'>): string {
  if (!fechaLimitePago) return '';
  // A number is the start of the day in UTC. In Colombian time it would be the day before.
  if (typeof fechaLimitePago === 'number')
    return new Date(fechaLimitePago).toISOString().slice(0, 10);
  if (/^\d{4}-\d\d-\d\d/.test(fechaLimitePago)) return fechaLimitePago.slice(0, 10);
  const dia = dayjs(fechaLimitePago);
  return dia.isValid() ? dia.format('YYYY-MM-DD') : '';
}

/** A bill can still be paid on its last day. */
export function yaVencio(factura: Pick<DetalleRecaudo, 'fechaLimitePago'>): boolean {
  const dia = diaLimite(factura);
  return !!dia && dia < diaActual();
}
