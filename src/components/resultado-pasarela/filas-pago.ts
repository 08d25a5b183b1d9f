/*
 * Turns a gateway's transaction into labelled receipt rows. The caller's list of fields decides
 * which rows appear and in what order. The values come from a copy of the transaction in which the
 * amount and the tax are rewritten for display.
 */
import { unirTextos } from 'src/services/formatos';
import { TransaccionPasarela } from 'src/services/pasarelas/transacciones-pasarelas';
import { Fila } from 'src/services/recibo';

const ETIQUETAS = {
  razonSocial: 'Razón social:',
  nit: 'NIT:',
  fechaHoraTr: 'Fecha y hora:',
  estado: 'Estado:',
  motivo: 'Motivo:',
  valor: 'Valor:',
  iva: 'Iva:',
  franquicia: 'Franquicia:',
  banco: 'Banco:',
  autorizacion: 'Autorización:',
  cus: 'Autorización/CUS:',
  recibo: 'Recibo:',
  referencia: 'Referencia:',
  descripcion: 'Descripción:',
  ipAddress: 'Dirección IP:',
  cliente: 'Cliente:',
  email: 'Email:',
};
export type CampoPago = keyof typeof ETIQUETAS;

/** The data of a payment by card or from a bank account. */
export const COBRO: readonly CampoPago[] = [
  'estado',
  'motivo',
  'valor',
  'iva',
  'franquicia',
  'banco',
  'autorizacion',
  'recibo',
  'referencia',
  'descripcion',
];

export function filasDelPago(
  transaccion: TransaccionPasarela,
  campos: readonly CampoPago[],
): Fila[] {
  const { moneda, valor, iva } = transaccion;
  // The spread comes first, so the rewritten amount and tax replace the raw ones.
  const textos: Partial<Record<CampoPago, unknown>> = {
    ...transaccion,
    valor: valor && unirTextos(moneda, valor),
    // Some gateways write "null" if there is no tax.
    iva: String(iva ?? '').replace('null', '') || undefined,
  };
  // The cast converts nothing: a field without a value keeps its row with undefined.
  return campos.map((campo) => ({ etiqueta: ETIQUETAS[campo], valor: textos[campo] as string }));
}
