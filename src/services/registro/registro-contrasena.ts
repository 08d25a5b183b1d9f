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
  /** The names of the city and the department, not their ids. */
  ciudadRegistro: string;
  departamentoRegistro: string;
}

/** A new customer. Dates have the form "dd/MM/yyyy". An unknown date or birthplace is null. */
export interface RegistroCliente extends Registro {
  segundoApellido?: string;
  fechaExpedicion: string | null;
  fechaNacimiento: string | null;
  fechaVencimientoPasaporte: string | null;
  /** The codes of the civil registry, not the ids of the places. */
  ciudadNacimiento: string | null;
  deptoNacimiento: string | null;
  /** The mobile number of the new wallet. */
  numero: string;
  identificadorFisico: string | undefined;
  /** The encoded PIN, as `getContrasena` returns it. */
  clave: string;
  aceptacionComercial: 'S' | 'N';
}

export interface TerceroApostador extends Registro {
  /** The name of the document type. Only for a friend whom the back end already knows. */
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

  /** Sends a text message to the friend for whom the customer bets. */
  funEnviarMensajeTexto(solicitud: { celular: string }) {
    return this.http.post('/api/usuario/enviar-mensaje-texto', solicitud);
  }
}
