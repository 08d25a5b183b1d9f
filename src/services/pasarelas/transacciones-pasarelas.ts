/**
 * The requests for payments at a gateway: top-ups of the wallet, and giros that are paid there. `wompi.ts`
 * contains the requests for Wompi.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider, OpcionesPeticion } from 'src/services/http-service';
import { LugarVenta, PuertaDatos, RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { PasarelaCompra, PasarelaContex } from './pasarelas';

export interface RespuestaPasarelas {
  /** If several gateways are active, the last one is used. */
  listadoPasarelas: { nombre: string; activo: boolean }[];
  productosActivos?: { muestraMensaje: boolean; mensaje: string };
}

/** The app's code for a payment from the wallet. The back end's list of payment methods has "*" instead. */
export const SALDO_BILLETERA = '000';

export interface MedioPago {
  /** "*" means the wallet. */
  codigoPasarela: string;
  nombre: string;
  icono: string;
  orden: number;
}

export interface RespuestaMediosPago {
  listadoMedioPago: MedioPago[];
  /** The gateway for all payment methods except the wallet. */
  pasarela: string;
}

export interface RespuestaCompraPin extends RespuestaPantalla {
  /** An earlier payment is still pending if `idTransaccion` and `autorizacion` are set and neither is "0". */
  idTransaccion?: Id;
  autorizacion?: Id;
  /** "S": the customer must enter a one-time code before the payment. */
  qnmTokenRecargaCuenta?: string;
}

export interface CompraPinPasarelaDto extends LugarVenta {
  pasarela: PasarelaCompra;
  /** Missing if the app doesn't know the customer's IP address. */
  ipAddress?: string;
  userAgent: string | undefined;
  numero: string | null;
  nombreCiudad: string | undefined;
  nombreDepartamento: string | undefined;
  direccion: string | undefined;
  valor: number;
  subproductoId: Id;
  correoElectronico?: string;
  // Only for giros that are paid at a gateway.
  indPagoDirecto?: 'S' | 'N';
  tipoTransaccion?: 'GIRO';
  // Only for PayU: the payment method, the bank and the person who pays.
  nombreVariableBusqueda?: string;
  metodoPago?: 'PSE';
  codigoInstitucional?: string;
  tipoPersona?: string;
  tipoDocumento?: string;
  nombre?: string;
  email?: string;
  identificacion?: string;
  numero_contacto?: string;
}

export interface RespuestaCompra {
  /** "FALLIDO" means that the purchase has failed, so the gateway isn't opened. */
  estado: string;
  /** The address of the gateway's page. */
  urlProcesamiento: string;
  transaccionId: Id;
}

export interface PantallaPagoPayu {
  listaParametrizables: { codigo: string; mensajes: string }[];
  listaBancos: { id: Id; description: string; pseCode: string }[];
  listaTipoPersonas: { id: Id; nombre: string; codigoPayu: string }[];
  listaTipoDocumentos: TipoDocumentoPayu[];
}

export interface TipoDocumentoPayu {
  id: Id;
  codigoPayu: string;
  descripcionpayu: string;
  minValue: string | number;
  maxValue: string | number;
}

/** The data of a payment, as the receipt shows it. */
export interface TransaccionPasarela {
  saldoActual: string | number;
  /** Missing if the gateway doesn't report it. */
  estado?: string;
  // Not every gateway sends these fields.
  codigoRazon?: string;
  razonSocial?: string;
  fechaHoraTr?: string;
  referencia?: string;
  moneda?: string;
  valor?: string | number;
  iva?: string;
  /** The text below the receipt. */
  consulta?: string;
  mensajePendiente?: string;
}

export interface TransaccionPayu extends TransaccionPasarela {
  urlProcesamiento: string;
  motivo: string;
  franquicia: string;
  banco: string;
  autorizacion: string;
  recibo: string;
  descripcion: string;
}

export interface TransaccionP2p extends TransaccionPayu {
  nit: string;
  ipAddress: string;
  cliente: string;
  email: string;
}

export interface TransaccionGlic extends TransaccionPasarela {
  nit: string;
  cliente: string;
  email: string;
}

/** Ties a payment to the giro that was sent after its approval. */
export interface RegistroPagoDirecto extends LugarVenta {
  transaccionIdPasarela: Id;
  transaccionIdOrigen: Id;
  subProductoId: Id;
}

export interface TransaccionCompraPin {
  transaccionId: Id;
  fecha: string;
  hora: string;
  estado: string;
  valor: string | number;
}

export interface RespuestaGlic extends PuertaDatos {
  saldoActual: string | number;
  colaborador: { propietarioSistemaId: Id; ciudadId: Id; departamentoId: Id };
  /** "S": the customer must enter a one-time code before the payment. */
  qnmTokenRecargaCuenta?: string;
}

export interface RecargaSaldoGlicDto extends LugarVenta {
  pasarela: 'GLIC';
  medioPago: 'DEBITO' | 'CREDITO' | 'PSE';
  valor: number;
  subproductoId: Id;
  direccionIp?: string;
}

/** The fields of GLIC's form, and the keys for this payment. This record must never be stored. */
export interface FormularioPagoGlic {
  [campo: string]: string;
  url: string;
  publicKey: string;
  privateKey: string;
  invoiceNumber: string;
  customerName: string;
}

export interface RespuestaPasarelaHibrida {
  topeMinimo: string | number;
  topeMaximo: string | number;
  mediosPago: Omit<MedioPago, 'orden'>[];
  /** If `icono` is "*", the link is shown as text. */
  mensajesParametrizables: { texto: string; icono: string; links: { link: string } }[];
  /** `pasarela` is the gateway for payment methods that don't have their own. */
  glicResponse: RespuestaGlic & { pasarela: PasarelaContex };
}

@Injectable({ providedIn: 'root' })
export class TransaccionesPasarelas {
  private readonly http = inject(HttpServiceProvider);

  funConsultarPasarela(lugar: { departamento: string; ciudad: string }) {
    return this.http.post<RespuestaPasarelas>('/api/gateway-payment/check-gateways', lugar);
  }

  funConsultarMetodoPagoDirecto() {
    return this.http.post<RespuestaMediosPago>('/api/gateway-payment/medio-pago-directo', {});
  }

  /** Null values are kept, because a `proveedorId` of `null` means that this service isn't available. */
  funAbrirPantallaCompraPin(lugar: Lugar) {
    return this.http.post<RespuestaCompraPin>('/api/gateway-payment/open-screen-buy-pin', lugar, {
      conNulos: true,
    });
  }

  funCompraPinPasarelaP2P(compra: CompraPinPasarelaDto) {
    return this.http.post<RespuestaCompra>('/api/gateway-payment/buy-pin', compra, {
      iniciaPago: true,
    });
  }

  funCompraPinPasarela(compra: CompraPinPasarelaDto) {
    return this.http.post<RespuestaCompra>('/api/gateway-payment/buy-pin-gateway', compra, {
      iniciaPago: true,
    });
  }

  funConsultaInfoPantallaPasarela() {
    return this.http.post<PantallaPagoPayu>('/api/payu/abrir-pantalla-pago-payu', {});
  }

  /** If this request succeeds, the top-up can continue. */
  funConsultaEstadoTransaccion(solicitud: { montoRecargar: number }) {
    return this.http.post('/api/payu/estado-transaccion-payu', solicitud);
  }

  funConsultaInfoPagoPasarela(solicitud: { idTransaccion: Id }, opciones?: OpcionesPeticion) {
    return this.http.post<TransaccionPayu>('/api/payu/query-transaction-payu', solicitud, opciones);
  }

  funConsultaInfoPagoPasarelaP2P(solicitud: { idTransaccion: Id }, opciones?: OpcionesPeticion) {
    return this.http.post<TransaccionP2p>(
      '/api/gateway-payment/query-transaction',
      solicitud,
      opciones,
    );
  }

  funConsultaInfoPagoDirectoPasarela(
    solicitud: { transaccionIdPasarela: Id },
    opciones?: OpcionesPeticion,
  ) {
    return this.http.post<{ estado: string; saldoBilletera: string | number }>(
      '/api/gateway-payment/get-transaction-state-payment',
      solicitud,
      opciones,
    );
  }

  funRegistrarPagoDirecto(pago: RegistroPagoDirecto) {
    return this.http.post('/api/gateway-payment/insert-direct-payment', pago);
  }

  funEnviarNotifGiroSinConcluir(
    solicitud: { transaccionIdPasarela: Id },
    opciones?: OpcionesPeticion,
  ) {
    return this.http.post('/api/gateway-payment/comprobante-no-giro', solicitud, opciones);
  }

  funConsultarUltimasTrCompraPin() {
    return this.http.post<{ listaTransacciones?: TransaccionCompraPin[] }>(
      '/api/gateway-payment/last-transactions',
      null,
    );
  }

  funInicializarPasarelaGlic(lugar: Lugar) {
    return this.http.post<RespuestaGlic>('/api/glic/inicializar-pasarela', lugar);
  }

  funRecargaSalgoGlic(recarga: RecargaSaldoGlicDto) {
    return this.http.post<FormularioPagoGlic>('/api/glic/recargar-saldo', recarga, {
      iniciaPago: true,
    });
  }

  funRecargaSalgoGlicPse(recarga: RecargaSaldoGlicDto) {
    return this.http.post<FormularioPagoGlic>('/api/glic/recargar-saldo-pse', recarga, {
      iniciaPago: true,
    });
  }

  /** Forwards the answer that GLIC has written into the return address. */
  funNotificacionGlic(
    solicitud: { listaParametrosNotificacion: { paramName: string; paramValue: string }[] },
    opciones?: OpcionesPeticion,
  ) {
    return this.http.post('/api/glic/notificacion', solicitud, opciones);
  }

  funConsultarTransaccionGlic(solicitud: { idTransaccion: Id }, opciones?: OpcionesPeticion) {
    return this.http.post<TransaccionGlic>(
      '/api/glic/consulta-transaccion-id',
      solicitud,
      opciones,
    );
  }

  funInicializarPasarelaHibrida(lugar: Lugar) {
    return this.http.post<RespuestaPasarelaHibrida>('/api/medios-pago/inicializar', lugar);
  }
}
