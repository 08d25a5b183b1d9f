import { ValidationErrors } from '@angular/forms';

/**
 * The page's own message. A text is for a value that doesn't match the pattern or is too long, but a document
 * number that is too long always gets the standard message. `mensajeTopeMinimo` is for a top-up amount with
 * too few digits.
 */
export type MensajePropio = string | { mensajeTopeMinimo: string };

const CAMPOS_CON_TOPE = ['txtValorSaldoHibrido', 'txtValorConfirmarSaldoHibrido'];
const CAMPOS_DE_DOCUMENTO = ['txtNumeroDocumento', 'txtConfirmarNumeroDocumento'];

/**
 * Returns the message for the first of the field's errors, in the order below. Some errors have no message.
 */
export function mensajeDeCampo(
  errores: ValidationErrors,
  nombre: string,
  propio?: MensajePropio,
): string | undefined {
  const texto = typeof propio === 'string' ? propio : undefined;
  if (errores['required']) return 'Este campo es requerido.';
  if (errores['pattern']) return texto;

  if (errores['minlength']) {
    if (CAMPOS_CON_TOPE.includes(nombre))
      return typeof propio === 'object' ? propio.mensajeTopeMinimo : undefined;
    if (nombre === 'txtValorTransferencia') return 'Se requiere mínimo un valor de 4 digitos';
    return `Se requieren mínimo ${errores['minlength'].requiredLength} caracteres`;
  }
  if (errores['maxlength']) {
    const maximo = `Se requieren máximo ${errores['maxlength'].requiredLength} caracteres`;
    return CAMPOS_DE_DOCUMENTO.includes(nombre) ? `${maximo}.` : texto || maximo;
  }
  return errores['email']
    ? 'La dirección de correo electrónico no tiene un formato válido'
    : undefined;
}
