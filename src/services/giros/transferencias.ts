import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { MensajeParametrizable } from 'src/services/mensajes-parametrizables';
import { AgenciaQuenda, IdNombre } from 'src/services/registros';
import { Concepto } from './giro';
import { InformacionPendiente } from './solicitud-giro';
import { SolicitudConceptos } from './valor-giro';

export interface TipoDocumentoTransferencia extends IdNombre {
  codigoQuenda: string;
}

export interface RespuestaTransferencia {
  listadoTiposDocumento: TipoDocumentoTransferencia[];
  agenciaQuenda: AgenciaQuenda;
  listadoMensajes: MensajeParametrizable[];
}

/** Who is to receive a postal transfer. */
export interface BeneficiarioTransferencia {
  tipoIdentificacion: Id;
  strIdentificacion: string;
  listaTiposDocumentoSel: TipoDocumentoTransferencia;
}

export interface BeneficiarioValor {
  /** "1" may receive the amount, "2" may not. */
  codigoSalida: Id;
  primerNombre: string;
  /** "*" when there is none. */
  segundoNombre?: string | null;
  identificacion: string;
  usuarioId: Id;
  mensaje: string;
}

/** Transfers between wallets, and postal transfers. */
@Injectable({ providedIn: 'root' })
export class TransferenciasProvider {
  private readonly http = inject(HttpServiceProvider);

  funInformacionDestino(solicitud: { billeteraDestino: string }) {
    return this.http.post<{
      nombre: string;
      apellido: string;
      segundoApellido?: string | null;
      costoTransaccion?: string | number;
    }>('/api/transferencia/consultar-billetera-destino', solicitud);
  }

  initPantallaTransferencia(solicitud: {
    nombreDepartamento: string | undefined;
    nombreCiudad: string | undefined;
    identificadorMensajes: string;
  }) {
    return this.http.post<RespuestaTransferencia>(
      'api/giros/initPantallaTransferencia',
      solicitud,
      { conNulos: ['agenciaQuenda', 'listadoTiposDocumento'] },
    );
  }

  /** `respuesta` "0" with the message "OK": a transfer can be sent; "1": only a giro can. */
  validarBeneficiario(solicitud: BeneficiarioTransferencia) {
    return this.http.post<{ respuesta: Id; mensaje: string }>(
      '/api/giros/validarBeneficiario',
      solicitud,
    );
  }

  validarBeneficiarioValor(solicitud: {
    tipoIdentificacion: Id;
    identificacion: string;
    valorATransferir: string;
  }) {
    return this.http.post<BeneficiarioValor>('/api/giros/validarBeneficiarioValor', solicitud);
  }

  /** `valorTransferencia` is the total, a text with decimals. */
  consultaconsultaPlanTarifario(solicitud: SolicitudConceptos) {
    return this.http.post<{ valorTransferencia?: string; listConceptos?: Concepto[] }>(
      '/api/giros/consultarValorTransferencia',
      solicitud,
      { conNulos: ['listConceptos'] },
    );
  }

  /** The declarations of a giro that waits for its payment at a gateway. */
  funEnviarInfoGiroPendiente(solicitud: InformacionPendiente) {
    return this.http.post('/api/giros/enviar-info-pendiente', solicitud);
  }
}
