import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from './http-service';
import { esRechazo } from './pagina-base';
import { Saldo } from './saldo';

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
  private readonly saldo = inject(Saldo);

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
    return this.validarSaldo('/api/billetera/validar-preventa', solicitud);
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
    return this.validarSaldo('/api/billetera/validar-saldo-cuenta', solicitud);
  }

  /** A refusal may tell of a balance that isn't the one on screen. */
  private async validarSaldo(ruta: string, solicitud: object): Promise<void> {
    try {
      await this.http.post(ruta, solicitud);
    } catch (fallo) {
      if (esRechazo(fallo)) void this.saldo.preguntar();
      throw fallo;
    }
  }
}
