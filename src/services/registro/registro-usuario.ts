import { Id } from 'src/nucleo/contex';

/** What the sign-up knows of a customer before the PIN. Dates are "yyyy-MM-dd". */
export interface RegistroUsuario {
  primerNombre: string;
  segundoNombre: string;
  primerApellido: string;
  segundoApellido: string;
  tipoDocumentoId: Id;
  identificacion: string;
  /** Of a passport; empty for the other documents. */
  fechaVencimiento: string;
  fechaExpedicion: string;
  email: string;
  celular: string;
  /** The mobile number that becomes the wallet. */
  numero: string;
  identificadorFisico: string | undefined;
  fechaNacimiento: string;
  /** Codes of the civil registry, known from a scanned card alone. */
  ciudadNacimiento?: string;
  deptoNacimiento?: string;
}
