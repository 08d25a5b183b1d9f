import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { LugarVenta, RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { AgenciaConsulta, DetalleGiro, GiroListado, SolicitudDetalle } from './detalle-giro';

interface NombresLugar {
  departamento: string;
  ciudad: string;
}

/** Whose giros are asked for, and under which agency. */
export interface AperturaCobro extends RespuestaPantalla, AgenciaConsulta {
  colaboradorId: Id;
  /** The customer's own document. */
  tipoIdentificacionUsuario: string;
  identificacionUusario: string;
}

export interface GiroRecibido {
  remitente: string;
  pin: string;
  valor: string | number;
  estado: string;
}

/** The days between which giros were listed, "dd-MM-yyyy". */
export interface DiasConsulta {
  fechaIni: string;
  fechaFin: string;
}

/** What the list hands to the detail of a received giro. */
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

/** Received giros. */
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

  /** Pays a giro into the customer's wallet. */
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

  /** Whether the network's registry knows the customer. */
  funExisteCuentaTarn(lugar: NombresLugar) {
    return this.http.post<{ estaRegistrado: boolean; mensaje: string }>(
      'api/giros/deposito/existe-cuenta-tarn',
      lugar,
    );
  }

  /**
   * "S": received giros go into the wallet by themselves. "N": they wait until the customer
   * collects them. "*": the customer has never chosen.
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
