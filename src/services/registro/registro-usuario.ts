import { Id } from 'src/nucleo/contex';

/** The data of a new customer who hasn't chosen a PIN yet. Dates have the form "yyyy-MM-dd". */
export interface RegistroUsuario {
  primerNombre: string;
  segundoNombre: string;
  primerApellido: string;
  segundoApellido: string;
  tipoDocumentoId: Id;
  identificacion: string;
  /** The expiry date of a passport. Empty for other documents. */
  fechaVencimiento: string;
  fechaExpedicion: string;
  email: string;
  celular: string;
  /** The mobile number of the new wallet. */
  numero: string;
  identificadorFisico: string | undefined;
  fechaNacimiento: string;
  /** The codes of the civil registry. They are known only if the customer has scanned an ID card. */
  ciudadNacimiento?: string;
  deptoNacimiento?: string;
}
