import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';
import { Dispositivo } from 'src/services/registros';

export interface SolicitudCodigo extends Dispositivo {
  /** The kind of step that the code confirms, such as "GIR" for a giro. */
  tipoRegistro: string;
  /** An e-mail address that the back end doesn't know yet. */
  email?: string;
}

export interface ComprobacionCodigo extends Omit<Dispositivo, 'plataforma'> {
  tipoRegistro: string;
  codigoVerificacion: string;
}

/** The requests for one-time codes, and the app's own log-in to the app-settings service. */
@Injectable({ providedIn: 'root' })
export class ConfirmarCodigoActivacionProvider {
  private readonly http = inject(HttpServiceProvider);

  funGenerarCodigoActivacion(solicitud: SolicitudCodigo) {
    return this.http.post('/api/general/generar-codigo', solicitud);
  }

  /** The back end rejects a wrong code. If no attempts are left, it answers with `intentos` 0 instead. */
  funValidarCodigoActivacion(comprobacion: ComprobacionCodigo) {
    return this.http.post<{ intentos?: string | number }>(
      '/api/general/valida-codigo-activacion',
      comprobacion,
    );
  }

  /** Despite its name, this request only returns how many codes the customer has already requested. */
  funMostrarReCeptcha(solicitud: { tipoRegistro: string; numero: string | undefined }) {
    return this.http.post<{ cantidadIntentosTipoRegistro?: number }>(
      '/api/general/cantidad-intentos',
      solicitud,
    );
  }

  /**
   * Logs the app in to the app-settings service. `codigoRespuesta` "1" means that the service
   * refuses the log-in.
   */
  obtenetJWT(credenciales: { usuario: string; llave: string }) {
    return this.http.postMSC_APP_SETTINGS<{ tiempoJWT?: string; codigoRespuesta?: string }>(
      'validarLogin',
      credenciales,
      true,
    );
  }
}
