import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaMensajesGiros } from 'src/services/mensajes-parametrizables';
import { AgenciaQuenda } from 'src/services/registros';
import { LugarVenta, RespuestaVenta } from 'src/services/respuesta-pantalla';

/**
 * The state of the customer's cash withdrawal. Only the first flag with "S" counts: `panRetira`
 * means that the customer can request a withdrawal, `panRetiraPen` that one is pending, `panModal`
 * that the cash has been collected.
 */
export interface EstadoRetiro {
  panRetira: 'S' | 'N';
  panRetiraPen: 'S' | 'N';
  panModal: 'S' | 'N';
  saldoActual: string | number;
  /** The app replaces "{VALOR}" in this text with `valorRetiro`. */
  mensajeUno: string;
  mensajeDos: string;
  valorRetiro: string | number;
}

/**
 * A line of the withdrawal's price: first the amount itself, then the fees. The request for the withdrawal
 * sends the whole list back unchanged.
 */
export interface ConceptoRetiro {
  valor: string | number;
}

export interface SolicitudRetiro extends LugarVenta {
  agenciaRetiro: { usuarioRetiro: string; codigoAgenciaRetiro: Id; codigoCajaAgencia: Id };
  listConceptos: ConceptoRetiro[];
  versionFront: string;
  valor: number;
  subproductoId: Id;
}

@Injectable({ providedIn: 'root' })
export class GiroRetira {
  private readonly http = inject(HttpServiceProvider);

  funRetiroProvider() {
    return this.http.post<EstadoRetiro>('/api/giros/consultar-estado-saldo-retira', {});
  }

  /** The customer can't request another withdrawal until the pending one is collected or cancelled. */
  async hayPendiente(): Promise<boolean> {
    const { panRetira, panRetiraPen } = await this.funRetiroProvider();
    return panRetira !== 'S' && panRetiraPen === 'S';
  }

  /** Returns the pending amount and the four texts of its page: the heading, the two questions and a note. */
  funMensajesRetiroPendiente() {
    return this.http.post<RespuestaMensajesGiros & { valor: string | number }>(
      '/api/giros/consulta/init-pantalla-retiro-pendiente',
      { identificacion: '7,32,9,29' },
    );
  }

  funCancelarRetiro(solicitud: { colaboradorId: Id | undefined; codigoAgencia: Id }) {
    return this.http.post<Partial<RespuestaVenta> & { mensajeRespuesta: string }>(
      '/api/giros/eliminarRetiro',
      solicitud,
    );
  }

  async funConsultarCostoEnvio(
    solicitud: AgenciaQuenda & { valor: number; colaboradorId: Id | undefined },
  ) {
    const { listConcepto } = await this.http.post<{ listConcepto?: ConceptoRetiro[] }>(
      'api/giros/consultaPlanTarifarioTarn',
      solicitud,
      { conNulos: ['listConcepto'] },
    );
    return listConcepto;
  }

  /** In the answer, `crearSolicitudRetiro` is 0 or missing if the back end has recorded the request. */
  crearSolicitudRetiro(solicitud: SolicitudRetiro) {
    return this.http.post<
      Partial<RespuestaVenta> & { crearSolicitudRetiro?: string | number; mensaje?: string }
    >('/api/giros/solicitar-retiro', solicitud);
  }

  funValidaActualizaDatosGiros() {
    return this.http.post<{ actualizarDatos: boolean }>(
      '/api/giros/validar-actualiza-datos-giro',
      {},
    );
  }
}
