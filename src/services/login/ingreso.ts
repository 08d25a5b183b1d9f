import { inject, Injectable } from '@angular/core';
import { LINEA_GRATUITA } from 'src/nucleo/conexiones';
import { write } from 'src/nucleo/contex';
import { guardarFicha, haySesion } from 'src/nucleo/sesion';
import { Parametros } from 'src/plataforma/vistas';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { SesionAppSettings } from 'src/services/inicio/sesion-app-settings';
import type { PaginaBase, TrasFallo } from 'src/services/pagina-base';
import { Dispositivo, dispositivoActual } from 'src/services/registros';
import { clasificarFallo, FalloHttp, quedoSinRespuesta } from 'src/services/respuesta-error';
import { LoginProvider, RespuestaLogin } from './login';

/**
 * Steps that several flows share: the log-in, the sign-up, the PIN recovery and the move of a
 * wallet to another number.
 */
@Injectable({ providedIn: 'root' })
export class Ingreso {
  private readonly cerrarSesionProvider = inject(CerrarSesionProvider);
  private readonly loginProvider = inject(LoginProvider);
  private readonly sesionAppSettings = inject(SesionAppSettings);

  /** Gets a session token for a customer who can't log in yet. */
  async pedirFichaTemporal(dispositivo: Dispositivo): Promise<void> {
    guardarFicha((await this.loginProvider.funAutenticarUsuarioTemp(dispositivo)).jwt);
  }

  /**
   * Starts the sign-up of a new number on this device. If a customer is still logged in, that session ends.
   */
  async empezarRegistro(numero: string): Promise<void> {
    const dispositivo = { ...dispositivoActual(), numero };
    const { jwt } = await this.loginProvider.funAutenticarUsuarioTemp(dispositivo);
    if (haySesion()) {
      this.cerrarSesionProvider.despedirse();
      this.cerrarSesionProvider.olvidar();
    }
    sessionStorage.setItem('numero', numero);
    write('numero', numero);
    guardarFicha(jwt);
  }

  /**
   * The last step of a log-in, and of the confirmation of a device or a number. The home page gets its options
   * from the app-settings service, so the customer can't continue without a token for that service.
   */
  async abrirDestino(pagina: PaginaBase, destino: string, parametros?: Parametros): Promise<void> {
    try {
      if (await this.sesionAppSettings.entrar()) {
        void pagina.navCtrl.setRoot(destino, parametros);
        return;
      }
    } catch (fallo) {
      const alIrse = () => void this.cerrarSesionProvider.funCerrarSesion();
      return void pagina.alertaProvider.informacion({
        mensaje: textoDe(fallo as FalloHttp),
        alIrse,
      });
    }
    void pagina.alertaProvider.informacion({
      mensaje: `No ha sido posible completar la acción, por favor comunícate a la linea de atención nacional gratuita ${LINEA_GRATUITA}.`,
    });
  }

  /** Only the last wrong PIN blocks the wallet. After it, the customer must leave the page. */
  avisarBloqueo(pagina: PaginaBase, { intentosRestantes, mensaje }: RespuestaLogin): void {
    if (Number(intentosRestantes) !== 0) return;
    void pagina.navCtrl.setRoot('IngresarNumeroPage');
    void pagina.alertaProvider.error({ mensaje });
  }

  /**
   * A sign-up, the move of a wallet and a new PIN can't be requested twice. Without an answer, only
   * a log-in shows whether the request worked, so `IngresarNumeroPage` opens and a notice explains
   * why.
   */
  contarFallo(pagina: PaginaBase, fallo: unknown, hecho: string, tras?: TrasFallo): void {
    if (!quedoSinRespuesta(fallo)) return pagina.mostrarFallo(fallo, tras);
    pagina.mostrarFallo(fallo, {
      sinValidar: true,
      texto: `No pudimos confirmar si ${hecho}. Ingresa con tu número para comprobarlo.`,
      enSeguida: () => this.cerrarSesionProvider.funCerrarSesion(),
    });
  }

  async abrirRecuperacion(pagina: PaginaBase, infoBilletera: Dispositivo): Promise<void> {
    try {
      const { numero } = infoBilletera;
      const { indicioCorreo } = await this.loginProvider.funObtenerIndicioCorreo({ numero });
      void pagina.navCtrl.push('RecuperarContrasenaPage', { indicioCorreo, infoBilletera });
    } catch (fallo) {
      pagina.mostrarFallo(fallo);
    }
  }
}

/** The app-settings service returns its error text in `message`, but the text may be missing. */
function textoDe(fallo: FalloHttp): string {
  const { message } = (fallo.error ?? {}) as { message?: string };
  return message || clasificarFallo(fallo, () => undefined).error.mensaje;
}
