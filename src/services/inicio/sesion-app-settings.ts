import { inject, Injectable } from '@angular/core';
import { conexiones } from 'src/nucleo/conexiones';
import { ConfirmarCodigoActivacionProvider } from 'src/services/codigos/confirmar-codigo-activacion';
import { Presencia } from 'src/services/presencia';
import { FalloHttp } from 'src/services/respuesta-error';

const FICHA = 'JWTMSC_APP_SETTINGS';
const SIN_PERMISO = [401, 403];

/**
 * The app-settings service provides the options of the home page and the news. It needs a token of
 * its own.
 */
@Injectable({ providedIn: 'root' })
export class SesionAppSettings {
  private readonly presencia = inject(Presencia);
  private readonly codigos = inject(ConfirmarCodigoActivacionProvider);
  private renovacion?: Promise<boolean>;

  /**
   * Resolves with false if the service refuses the log-in. The old token then stays. If the request
   * fails, rejects with the original `FalloHttp`.
   */
  entrar(): Promise<boolean> {
    return this.presencia.entregar(this.pedirFicha());
  }

  private async pedirFicha(): Promise<boolean> {
    const { USER: usuario, PASSWORD: llave } = conexiones.MICROSERVICIO_APP_SETTINGS;
    const { codigoRespuesta, tiempoJWT } = await this.codigos.obtenetJWT({ usuario, llave });
    if (codigoRespuesta === '1' || !tiempoJWT) return false;
    sessionStorage.setItem(FICHA, tiempoJWT);
    return true;
  }

  /**
   * Sends a request to the service. If the service refuses the token, gets a new one and sends the
   * request once more. Requests that are refused at the same time share the new token.
   */
  async pedir<R>(operacion: () => Promise<R>): Promise<R> {
    const ficha = sessionStorage.getItem(FICHA);
    try {
      return await operacion();
    } catch (fallo) {
      const { status = 0 } = fallo as FalloHttp;
      if (!SIN_PERMISO.includes(status)) throw fallo;
      if (sessionStorage.getItem(FICHA) === ficha && !(await this.renovar())) throw fallo;
      return operacion();
    }
  }

  private renovar(): Promise<boolean> {
    this.renovacion ??= this.pedirFicha()
      .catch(() => false)
      .finally(() => (this.renovacion = undefined));
    return this.presencia.entregar(this.renovacion);
  }
}
