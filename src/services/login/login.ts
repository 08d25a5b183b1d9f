import { inject, Injectable } from '@angular/core';
import ajustes from 'ajustes';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { Dispositivo } from 'src/services/registros';

/** The request of `funLogin` and of `funAutenticarUsuario`. `clave` is the encoded PIN. */
export interface SolicitudLogin extends Dispositivo, Lugar {
  clave: string;
  versionFrontEnd: string;
}

export interface RespuestaLogin {
  loginExitoso?: boolean;
  /** 0 means that the wallet is blocked now. `mensaje` then explains this to the customer. */
  intentosRestantes?: number | string;
  mensaje?: string;
}

export interface SolicitudBilletera {
  numero: string;
  identificadorFisico: string | undefined;
  esNativo: boolean;
}

export interface SolicitudCorreo extends Dispositivo {
  /** In lower case. */
  correoElectronico: string;
  enviaAlertas?: 'N';
}

export const CORREO_INCORRECTO = {
  titulo: '¡Correo Incorrecto!',
  mensaje: 'El correo ingresado no corresponde al asociado a la cuenta. Intenta nuevamente.',
};

@Injectable({ providedIn: 'root' })
export class LoginProvider {
  private readonly http = inject(HttpServiceProvider);

  /** The setting `CAMPO_NATIVO` contains the back end's name for the field `esNativo`. */
  funValidarBilletera({ esNativo, ...solicitud }: SolicitudBilletera) {
    return this.http.post<{ existeBilletera?: boolean }>('/api/billetera/validar-billetera-crypt', {
      ...solicitud,
      [ajustes.CAMPO_NATIVO]: esNativo,
    });
  }

  funLogin(solicitud: SolicitudLogin) {
    return this.http.post<RespuestaLogin & { dispositivoRegistrado?: boolean }>(
      '/api/billetera/login',
      solicitud,
    );
  }

  funValidarLogin(solicitud: { numero: string; clave: string }) {
    return this.http.post<RespuestaLogin>('/api/billetera/validar-login', solicitud);
  }

  /** `clienteTimeOut` is in seconds. */
  funAutenticarUsuario(solicitud: SolicitudLogin) {
    return this.http.post<{ jwt: string; clienteTimeOut?: number }>(
      '/api/autenticacion',
      solicitud,
    );
  }

  /** Returns a session token for a customer who can't log in yet. */
  funAutenticarUsuarioTemp(dispositivo: Dispositivo) {
    return this.http.post<{ jwt: string }>('/api/autenticacion-token', dispositivo);
  }

  funCambiarBilletera(solicitud: { numeroNuevo: string; identificadorFisico: string | undefined }) {
    return this.http.post('/api/billetera/cambiar-billetera', solicitud);
  }

  funObtenerIndicioCorreo(solicitud: { numero: string | undefined }) {
    return this.http.post<{ indicioCorreo: string }>('/api/usuario/indicio-correo', solicitud);
  }

  /** `estado` true in the answer means that the e-mail address belongs to the wallet. */
  funValidarCorreoUsuario(solicitud: SolicitudCorreo) {
    return this.http.post<{ estado?: boolean }>('/api/usuario/valida-correo-usuario', solicitud);
  }

  funGuardarNuevaContrasena(solicitud: { numeroBilletera: string; nuevaContrasena: string }) {
    return this.http.post<{ estadoCambioContrasena?: boolean }>(
      '/api/billetera/recuperar-contrasena',
      solicitud,
    );
  }
}
