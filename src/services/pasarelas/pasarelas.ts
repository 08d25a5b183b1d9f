import { contexGuardado, VisitaGuardada, visitaGuardada } from 'src/nucleo/visita-guardada';

/** How the back end names the gateway that serves a place. */
export type PasarelaActiva = 'PAYU' | 'PLACETOPAY' | 'GLIC' | 'HIBRIDA';
/** How the session context does, which finds the way back from it. */
export type PasarelaContex = 'PAYU' | 'P2P' | 'GLIC' | 'WOMPI';
/** How the body of a purchase does. */
export type PasarelaCompra = 'PAYU' | 'PLACETOPAY' | 'GLIC' | 'WOMPI';

interface Pasarela {
  activa: PasarelaActiva;
  compra: PasarelaCompra;
  /** The page that tops the wallet up through it, and the one that shows the outcome. */
  recarga: string;
  resumen: string;
}

/** The payment gateways, and what each is called by whom. */
export const PASARELAS: Record<PasarelaContex, Pasarela> = {
  PAYU: {
    activa: 'PAYU',
    compra: 'PAYU',
    recarga: 'RecargaSaldoPage',
    resumen: 'ResumenCompraPinPage',
  },
  P2P: {
    activa: 'PLACETOPAY',
    compra: 'PLACETOPAY',
    recarga: 'RecargaSaldoP2pPage',
    resumen: 'ResumenCompraPinP2pPage',
  },
  GLIC: {
    activa: 'GLIC',
    compra: 'GLIC',
    recarga: 'RecargaSaldoGlicPage',
    resumen: 'ResumenCompraPinGlicPage',
  },
  // Only the page that offers several payment means leads to this one.
  WOMPI: {
    activa: 'HIBRIDA',
    compra: 'WOMPI',
    recarga: 'RecargaSaldoHibridoPage',
    resumen: 'ResumenRecargaWompiPage',
  },
};

/** The page that shows the outcome of the customer's last visit; nothing without one, or without news. */
export function resumenDeVisita(visita: VisitaGuardada = visitaGuardada()): string | undefined {
  if (!Number(visita.idTransaccion) || (visita.vista && !visita.respuesta)) return undefined;
  if (visita.isPagoDirectoGiro === 'true') return 'ResumenPagoDirectoPage';
  return PASARELAS[contexGuardado(visita)?.pasarela as PasarelaContex]?.resumen;
}
