/*
 * Sends requests to the back end through the shared HTTP service, for the version, the face check,
 * the personal data and the amount of a payment. Most methods hand the answer straight to the
 * caller. The two checks of an amount go through `validarSaldo` instead, which gives no value: the
 * amount passed if the promise resolves. When the back end rejects it, the balance is requested
 * again and the caller still gets the failure.
 */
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
  /** Only used by the games. */
  esVentaCruzada?: 'S' | 'N';
}

/** Requests that several areas share. */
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

  /** "S" blocks the customer's face check. "N" only reports the number of failed photos. */
  funActualizaControlAmazon(solicitud: { numeroIntentos: number; bloqueoAccesoAmazon: 'S' | 'N' }) {
    // A block goes out with `alFondo` false and a mere report with true, though both use the same
    // route.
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

  /**
   * The back end may reject the amount because the wallet holds less than the app shows, so the balance is
   * loaded again.
   */
  private async validarSaldo(ruta: string, solicitud: object): Promise<void> {
    try {
      await this.http.post(ruta, solicitud);
    } catch (fallo) {
      // Not awaited, so the caller learns of the rejection without waiting for the balance.
      // Failures that `esRechazo` doesn't recognise leave the balance as it is.
      if (esRechazo(fallo)) void this.saldo.preguntar();
      // Callers depend on this: `PaginaDeCompra.resumir` opens the summary only if the check
      // resolves.
      throw fallo;
    }
  }
}
