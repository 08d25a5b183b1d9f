import { inject, Injectable } from '@angular/core';
import { ActualizarDatosProvider } from './actualizar-datos';

@Injectable({ providedIn: 'root' })
export class RegistroUsuarioProvider {
  private readonly datos = inject(ActualizarDatosProvider);

  /** The same check that the personal data make. */
  funValidarInfoUsuario(solicitud: { email: string }) {
    return this.datos.funValidarInfoUsuario(solicitud);
  }
}
