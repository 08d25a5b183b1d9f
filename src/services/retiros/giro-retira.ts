import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaMensajesGiros } from 'src/services/mensajes-parametrizables';
import { AgenciaQuenda } from 'src/services/registros';
import { LugarVenta, RespuestaVenta } from 'src/services/respuesta-pantalla';

/** The state of the customer's cash withdrawal: at most one of the three flags counts, in this order. */
export interface EstadoRetiro {
  panRetira: 'S' | 'N';
  panRetiraPen: 'S' | 'N';
  panModal: 'S' | 'N';
  saldoActual: string | number;
  /** Holds the place "{VALOR}" for `valorRetiro`. */
  mensajeUno: string;
  mensajeDos: string;
  valorRetiro: string | number;
}

/** One line of a tariff; the list goes back with the request as it came. */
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

/** Cash withdrawals at an agency, and the data check that the giros share with them. */
@Injectable({ providedIn: 'root' })
export class GiroRetira {
  private readonly http = inject(HttpServiceProvider);

  funRetiroProvider() {
    return this.http.post<EstadoRetiro>('/api/giros/consultar-estado-saldo-retira', {});
  }

  /** Until what was asked for has been collected, or called off, no more can be. */
  async hayPendiente(): Promise<boolean> {
    const { panRetira, panRetiraPen } = await this.funRetiroProvider();
    return panRetira !== 'S' && panRetiraPen === 'S';
  }

  /** The amount that waits to be collected and the four texts of its page, in the page's order. */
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

  /** `crearSolicitudRetiro` tells whether the request was recorded: 0, or nothing, is a yes. */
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
