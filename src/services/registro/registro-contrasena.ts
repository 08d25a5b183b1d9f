import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';

interface Registro {
  primerNombre: string;
  segundoNombre?: string;
  primerApellido?: string;
  tipoDocumentoId: Id;
  identificacion: string;
  celular: string;
  email: string;
  aceptaTerminosCondiciones: 'S';
  aceptaPoliticaTratamientoDatos: 'S';
  /** The names of the place. */
  ciudadRegistro: string;
  departamentoRegistro: string;
}

/** A new customer. Dates are "dd/MM/yyyy"; what is not known is null. */
export interface RegistroCliente extends Registro {
  segundoApellido?: string;
  fechaExpedicion: string | null;
  fechaNacimiento: string | null;
  fechaVencimientoPasaporte: string | null;
  /** Codes of the civil registry. */
  ciudadNacimiento: string | null;
  deptoNacimiento: string | null;
  /** The mobile number that becomes the wallet. */
  numero: string;
  identificadorFisico: string | undefined;
  /** The encoded PIN. */
  clave: string;
  aceptacionComercial: 'S' | 'N';
}

/** A friend for whom the customer places a bet. */
export interface TerceroApostador extends Registro {
  /** The name of the document type, of a friend that the network knows. */
  nombreDocumento?: string;
}

@Injectable({ providedIn: 'root' })
export class RegistroContrasenaProvider {
  private readonly http = inject(HttpServiceProvider);

  funConsultarParamPantallaContrasena() {
    return this.http.post<{ tituloPantalla: string }>(
      '/api/usuario/init-pantalla-contrasena-registro',
      null,
    );
  }

  funRegistrarUsuario(registro: RegistroCliente | TerceroApostador) {
    return this.http.post<{ mensaje: string }>('/api/usuario/registrar-usuario', registro);
  }

  /** Tells a friend of the bet. */
  funEnviarMensajeTexto(solicitud: { celular: string }) {
    return this.http.post('/api/usuario/enviar-mensaje-texto', solicitud);
  }
}
