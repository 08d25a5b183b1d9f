import { Parametros } from 'src/plataforma/vistas';
import { PasarelaContex, PASARELAS } from 'src/services/compra-pin/pasarelas';
import { contexGuardado } from 'src/services/compra-pin/visita-guardada';

export interface Resumen {
  pagina: string;
  parametros?: Parametros;
}

/** Whether this session left for a payment gateway and hasn't seen the outcome yet. */
export function hayPagoPendiente(sesion: Pick<Storage, 'getItem'>): boolean {
  return (sesion.getItem('idTransaccion') ?? '0') !== '0';
}

/** The page that shows the outcome; nothing when the session no longer tells which. */
export function resumenDelPago(
  sesion: Pick<Storage, 'getItem'>,
  direccion: string,
): Resumen | undefined {
  if (sesion.getItem('isPagoDirectoGiro') === 'true') return { pagina: 'ResumenPagoDirectoPage' };
  const pasarela = contexGuardado(sesion)?.pasarela as PasarelaContex;
  const pagina = PASARELAS[pasarela]?.resumen;
  // This gateway answers in the address it comes back to.
  const parametros = pasarela === 'GLIC' ? { callback: direccion } : undefined;
  return pagina ? { pagina, parametros } : undefined;
}
