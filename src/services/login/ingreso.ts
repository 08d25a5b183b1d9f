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

/** Steps that log-in, sign-up, the move of a wallet and the recovery of a PIN have in common. */
@Injectable({ providedIn: 'root' })
export class Ingreso {
  private readonly cerrarSesionProvider = inject(CerrarSesionProvider);
  private readonly loginProvider = inject(LoginProvider);
  private readonly sesionAppSettings = inject(SesionAppSettings);

  /** Gets the token of a customer who can't log in yet. */
  async pedirFichaTemporal(dispositivo: Dispositivo): Promise<void> {
    guardarFicha((await this.loginProvider.funAutenticarUsuarioTemp(dispositivo)).jwt);
  }

  /** A number signs up on this device. Whoever was logged in here leaves by it. */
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

  /** The last step of a log-in: without the app-settings service there is no home page. */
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

  /** A wrong PIN leaves the customer where he is, unless it was the last attempt. */
  avisarBloqueo(pagina: PaginaBase, { intentosRestantes, mensaje }: RespuestaLogin): void {
    if (Number(intentosRestantes) !== 0) return;
    void pagina.navCtrl.setRoot('IngresarNumeroPage');
    void pagina.alertaProvider.error({ mensaje });
  }

  /**
   * A sign-up, a move or a new PIN can't be asked for twice. When the answer is lost, only
   * logging in tells whether it was done: the customer is told so above the number page.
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

/** The app-settings service tells its failures in a field of its own, if it tells them. */
function textoDe(fallo: FalloHttp): string {
  const { message } = (fallo.error ?? {}) as { message?: string };
  return message || clasificarFallo(fallo, () => undefined).error.mensaje;
}
