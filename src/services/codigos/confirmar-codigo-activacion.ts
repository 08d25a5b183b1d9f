import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';
import { Dispositivo } from 'src/services/registros';

export interface SolicitudCodigo extends Dispositivo {
  /** What the code confirms. */
  tipoRegistro: string;
  /** Where the code goes when it is not sent to the mobile. */
  email?: string;
}

export interface ComprobacionCodigo extends Omit<Dispositivo, 'plataforma'> {
  tipoRegistro: string;
  codigoVerificacion: string;
}

/** The one-time codes, and the log-in of the app itself. */
@Injectable({ providedIn: 'root' })
export class ConfirmarCodigoActivacionProvider {
  private readonly http = inject(HttpServiceProvider);

  funGenerarCodigoActivacion(solicitud: SolicitudCodigo) {
    return this.http.post('/api/general/generar-codigo', solicitud);
  }

  /** A wrong code is a refusal; `intentos` 0 in an answer means that the code is used up. */
  funValidarCodigoActivacion(comprobacion: ComprobacionCodigo) {
    return this.http.post<{ intentos?: string | number }>(
      '/api/general/valida-codigo-activacion',
      comprobacion,
    );
  }

  /** How many codes of this type the number has asked for. */
  funMostrarReCeptcha(solicitud: { tipoRegistro: string; numero: string | undefined }) {
    return this.http.post<{ cantidadIntentosTipoRegistro?: number }>(
      '/api/general/cantidad-intentos',
      solicitud,
    );
  }

  /** Logs in to the app-settings service; `codigoRespuesta` "1" is a refusal. */
  obtenetJWT(credenciales: { usuario: string; llave: string }) {
    return this.http.postMSC_APP_SETTINGS<{ tiempoJWT?: string; codigoRespuesta?: string }>(
      'validarLogin',
      credenciales,
      true,
    );
  }
}
