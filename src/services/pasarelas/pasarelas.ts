import { Pago } from 'src/nucleo/pagos';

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

/** The page that shows the outcome of a payment, and home for one that no gateway here knows. */
export function resumenDelPago({ pasarela, datosGiros, giroPerdido }: Pago): string {
  if (datosGiros || giroPerdido) return 'ResumenPagoDirectoPage';
  return PASARELAS[pasarela as PasarelaContex]?.resumen ?? 'InicioPage';
}
