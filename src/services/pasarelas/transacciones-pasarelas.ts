/** Payments through a gateway: top-ups of the wallet, and giros paid directly. */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider, OpcionesPeticion } from 'src/services/http-service';
import { LugarVenta, PuertaDatos, RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { PasarelaCompra, PasarelaContex } from './pasarelas';

export interface RespuestaPasarelas {
  /** The last active one counts. */
  listadoPasarelas: { nombre: string; activo: boolean }[];
  productosActivos?: { muestraMensaje: boolean; mensaje: string };
}

/** The means that stands for the wallet's balance; any other one is a gateway. */
export const SALDO_BILLETERA = '000';

export interface MedioPago {
  /** "*" is the balance of the wallet. */
  codigoPasarela: string;
  nombre: string;
  icono: string;
  orden: number;
}

export interface RespuestaMediosPago {
  listadoMedioPago: MedioPago[];
  /** The gateway of the means that are not the balance. */
  pasarela: string;
}

export interface RespuestaCompraPin extends RespuestaPantalla {
  /** Both set and neither "0": a payment is still pending. */
  idTransaccion?: Id;
  autorizacion?: Id;
  /** "S": a one-time code comes before the payment. */
  qnmTokenRecargaCuenta?: string;
}

export interface CompraPinPasarelaDto extends LugarVenta {
  pasarela: PasarelaCompra;
  /** Absent until it has been looked up. */
  ipAddress?: string;
  userAgent: string | undefined;
  numero: string | null;
  nombreCiudad: string | undefined;
  nombreDepartamento: string | undefined;
  direccion: string | undefined;
  valor: number;
  subproductoId: Id;
  correoElectronico?: string;
  // A giro paid directly.
  indPagoDirecto?: 'S' | 'N';
  tipoTransaccion?: 'GIRO';
  // PayU, with the payer's data.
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
  /** "FALLIDO": there is nothing to pay. */
  estado: string;
  /** The gateway's page. */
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

/** What a gateway tells of a payment, as text to show. */
export interface TransaccionPasarela {
  saldoActual: string | number;
  /** Nothing where the gateway doesn't tell. */
  estado?: string;
  // Each gateway leaves out some of these.
  codigoRazon?: string;
  razonSocial?: string;
  fechaHoraTr?: string;
  referencia?: string;
  moneda?: string;
  valor?: string | number;
  iva?: string;
  /** The text under the receipt. */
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
  /** "S": a one-time code comes before the payment. */
  qnmTokenRecargaCuenta?: string;
}

export interface RecargaSaldoGlicDto extends LugarVenta {
  pasarela: 'GLIC';
  medioPago: 'DEBITO' | 'CREDITO' | 'PSE';
  valor: number;
  subproductoId: Id;
  direccionIp?: string;
}

/** The gateway's form, by the names of its fields, with the keys of this one payment. Never stored. */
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
  /** `icono` "*" is a link of text. */
  mensajesParametrizables: { texto: string; icono: string; links: { link: string } }[];
  /** The gateway behind the means that have none of their own. */
  glicResponse: RespuestaGlic & { pasarela: PasarelaContex };
}

/** What the gateways are asked, each through the back end. */
@Injectable({ providedIn: 'root' })
export class TransaccionesPasarelas {
  private readonly http = inject(HttpServiceProvider);

  funConsultarPasarela(lugar: { departamento: string; ciudad: string }) {
    return this.http.post<RespuestaPasarelas>('/api/gateway-payment/check-gateways', lugar);
  }

  funConsultarMetodoPagoDirecto() {
    return this.http.post<RespuestaMediosPago>('/api/gateway-payment/medio-pago-directo', {});
  }

  /** A `proveedorId` of null: the customer does not have this service. */
  funAbrirPantallaCompraPin(lugar: Lugar) {
    return this.http.post<RespuestaCompraPin>('/api/gateway-payment/open-screen-buy-pin', lugar, {
      conNulos: true,
    });
  }

  funCompraPinPasarelaP2P(compra: CompraPinPasarelaDto) {
    return this.http.post<RespuestaCompra>('/api/gateway-payment/buy-pin', compra);
  }

  funCompraPinPasarela(compra: CompraPinPasarelaDto) {
    return this.http.post<RespuestaCompra>('/api/gateway-payment/buy-pin-gateway', compra);
  }

  funConsultaInfoPantallaPasarela() {
    return this.http.post<PantallaPagoPayu>('/api/payu/abrir-pantalla-pago-payu', {});
  }

  /** Success lets the top-up go on. */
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
    return this.http.post<FormularioPagoGlic>('/api/glic/recargar-saldo', recarga);
  }

  funRecargaSalgoGlicPse(recarga: RecargaSaldoGlicDto) {
    return this.http.post<FormularioPagoGlic>('/api/glic/recargar-saldo-pse', recarga);
  }

  /** Passes on what the gateway wrote into the return address. */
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
