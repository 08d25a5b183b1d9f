import { Contex } from '../../app/contex';
import { formatearNumeroMonedaDecimas, formatearSaldo } from '../../services/formatos';

export interface Saldos {
  disponible: string;
  /** What a pending transaction holds back; it shows only beside an available balance. */
  congelado?: string;
}

export function saldosDeCabecera({ saldo_actual, saldo_congelado }: Contex): Saldos {
  const disponible = formatearSaldo(saldo_actual);
  if (disponible === '$0' || !(Number(saldo_congelado) > 0)) return { disponible };
  return { disponible, congelado: formatearNumeroMonedaDecimas(saldo_congelado) };
}
