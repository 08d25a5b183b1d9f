/**
 * The result of a payment. An unknown state counts as "pendiente", because the payment may still be approved.
 */
type FinPago = 'aprobado' | 'rechazado' | 'pendiente';

const FINES: Record<string, FinPago | undefined> = {
  APPROVED: 'aprobado',
  APROBADA: 'aprobado',
  FINALIZADA: 'aprobado',
  FAILED: 'rechazado',
  REJECTED: 'rechazado',
  RECHAZADA: 'rechazado',
  FALLIDA: 'rechazado',
  EXPIRADA: 'rechazado',
};

export function finDelPago(estado: string | undefined): FinPago {
  return FINES[estado?.toUpperCase() ?? ''] ?? 'pendiente';
}
