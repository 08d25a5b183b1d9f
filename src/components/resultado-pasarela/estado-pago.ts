import { constantesProviders as C } from 'src/nucleo/constantes';

/** The reason for a failed payment. Only some gateways send it. */
const FALLIDA_POR: Record<string, string | undefined> = {
  [C.TR_CODIGO_P2P_EXPIRADA]: C.TR_ESTADO_PASA_EXPIRADA,
  [C.TR_CODIGO_P2P_RECHAZADA]: C.TE_ESTADO_PASA_RECHAZADA,
};

/** Returns the state of a payment for its receipt, or `undefined` if the gateway sends none. */
export function estadoDelPago({
  estado,
  codigoRazon = '',
}: {
  estado?: string;
  codigoRazon?: string;
}): string | undefined {
  return (estado === C.TR_ESTADO_PASA_FALLIDA && FALLIDA_POR[codigoRazon]) || estado;
}
