import { Pago } from 'src/nucleo/pagos';

/** The gateway's name in the back end's list of active gateways. */
export type PasarelaActiva = 'PAYU' | 'PLACETOPAY' | 'GLIC' | 'HIBRIDA';
/** The gateway's name in `contex` and in stored payments. */
export type PasarelaContex = 'PAYU' | 'P2P' | 'GLIC' | 'WOMPI';
/** The gateway's name in the request that starts a payment. */
export type PasarelaCompra = 'PAYU' | 'PLACETOPAY' | 'GLIC' | 'WOMPI';

interface Pasarela {
  activa: PasarelaActiva;
  compra: PasarelaCompra;
  /** `recarga` is the page that tops up the wallet, and `resumen` is the page that shows the result. */
  recarga: string;
  resumen: string;
}

/** The payment gateways. The back end uses different names for the same gateway. */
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
  // Wompi has no page of its own for top-ups. The page for several payment methods offers it.
  WOMPI: {
    activa: 'HIBRIDA',
    compra: 'WOMPI',
    recarga: 'RecargaSaldoHibridoPage',
    resumen: 'ResumenRecargaWompiPage',
  },
};

/** Returns the page that shows the result of a payment. For an unknown gateway, this is the home page. */
export function resumenDelPago({ pasarela, datosGiros, giroPerdido }: Pago): string {
  if (datosGiros || giroPerdido) return 'ResumenPagoDirectoPage';
  return PASARELAS[pasarela as PasarelaContex]?.resumen ?? 'InicioPage';
}
