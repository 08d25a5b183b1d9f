import { Parametros } from '../../../plataforma/vistas';

/** The result page of each payment gateway. */
const RESUMENES: Record<string, string | undefined> = {
  PAYU: 'ResumenCompraPinPage',
  P2P: 'ResumenCompraPinP2pPage',
  GLIC: 'ResumenCompraPinGlicPage',
  WOMPI: 'ResumenRecargaWompiPage',
};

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
  const pagina = RESUMENES[pasarelaGuardada(sesion) ?? ''];
  // This gateway answers in the address it comes back to.
  const parametros = pagina === RESUMENES['GLIC'] ? { callback: direccion } : undefined;
  return pagina ? { pagina, parametros } : undefined;
}

function pasarelaGuardada(sesion: Pick<Storage, 'getItem'>): string | undefined {
  try {
    return (JSON.parse(sesion.getItem('context') ?? '{}') as { pasarela?: string }).pasarela;
  } catch {
    return undefined;
  }
}
