import { constantesProviders as C } from 'src/nucleo/constantes';

/** Why a payment failed, where the gateway says so. */
const FALLIDA_POR: Record<string, string | undefined> = {
  [C.TR_CODIGO_P2P_EXPIRADA]: C.TR_ESTADO_PASA_EXPIRADA,
  [C.TR_CODIGO_P2P_RECHAZADA]: C.TE_ESTADO_PASA_RECHAZADA,
};

/** The state of a payment as its receipt shows it; nothing where nobody tells it. */
export function estadoDelPago({
  estado,
  codigoRazon = '',
}: {
  estado?: string;
  codigoRazon?: string;
}): string | undefined {
  return (estado === C.TR_ESTADO_PASA_FALLIDA && FALLIDA_POR[codigoRazon]) || estado;
}
