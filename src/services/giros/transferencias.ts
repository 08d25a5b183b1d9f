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

export interface BeneficiarioTransferencia {
  tipoIdentificacion: Id;
  strIdentificacion: string;
  listaTiposDocumentoSel: TipoDocumentoTransferencia;
}

export interface BeneficiarioValor {
  /** "1": the beneficiary can receive the amount. "2": the beneficiary can't receive it. */
  codigoSalida: Id;
  primerNombre: string;
  /** "*" if the person has no second name. */
  segundoNombre?: string | null;
  identificacion: string;
  usuarioId: Id;
  mensaje: string;
}

/** Requests for transfers between wallets and for postal transfers. */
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

  /**
   * `respuesta` is "0", with the message "OK", if the beneficiary can receive a transfer. With "1", the
   * customer can only send a giro.
   */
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

  /** `valorTransferencia` is the total with decimals, for example "24500.0". */
  consultaconsultaPlanTarifario(solicitud: SolicitudConceptos) {
    return this.http.post<{ valorTransferencia?: string; listConceptos?: Concepto[] }>(
      '/api/giros/consultarValorTransferencia',
      solicitud,
      { conNulos: ['listConceptos'] },
    );
  }

  /** Submits the declarations and the beneficiary's data before the customer pays a giro at a gateway. */
  funEnviarInfoGiroPendiente(solicitud: InformacionPendiente) {
    return this.http.post('/api/giros/enviar-info-pendiente', solicitud);
  }
}
