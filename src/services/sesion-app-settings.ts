import { inject, Injectable } from '@angular/core';
import { conexiones } from '../app/conexiones';
import { ConfirmarCodigoActivacionProvider } from './confirmar-codigo-activacion';

/** The app-settings service brings the home options and the news, and wants a token of its own. */
@Injectable({ providedIn: 'root' })
export class SesionAppSettings {
  private readonly codigos = inject(ConfirmarCodigoActivacionProvider);

  /** Answers false when the service refuses: the former token stays. A failed call rejects raw. */
  async entrar(): Promise<boolean> {
    const { USER: usuario, PASSWORD: llave } = conexiones.MICROSERVICIO_APP_SETTINGS;
    const { codigoRespuesta, tiempoJWT } = await this.codigos.obtenetJWT({ usuario, llave });
    if (codigoRespuesta === '1' || !tiempoJWT) return false;
    sessionStorage.setItem('JWTMSC_APP_SETTINGS', tiempoJWT);
    return true;
  }
}
