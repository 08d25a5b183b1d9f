import { constantesProviders as C } from 'src/nucleo/constantes';
import type { PaginaBase, TrasFallo } from 'src/services/pagina-base';

/** The one-time code that confirms a purchase. */
export interface CodigoDeCompra {
  tipoRegistro: string;
  /** The number of the configured text that turns the code on or off. */
  interruptor: number;
  mensaje?: string;
  exigeCompleto?: boolean;
  rechazado?: TrasFallo;
}

/**
 * A summary whose template lacks `[codigo]="codigo"` has no code step, and would sell without the one-time
 * code. This function refuses such a sale. `conCodigo` is the value of the event `aceptar` of `kx-resumen`.
 */
export function faltaElCodigo(
  pagina: PaginaBase & { codigo?: object },
  conCodigo: boolean,
): boolean {
  if (!pagina.codigo || conCodigo) return false;
  pagina.mostrarFallo(new Error('The summary\'s template lacks [codigo]="codigo"'));
  return true;
}

export const CODIGO_RECARGA: CodigoDeCompra = { tipoRegistro: C.RECARGA, interruptor: 174 };
export const CODIGO_PAQUETE: CodigoDeCompra = { tipoRegistro: C.RECARGA, interruptor: 177 };
export const CODIGO_JUGALIA: CodigoDeCompra = { tipoRegistro: C.JUGALIA, interruptor: 151 };
export const CODIGO_RECAUDO: CodigoDeCompra = {
  tipoRegistro: C.RECAUDO_FACTURA,
  interruptor: 152,
  mensaje: 'Ingresa el código de verificación que enviamos:',
  exigeCompleto: true,
};
