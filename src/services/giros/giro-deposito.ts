import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { LugarVenta, RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { AgenciaConsulta, DetalleGiro, GiroListado, SolicitudDetalle } from './detalle-giro';

interface NombresLugar {
  departamento: string;
  ciudad: string;
}

/**
 * The answer to the opening request. It contains the customer's document and the agency for the next
 * requests.
 */
export interface AperturaCobro extends RespuestaPantalla, AgenciaConsulta {
  colaboradorId: Id;
  tipoIdentificacionUsuario: string;
  identificacionUusario: string;
}

export interface GiroRecibido {
  remitente: string;
  pin: string;
  valor: string | number;
  estado: string;
}

/** The first and the last day of the list, as "dd-MM-yyyy". */
export interface DiasConsulta {
  fechaIni: string;
  fechaFin: string;
}

/** The list passes this record to the page that shows one received giro. */
export interface GiroPorCobrar extends GiroListado, DiasConsulta {
  identificacion: string;
  tipoDocumentoRemitente: string;
  nombreRemitente: string;
  valor: string | number;
}

export interface SolicitudCobro extends LugarVenta, DiasConsulta {
  numeroPin: string;
  valor: string | number;
  subproductoId: number;
}

/** Requests about received giros. */
@Injectable({ providedIn: 'root' })
export class GiroDepositoProvider {
  private readonly http = inject(HttpServiceProvider);

  abrirPantallaCobraTusGiros(lugar: NombresLugar) {
    return this.http.post<AperturaCobro>('api/giros/deposito/init-cobra-tus-giros', lugar);
  }

  funConsultarGiroRango(solicitud: {
    fechaInicial: string;
    fechaFinal: string;
    colaboradorId: Id;
    tipoIdentificacionRemitente: string;
    identificacionRemitente: string;
  }) {
    return this.http.post<{ historicoGiros?: GiroRecibido[] | null }>(
      'api/giros/consulta/consultar-giros-rango',
      solicitud,
    );
  }

  funConsultaDetalleGiro(solicitud: SolicitudDetalle) {
    return this.http.post<DetalleGiro>('/api/giros/consulta/consulta-detalle-giro', solicitud);
  }

  /** Pays a received giro into the customer's wallet. */
  funRealizarPagoGiro(solicitud: SolicitudCobro) {
    return this.http.post<{
      transaccionId: Id;
      pin: string;
      valor: string | number;
      nuevoSaldo: string | number;
    }>('api/giros/deposito/registra-giro-multiple', solicitud);
  }

  funAbrirPantallaGiroDeposito(solicitud: {
    nombreDepartamento: string;
    nombreCiudad: string;
    identificadorMensajes: string;
  }) {
    return this.http.post<RespuestaPantalla>('/api/giros/initPantallaGiroDeposito', solicitud);
  }

  /** Checks whether the giro registry knows the customer. */
  funExisteCuentaTarn(lugar: NombresLugar) {
    return this.http.post<{ estaRegistrado: boolean; mensaje: string }>(
      'api/giros/deposito/existe-cuenta-tarn',
      lugar,
    );
  }

  /**
   * "S": received giros are paid into the wallet automatically. "N": the customer must collect them. "*": the
   * customer has never chosen.
   */
  funConsultarEstado(solicitud: { numero: string | undefined }) {
    return this.http.post<{ estadoPagoAutomatico: string }>(
      'api/billetera/estado-pago-automatico',
      solicitud,
    );
  }

  funActualizarEstado(solicitud: { estado: 'S' | 'N' }) {
    return this.http.post<{ message: string }>('api/billetera/actualizar-estado', solicitud);
  }
}
