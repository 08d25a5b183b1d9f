import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { TipoDocumento } from 'src/services/registros';

export interface RespuestaValidarUsuario {
  /** The holder of this document already has a wallet. `numero` is its mobile number. */
  existeUsuario?: boolean;
  numero?: string;
  /** The back end knows the holder of this document, but the holder has no wallet. */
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
