/*
 * Asks the back end about giros that have been sent: a sender's giros within a date range, the
 * details of one, and whether its beneficiary can be changed. Each method posts the caller's
 * request as it stands and handles no failure itself, so that is left to the caller.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { SolicitudValidacion } from './cambio-beneficiario';
import { DetalleGiro, SolicitudDetalle } from './detalle-giro';

export interface GiroHistorico {
  fechaOperacion: string;
  pin: string;
  valor: string | number;
  estado: string;
}

/** Requests about sent giros. */
@Injectable({ providedIn: 'root' })
export class HistoricoGiroProvider {
  private readonly http = inject(HttpServiceProvider);

  funConsultaHistoricoGiros(solicitud: {
    fechaInicial: string;
    fechaFinal: string;
    codigoAgencia: Id;
    colaboradorId: Id;
    usuarioAgencia: string;
    tipoIdentificacionRemitente: Id;
    identificacionRemitente: string;
  }) {
    // `historicoGiros` is optional, so the caller must cope with an answer that has no list at
    // all.
    return this.http.post<{ historicoGiros?: GiroHistorico[] }>(
      '/api/giros/consulta/consulta-historico-giros',
      solicitud,
    );
  }

  funConsultaDetalleGiro(solicitud: SolicitudDetalle) {
    return this.http.post<DetalleGiro>('/api/giros/consulta/consulta-detalle-giro', solicitud);
  }

  funValidarGiroCambioBeneficiario(solicitud: SolicitudValidacion) {
    return this.http.post<{ valido?: boolean }>(
      '/api/giros/consulta/validar-giro-cambio-beneficiario',
      solicitud,
    );
  }
}
