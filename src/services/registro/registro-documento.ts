import { inject, Injectable } from '@angular/core';
import { Id } from '../../app/contex';
import { HttpServiceProvider } from '../http-service';
import { TipoDocumento } from '../registros';

export interface RespuestaValidarUsuario {
  /** The document has a wallet, under `numero`. */
  existeUsuario?: boolean;
  numero?: string;
  /** The network knows the person, who has no wallet. */
  existeUsuarioTem?: boolean;
}

@Injectable({ providedIn: 'root' })
export class RegistroDocumentoProvider {
  private readonly http = inject(HttpServiceProvider);

  funInitRegistroUsuario() {
    return this.http.post<{ listaTipoDocumento: TipoDocumento[] }>(
      '/api/usuario/init-registro-usuario',
      {},
    );
  }

  funValidarUsuario(solicitud: { tipoDocumentoId: Id; identificacion: string }) {
    return this.http.post<RespuestaValidarUsuario>('/api/usuario/validar-usuario', solicitud);
  }
}
