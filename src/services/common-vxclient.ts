import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from './http-service';

export interface ParametrosBiometria {
  accessKeyId: string;
  secretAccessKey: string;
  apiVersion: string;
  regionAmazon: string;
  timeout: string | number;
  connectTimeout: string | number;
  bloqueoAccesoAmazon: boolean;
  biometriaFacialFotoWidth: string | number;
  biometriaFacialFotoHeigth: string | number;
  biometriaFacialFotoQuality: string | number;
  biometriaFotoTemporizador: string | number;
}

export interface SolicitudPreventa {
  valorTransaccion: string | number;
  subProductoId: string | number;
  /** Sent by the games only. */
  esVentaCruzada?: 'S' | 'N';
}

/** Checks that several feature areas share. */
@Injectable({ providedIn: 'root' })
export class CommonVxclientProvider {
  private readonly http = inject(HttpServiceProvider);

  funValidarVersion() {
    return this.http.post<{ versionActualizada?: boolean; mensaje?: string }>(
      '/api/general/validar-version',
    );
  }

  funObtenerParametrosBiometriaFacial() {
    return this.http.post<ParametrosBiometria>('/api/general/abrir-pantalla-biometria-facial', '');
  }

  /** "S" locks the customer out of the face check; "N" only tells how many photos have failed. */
  funActualizaControlAmazon(solicitud: { numeroIntentos: number; bloqueoAccesoAmazon: 'S' | 'N' }) {
    const alFondo = solicitud.bloqueoAccesoAmazon === 'N';
    return this.http.post('/api/general/actualiza-control-amazon-rekognition', solicitud, {
      alFondo,
    });
  }

  funValidarPreventa(solicitud: SolicitudPreventa) {
    return this.http.post('/api/billetera/validar-preventa', solicitud);
  }

  funValidarActualizaDatosPersonales() {
    return this.http.post<{ debeActualizarDatosPersonales: boolean }>(
      '/api/usuario/validar-actualizacion-datos-personales',
      null,
    );
  }

  funValidarTopeSaldoCuenta(solicitud: {
    valorTransaccion: string | number;
    codigoPasarela: string;
  }) {
    return this.http.post('/api/billetera/validar-saldo-cuenta', solicitud);
  }
}
