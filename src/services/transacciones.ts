/*
 * Gives the screens a typed method for each back-end request about top-ups, packages, transfers,
 * giros, wallet movements, payment gateways, bets and lottery results. A method hands its body to
 * the shared HTTP service and returns that result as it is, without waiting or catching, so
 * failures reach the caller. The type argument is a compile-time promise about the response and
 * checks nothing at run time. The class keeps no state between calls, so the caller decides their
 * order. `funRealizarRecargaPaquete` is the one method that rewrites a value before sending it.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import {
  CompraPinPasarelaDto,
  FormularioPagoGlic,
  PagoDirecto,
  PantallaPagoPayu,
  RecargaSaldoGlicDto,
  RespuestaCompra,
  RespuestaCompraPin,
  RespuestaGlic,
  RespuestaMediosPago,
  RespuestaPasarelaHibrida,
  RespuestaPasarelas,
  TransaccionCompraPin,
  TransaccionGlic,
  TransaccionP2p,
  TransaccionPayu,
} from './compra-pin/transacciones-pasarelas';
import { reemplazarCaracter } from './formatos';
import { Lugar } from './georreferenciacion';
import {
  RespuestaGiros,
  RespuestaHistoricoGiros,
  RespuestaTerminos,
} from './giros/transacciones-giros';
import { HttpServiceProvider, OpcionesPeticion } from './http-service';
import {
  DetalleMovimiento,
  InfoMovimiento,
  Movimiento,
  ReenvioComprobante,
} from './movimientos/transacciones-movimientos';
import {
  ConsultaOperador,
  ConsultaPaquetes,
  DetalleOperador,
  ProductoJugalia,
  RespuestaConsultaPaquetes,
  RespuestaPaquete,
  RespuestaRecarga,
  ServiciosPaquete,
  ServiciosRecarga,
  VentaJugalia,
  VentaPaquete,
  VentaRecarga,
} from './recargas/transacciones-recargas';
import { PuertaDatos, RespuestaPantalla, RespuestaVenta } from './respuesta-pantalla';

/**
 * The list is optional, so a response without it must be handled like one without results.
 */
export interface RespuestaResultados extends RespuestaPantalla {
  listaResultadosLoteriasResponseDto?: ResultadosDia[];
}

/**
 * Days are numbered from 1, while `Date.getDay()` starts at 0 for Sunday. Saturday is 6 there and
 * 6 + 1 = 7 here. Without the shift, Sunday's 0 would be taken for today.
 */
export interface ResultadosDia {
  /** 0 is today, 1 Sunday, 7 Saturday. */
  dia: Id;
  /** Absent before the day's draws. */
  resultados?: { loteriaNom: string; resultado: string }[];
}

/** The person, the agency and the photo go back with the giro. */
const APERTURA_GIROS = { conNulos: ['tercero', 'agenciaQuenda', 'enrolamientoUsuario'] };

/** What the home options, the transactions page and the features behind them ask the back end. */
@Injectable({ providedIn: 'root' })
export class TransaccionesProvider {
  /**
   * `inject` works only while Angular is creating the object, which is when field initialisers
   * run. Moving this call into a method would throw.
   */
  private readonly http = inject(HttpServiceProvider);

  // Mobile top-ups and data packages

  funAbrirPantallaRecarga(lugar: Lugar) {
    return this.http.post<RespuestaRecarga>('/api/recarga/abrir-pantalla-recarga', lugar);
  }

  funAbrirPantallaPaquete(lugar: Lugar) {
    return this.http.post<RespuestaPaquete>('/api/paquete/abrir-pantalla-paquetes', lugar);
  }

  funValidarServiciosRecarga(lugar: Lugar) {
    return this.http.post<ServiciosRecarga>('/api/recarga/validar-servicios-recarga', lugar);
  }

  funValidarServiciosPaquete(lugar: Lugar) {
    return this.http.post<ServiciosPaquete>('/api/paquete/validar-servicios-paquete', lugar);
  }

  funConsultaDetalleOperador(operador: ConsultaOperador) {
    return this.http.post<DetalleOperador>('/api/recarga/consultar-detalle-operador', operador);
  }

  /**
   * The data goes out untouched, unlike in `funRealizarRecargaPaquete`, so the caller must already
   * have put the amount in the form that the back end takes.
   */
  funRealizarRecarga(datosRecarga: VentaRecarga) {
    return this.http.post<RespuestaVenta>('/api/recarga/hacer-recarga', datosRecarga);
  }

  funConsultarPaquetes(datosPaquete: ConsultaPaquetes) {
    return this.http.post<RespuestaConsultaPaquetes>(
      '/api/paquete/consultar-paquetes-por-operador',
      datosPaquete,
    );
  }

  /** A price of a million or more has two separators, and the back end takes none. */
  funRealizarRecargaPaquete(datosRecarga: VentaPaquete) {
    // `valor` must come after the spread, because the later key wins. In the other order the
    // formatted price would replace the stripped one. "1.200.000" is sent as "1200000", and
    // `datosRecarga` itself keeps its formatted price for the page.
    return this.http.post<RespuestaVenta>('/api/paquete/vender-paquete', {
      ...datosRecarga,
      valor: reemplazarCaracter(datosRecarga.valor, '.', ''),
    });
  }

  // Betting wallet

  funAbrirPantallaJugalia(lugar: Lugar) {
    // The intersection means that the product's fields sit at the top level of the response, next
    // to the general screen fields, and not in a nested object.
    return this.http.post<RespuestaPantalla & ProductoJugalia>(
      '/api/jugalia/abrir-pantalla-jugalia',
      lugar,
    );
  }

  funRealizarRecargaJugalia(datosRecarga: VentaJugalia) {
    return this.http.post<RespuestaVenta>('/api/jugalia/realizar-recarga-jugalia', datosRecarga);
  }

  // Transfers, giros and cash withdrawal

  /** A `propietarioSistemaId` of null: the customer does not have this service. */
  funAbrirPantallaTransferencia(lugar: Lugar) {
    // `ResumenTransferenciasProvider` posts to this same path with the same response type and
    // options, so a change to the contract has to be made in both places.
    return this.http.post<RespuestaPantalla & { propietarioSistemaId: Id | null }>(
      '/api/transferencia/abrir-pantalla-transferencia',
      lugar,
      { conNulos: true },
    );
  }

  funAbrirPantallaGiros(lugar: Lugar) {
    return this.http.post<RespuestaGiros>('/api/giros/abrir-pantalla-giros', lugar, APERTURA_GIROS);
  }

  /**
   * Shares the response type and the null options with `funAbrirPantallaGiros`. Only the path
   * differs, so the compiler can't notice if a caller picks the wrong one.
   */
  funAbrirPantallaGirosPiloto(lugar: Lugar) {
    return this.http.post<RespuestaGiros>(
      '/api/giros/abrir-pantalla-giros-piloto',
      lugar,
      APERTURA_GIROS,
    );
  }

  /**
   * Uses the giros response and `APERTURA_GIROS` too, so a field added to that constant affects
   * this screen as well as both giros screens.
   */
  funAbrirPantallaRetira(lugar: Lugar) {
    return this.http.post<RespuestaGiros>(
      '/api/retira/abrir-pantalla-retira',
      lugar,
      APERTURA_GIROS,
    );
  }

  /**
   * Names its own fields for `conNulos` instead of using `APERTURA_GIROS`, because this response
   * has a different type. The two lists have only `enrolamientoUsuario` in common.
   */
  funAbrirPantallaHistoricoGiros(lugar: Lugar) {
    return this.http.post<RespuestaHistoricoGiros>(
      '/api/giros/transacciones-page/abrir-pantalla-historico-giros',
      lugar,
      { conNulos: ['enrolamientoUsuario', 'listaPais'] },
    );
  }

  /**
   * Takes a plain string and wraps it in an object, since the key `nombrePantalla` is part of the
   * request. The path contains a capital V, and paths are case-sensitive, so it has to stay that
   * way.
   */
  funTerminosCondiciones(nombrePantalla: string) {
    return this.http.post<RespuestaTerminos>('/api/giros/consulta/consulta-Valor-tyc-pdp', {
      nombrePantalla,
    });
  }

  // Movements of the wallet

  funConsultaMovimientos(rango: { fechaInicio: string; fechaFin: string }) {
    return this.http.post<{ listadoMovimientos?: Movimiento[] }>(
      '/api/movimientos/billetera/consulta-movimientos',
      rango,
    );
  }

  /**
   * The one request of this class that uses GET. It has no parameters, and its list may be absent.
   */
  funConsultaInfMovimientos() {
    return this.http.get<{ listadoInfoMovimientos?: InfoMovimiento[] }>(
      '/api/movimientos/billetera/consulta-info-movimientos',
    );
  }

  funConsultarDetalle(solicitud: { transaccionId: Id; productoId: Id; subproductoId: Id }) {
    return this.http.post<{ detalleTransaccion?: DetalleMovimiento[] }>(
      '/api/movimientos/billetera/consultar-detalle-transaccion',
      solicitud,
    );
  }

  /**
   * No response type is given, so callers should rely on whether the promise resolves and not on
   * fields of the answer.
   */
  reenviarComprobante(solicitud: ReenvioComprobante) {
    return this.http.post('/api/movimientos/billetera/reenviar-comprobante', solicitud);
  }

  // Gateways

  funConsultarPasarela(lugar: { departamento: string; ciudad: string }) {
    // Expects the names of the department and the city as two strings, not the `Lugar` that the
    // screen openings take.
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

  /**
   * Takes and returns the same types as `funCompraPinPasarela`, but posts to another path.
   * Swapping the two compiles without an error and sends the purchase to the wrong endpoint.
   */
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

  /**
   * The request has the same shape as in `funConsultaInfoPagoPasarelaP2P`, but the response type
   * differs, so the query has to match the gateway that took the payment.
   */
  funConsultaInfoPagoPasarela(solicitud: { idTransaccion: Id }) {
    return this.http.post<TransaccionPayu>('/api/payu/query-transaction-payu', solicitud);
  }

  funConsultaInfoPagoPasarelaP2P(solicitud: { idTransaccion: Id }) {
    return this.http.post<TransaccionP2p>('/api/gateway-payment/query-transaction', solicitud);
  }

  /**
   * The id is called `transaccionIdPasarela` here, not `idTransaccion` as in the queries above.
   * The caller can pass its own request options. `saldoBilletera` may be text, so convert it
   * before any sum: "5000" + 1000 gives "50001000".
   */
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

  funRegistrarPagoDirecto(pago: PagoDirecto) {
    return this.http.post('/api/gateway-payment/insert-direct-payment', pago);
  }

  funEnviarNotifGiroSinConcluir(solicitud: { transaccionIdPasarela: Id }) {
    return this.http.post('/api/gateway-payment/comprobante-no-giro', solicitud);
  }

  /**
   * Sends null as the body, while the other requests without parameters send an empty object.
   */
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

  /**
   * Differs from `funRecargaSalgoGlic` only in its path. Both return a payment form of the same
   * type, so the code after the call can be shared.
   */
  funRecargaSalgoGlicPse(recarga: RecargaSaldoGlicDto) {
    return this.http.post<FormularioPagoGlic>('/api/glic/recargar-saldo-pse', recarga);
  }

  /** Passes on what the gateway wrote into the return address. */
  funNotificacionGlic(solicitud: {
    /**
     * A list of pairs keeps the order and any repeated names, which an object with one key per
     * parameter would lose. An address ending in "?a=1&b=2" would give two entries, with
     * `paramName` "a" and "b".
     */
    listaParametrosNotificacion: { paramName: string; paramValue: string }[];
  }) {
    return this.http.post('/api/glic/notificacion', solicitud);
  }

  funConsultarTransaccionGlic(solicitud: { idTransaccion: Id }) {
    return this.http.post<TransaccionGlic>('/api/glic/consulta-transaccion-id', solicitud);
  }

  funInicializarPasarelaHibrida(lugar: Lugar) {
    return this.http.post<RespuestaPasarelaHibrida>('/api/medios-pago/inicializar', lugar);
  }

  // Games and lottery results

  cargarParametrosApuestas() {
    return this.http.post<PuertaDatos>('/api/apuestas/cargar-pantalla-apuestas', {});
  }

  /** `activo` "N": the product is not sold there. */
  funConsultarProductosColaborador(lugar: Lugar) {
    // `activo` is text, so "N" is truthy. Callers must compare it with the letter instead of
    // testing it as a boolean.
    return this.http.post<{ listaProductosActivos?: { nombre: string; activo: string }[] }>(
      '/api/apuestas/consultar-productos-colaborador',
      lugar,
    );
  }

  funAbrirPantallaResultados(lugar: Lugar) {
    return this.http.post<RespuestaResultados>(
      '/api/resultados-loterias/abrir-pantalla-resultados',
      lugar,
    );
  }
}
