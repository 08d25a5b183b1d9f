import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { ActualizarDatosProvider } from 'src/services/perfil/actualizar-datos';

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

@Injectable({ providedIn: 'root' })
export class RegistroUsuarioProvider {
  private readonly datos = inject(ActualizarDatosProvider);

  /** The same check that the personal data make. */
  funValidarInfoUsuario(solicitud: { email: string }) {
    return this.datos.funValidarInfoUsuario(solicitud);
  }
}
