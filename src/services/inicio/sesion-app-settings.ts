import { inject, Injectable } from '@angular/core';
import { conexiones } from '../../app/conexiones';
import { NavController } from '../../plataforma/navegacion';
import { ConfirmarCodigoActivacionProvider } from '../confirmar-codigo-activacion';

/** The app-settings service brings the home options and the news, and wants a token of its own. */
@Injectable({ providedIn: 'root' })
export class SesionAppSettings {
  private readonly codigos = inject(ConfirmarCodigoActivacionProvider);
  private renovacion?: Promise<boolean>;

  /** Answers false when the service refuses: the former token stays. A failed call rejects raw. */
  async entrar(): Promise<boolean> {
    const { USER: usuario, PASSWORD: llave } = conexiones.MICROSERVICIO_APP_SETTINGS;
    const { codigoRespuesta, tiempoJWT } = await this.codigos.obtenetJWT({ usuario, llave });
    if (codigoRespuesta === '1' || !tiempoJWT) return false;
    sessionStorage.setItem('JWTMSC_APP_SETTINGS', tiempoJWT);
    return true;
  }

  /**
   * After a refused token: a new one, and a new home page that asks again. The options and the
   * news of one page share it. Answers false when there is no new token.
   */
  renovar(navCtrl: NavController): Promise<boolean> {
    this.renovacion ??= this.entrar()
      .then((renovada) => {
        if (renovada) void navCtrl.setRoot('InicioPage', { renovada });
        return renovada;
      })
      .catch(() => false)
      .finally(() => (this.renovacion = undefined));
    return this.renovacion;
  }
}
