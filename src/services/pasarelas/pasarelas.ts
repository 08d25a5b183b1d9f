import { Pago } from 'src/nucleo/pagos';

/** The gateway's name in the back end's list of active gateways. */
export type PasarelaActiva = 'PAYU' | 'PLACETOPAY' | 'GLIC' | 'HIBRIDA';
/** The gateway's name in `contex` and in stored payments. */
export type PasarelaContex = 'PAYU' | 'P2P' | 'GLIC' | 'WOMPI';
/** The gateway's name in the request that starts a payment. */
export type PasarelaCompra = 'PAYU' | 'PLACETOPAY' | 'GLIC' | 'WOMPI';
/** The gateways at which customers can pay a giro. */
export type PasarelaGiros = 'P2P' | 'WOMPI';

interface Pasarela {
  activa: PasarelaActiva;
  compra: PasarelaCompra;
  /** `recarga` is the page that tops up the wallet, and `resumen` is the page that shows the result. */
  recarga: string;
  resumen: string;
  /** The gateway for giros while this one is active. */
  giros: PasarelaGiros;
}

/** The payment gateways. The back end uses different names for the same gateway. */
export const PASARELAS: Record<PasarelaContex, Pasarela> = {
  PAYU: {
    activa: 'PAYU',
    compra: 'PAYU',
    recarga: 'RecargaSaldoPage',
    resumen: 'ResumenCompraPinPage',
    giros: 'P2P',
  },
  P2P: {
    activa: 'PLACETOPAY',
    compra: 'PLACETOPAY',
    recarga: 'RecargaSaldoP2pPage',
    resumen: 'ResumenCompraPinP2pPage',
    giros: 'P2P',
  },
  GLIC: {
    activa: 'GLIC',
    compra: 'GLIC',
    recarga: 'RecargaSaldoGlicPage',
    resumen: 'ResumenCompraPinGlicPage',
    giros: 'P2P',
  },
  // Wompi has no page of its own for top-ups. The page for several payment methods offers it.
  WOMPI: {
    activa: 'HIBRIDA',
    compra: 'WOMPI',
    recarga: 'RecargaSaldoHibridoPage',
    resumen: 'ResumenRecargaWompiPage',
    giros: 'WOMPI',
  },
};

/** Returns the page that shows the result of a payment. For an unknown gateway, this is the home page. */
export function resumenDelPago({ pasarela, datosGiros, giroPerdido }: Pago): string {
  if (datosGiros || giroPerdido) return 'ResumenPagoDirectoPage';
  return PASARELAS[pasarela as PasarelaContex]?.resumen ?? 'InicioPage';
}

/**
 * Returns the gateway for a giro. The back end may send names that this list doesn't contain, such as
 * "PLACETOPAY". They mean P2P.
 */
export function pasarelaDeGiros(pasarela?: string): PasarelaGiros {
  return PASARELAS[pasarela as PasarelaContex]?.giros ?? 'P2P';
}
