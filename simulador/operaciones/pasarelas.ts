/** Payment gateways: which one each department uses, and the payments of the customers. */
import { tiposDocumento } from '../catalogos';
import { diaComoTexto } from '../fechas';
import type { Cliente, Mundo, Pago } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, lista, numero, Rechazo, texto, textoOpcional } from '../peticion';
import { lugarDe } from '../red';
import { llavesGlic } from '../sitios/pasarelas';
import { debeActualizarDatos } from './usuario';

const MENSAJE_CLIENTE = 'Para recargar tu saldo debes actualizar tu información.';
const TOPES = { topeMinimo: '10000', topeMaximo: '2000000' };

/** Most departments use HIBRIDA. The three below use another gateway, so that each one can be tried. */
const PASARELAS = ['PAYU', 'PLACETOPAY', 'GLIC', 'HIBRIDA'];
/**
 * The keys are compared with the department's name as `lugarDe` gives it, so spelling and accents
 * must match exactly. A department that isn't here falls back to HIBRIDA.
 */
const POR_DEPARTAMENTO: Record<string, string> = {
  Antioquia: 'PAYU',
  'Valle del Cauca': 'PLACETOPAY',
  Atlántico: 'GLIC',
};
/**
 * HIBRIDA offers PSE and cards. Cards are always paid through GLIC. PSE is paid through P2P, except
 * in these departments.
 */
const TRAS_LA_HIBRIDA: Record<string, string> = { Caldas: 'GLIC', Santander: 'WOMPI' };

/**
 * `icono('saldo')` gives `{sitio}/paginas/iconos/saldo.svg`. The `{sitio}` mark is plain text here
 * and is replaced before the app receives the answer.
 */
const icono = (nombre: string) => `{sitio}/paginas/iconos/${nombre}.svg`;
const enlace = (texto: string, link: string) => ({ texto, icono: '*', links: { link } });

/**
 * Serves both `buy-pin` paths. The required fields are checked before `crearPago`, so an
 * incomplete request leaves no pending payment behind. The balance doesn't change yet: that waits
 * until the payment is resolved.
 */
function pagar(peticion: unknown, mundo: Mundo, cliente: Cliente) {
  exigir(peticion, 'userAgent', 'nombreCiudad', 'numero', 'direccion');
  exigir(peticion, 'nombreDepartamento', 'ciudadId', 'departamentoId', 'subproductoId');
  const pago = mundo.crearPago({
    cliente,
    valor: numero(peticion, 'valor'),
    pasarela: texto(peticion, 'pasarela'),
    colaboradorId: numero(peticion, 'colaboradorId'),
    directo: textoOpcional(peticion, 'indPagoDirecto') === 'S',
  });
  // The address already has a query string, so a result can be added to it as `&estado=APROBADA`,
  // which is how the test approves a payment.
  return {
    estado: 'PENDIENTE',
    transaccionId: pago.transaccionId,
    urlProcesamiento: `{sitio}/paginas/pasarela?transaccion=${pago.transaccionId}`,
  };
}

/**
 * Throws a `Rechazo` for an unknown id, so callers can use the payment without testing for
 * undefined.
 */
export function buscarPago(mundo: Mundo, transaccionId: string): Pago {
  const pago = mundo.pagos.get(transaccionId);
  if (!pago) throw new Rechazo('No encontramos esa transacción.');
  return pago;
}

/**
 * Shared by the PayU, gateway and GLIC queries. It changes nothing, so the app can repeat it while
 * it waits for the payment to be resolved.
 */
export function resultado(peticion: unknown, mundo: Mundo) {
  const pago = buscarPago(mundo, texto(peticion, 'idTransaccion'));
  // The app knows the states by other words: RECHAZADA becomes FALLIDA with reason "01", APROBADA
  // becomes FINALIZADA, and anything else is PENDIENTE. The last two share the reason "00", so
  // `codigoRazon` alone doesn't tell a finished payment from a pending one.
  const rechazada = pago.estado === 'RECHAZADA';
  return {
    saldoActual: String(pago.cliente.saldo),
    estado: rechazada ? 'FALLIDA' : pago.estado === 'APROBADA' ? 'FINALIZADA' : 'PENDIENTE',
    codigoRazon: rechazada ? '01' : '00',
    motivo: rechazada ? 'El banco rechazó el pago.' : 'Recarga de saldo',
    urlProcesamiento: `{sitio}/paginas/pasarela?transaccion=${pago.transaccionId}`,
    valor: String(pago.valor),
    iva: '0',
    moneda: 'COP',
    referencia: pago.transaccionId,
    recibo: pago.transaccionId,
    autorizacion: rechazada ? '0' : pago.transaccionId.slice(-6),
    razonSocial: 'Corvalia S.A.',
    nit: '900000000-0',
    franquicia: 'PSE',
    banco: 'Banco de Prueba',
    fechaHoraTr: `${diaComoTexto(pago.fecha)} ${pago.fecha.toTimeString().slice(0, 8)}`,
    descripcion: 'Recarga de saldo Quenda Rozaz',
    ipAddress: '127.0.0.1',
    email: pago.cliente.email,
    cliente: pago.cliente.primerNombre,
  };
}

/**
 * The fields of the form that the app signs and submits to GLIC. After the payment, GLIC opens one of the
 * return addresses in this form.
 */
function prepararGlic(pse: boolean) {
  // `pse` is fixed when the operation is registered, once with false for cards and once with true,
  // and the returned function handles the requests.
  return (peticion: unknown, mundo: Mundo, cliente: Cliente) => {
    exigir(peticion, 'ciudadId', 'departamentoId', 'subproductoId');
    // The payment must exist before the form is built, because its id goes out as `externalId` and
    // `invoiceNumber`. The notification later finds the payment by that `invoiceNumber`.
    const pago = mundo.crearPago({
      cliente,
      valor: numero(peticion, 'valor'),
      pasarela: texto(peticion, 'pasarela'),
      colaboradorId: numero(peticion, 'colaboradorId'),
      directo: false,
    });
    // The form takes its public key from the gateway's set and its private key from the app's set.
    // Swapping them would break the signature.
    const { app, pasarela } = llavesGlic();
    // Cancel, error, rejection and success all return to this one address, so the address itself
    // doesn't tell how the payment ended.
    const vuelta = '{sitio}/paginas/vuelta-glic';
    return {
      url: '{sitio}/paginas/glic',
      publicKey: pasarela.publicKey,
      privateKey: app.privateKey,
      billingDocument: cliente.identificacion,
      billingDocumentType: 'CC',
      branchName: 'Corvalia S.A.',
      cancelCallbackUrl: vuelta,
      client: 'QUENDA',
      currency: 'COP',
      customerEmail: cliente.email,
      customerName: `${cliente.primerNombre} "ÑAÑA" ${cliente.primerApellido}`,
      errorCallbackUrl: vuelta,
      externalId: pago.transaccionId,
      extraTaxAmount: '0',
      invoiceNumber: pago.transaccionId,
      maxInstallmentCount: '1',
      method: pse ? 'PSE' : 'CARD',
      mode: 'form',
      password: 'demo',
      paymentRequiresLogin: 'false',
      rejectCallbackUrl: vuelta,
      successCallbackUrl: vuelta,
      taxAmount: '0',
      terminalId: '1',
      totalAmount: String(pago.valor),
      userName: 'demo',
      ...(pse && {
        branchId: '*001',
        countryIsoCode: 'CO',
        customerAddress: cliente.direccion ?? '',
        customerPhone: cliente.celular,
        enableNiubizSetting: 'false',
        origin: 'APP',
        paymentShippingAddress: '',
      }),
    };
  };
}

/**
 * `get-transaction-state-payment` answers with these English words, while `resultado` has its own
 * Spanish ones. A new payment state needs an entry here and a case there.
 */
const ESTADO_DIRECTO = { PENDIENTE: 'PENDING', APROBADA: 'APPROVED', RECHAZADA: 'REJECTED' };

/**
 * A payment starts in `pagar` or in a `prepararGlic` operation, which both store it in
 * `mundo.pagos` as pending. Its result arrives separately, for GLIC through
 * `/api/glic/notificacion`. The query operations then read the same record by its transaction id,
 * so they all see one state and one balance.
 */
export const pasarelas: Operaciones = {
  '/api/gateway-payment/check-gateways': (peticion) => {
    const { ciudad } = lugarDe(peticion, ['departamento', 'ciudad']);
    // Antioquia gets PAYU. Caldas isn't in the table, so it gets HIBRIDA, and
    // `/api/medios-pago/inicializar` then decides who takes its PSE payments.
    const activa = POR_DEPARTAMENTO[ciudad.departamento.nombre] ?? 'HIBRIDA';
    // All four gateways are sent, with exactly one active. The value chosen above must therefore
    // be one of the names in `PASARELAS`.
    return {
      listadoPasarelas: PASARELAS.map((nombre) => ({ nombre, activo: nombre === activa })),
      productosActivos: { muestraMensaje: false, mensaje: '' },
    };
  },

  '/api/gateway-payment/medio-pago-directo': () => ({
    listadoMedioPago: [
      {
        codigoPasarela: '001',
        nombre: 'PSE y tarjetas',
        icono: icono('tarjeta'),
        orden: 2,
      },
      {
        codigoPasarela: '*',
        nombre: 'Saldo Quenda Rozaz',
        icono: icono('saldo'),
        orden: 1,
      },
    ],
    pasarela: 'WOMPI',
  }),

  '/api/gateway-payment/open-screen-buy-pin': (peticion, mundo, cliente) => {
    // A `Map` keeps the order of insertion, so this finds the customer's oldest payment that is
    // still pending. Without one, the id and the authorisation are both "0".
    const pendiente = [...mundo.pagos.values()].find(
      (pago) => pago.cliente === cliente && pago.estado === 'PENDIENTE',
    );
    return {
      ...lugarDe(peticion).ids,
      saldoActual: String(cliente.saldo),
      idTransaccion: pendiente?.transaccionId ?? '0',
      autorizacion: pendiente?.transaccionId.slice(-6) ?? '0',
      actualizarDatos: debeActualizarDatos(cliente),
      mensajeCliente: MENSAJE_CLIENTE,
      qnmTokenRecargaCuenta: 'N',
    };
  },

  '/api/gateway-payment/buy-pin': pagar,
  '/api/gateway-payment/buy-pin-gateway': pagar,

  '/api/payu/abrir-pantalla-pago-payu': () => ({
    listaParametrizables: [
      { codigo: '1', mensajes: 'El pago lo haces en la página de tu banco, a través de PSE.' },
    ],
    listaBancos: [
      { id: '0', description: 'Selecciona un banco', pseCode: '0' },
      { id: '1', description: 'Banco de Prueba', pseCode: '1001' },
      { id: '2', description: 'Banco Ejemplo', pseCode: '1002' },
    ],
    listaTipoPersonas: [
      { id: 1, nombre: 'PERSONA NATURAL', codigo: 'N', codigoQuenda: 'N', codigoPayu: 'N' },
      { id: 2, nombre: 'PERSONA JURIDICA', codigo: 'J', codigoQuenda: 'J', codigoPayu: 'J' },
    ],
    listaTipoDocumentos: tiposDocumento.map(({ id, codigo, nombre, minValue, maxValue }) => ({
      id,
      nombre,
      descripcion: nombre,
      codigoQuenda: codigo,
      minValue,
      maxValue,
      codigoPayu: codigo === 'PA' ? 'PAS' : codigo,
      descripcionpayu: nombre,
    })),
  }),

  '/api/payu/estado-transaccion-payu': (peticion) => {
    exigir(peticion, 'montoRecargar');
    return {};
  },

  '/api/payu/query-transaction-payu': resultado,
  '/api/gateway-payment/query-transaction': resultado,

  '/api/gateway-payment/get-transaction-state-payment': (peticion, mundo) => {
    // This path names the id `transaccionIdPasarela`, while `resultado` reads it from
    // `idTransaccion`.
    const pago = buscarPago(mundo, texto(peticion, 'transaccionIdPasarela'));
    return { estado: ESTADO_DIRECTO[pago.estado], saldoBilletera: String(pago.cliente.saldo) };
  },

  '/api/gateway-payment/insert-direct-payment': (peticion, mundo) => {
    // Called for its check alone: an unknown transaction is rejected before the other fields are
    // looked at. Nothing is stored.
    buscarPago(mundo, texto(peticion, 'transaccionIdPasarela'));
    exigir(peticion, 'subProductoId', 'ciudadId', 'departamentoId', 'colaboradorId');
    exigir(peticion, 'transaccionIdOrigen');
    return {};
  },

  '/api/gateway-payment/comprobante-no-giro': (peticion, mundo) => {
    buscarPago(mundo, texto(peticion, 'transaccionIdPasarela'));
    return {};
  },

  '/api/gateway-payment/last-transactions': (_peticion, mundo, cliente) => ({
    listaTransacciones: [...mundo.pagos.values()]
      .filter((pago) => pago.cliente === cliente)
      .map((pago) => ({
        fecha: diaComoTexto(pago.fecha),
        hora: pago.fecha.toTimeString().slice(0, 8),
        transaccionId: pago.transaccionId,
        estado: pago.estado,
        valor: String(pago.valor),
      })),
  }),

  '/api/glic/inicializar-pasarela': (peticion, _mundo, cliente) =>
    inicializarGlic(peticion, cliente),

  '/api/glic/recargar-saldo': prepararGlic(false),
  '/api/glic/recargar-saldo-pse': prepararGlic(true),

  // The back end learns the result of a GLIC payment only from this request, in which the app
  // forwards GLIC's answer.
  '/api/glic/notificacion': (peticion, mundo) => {
    // GLIC's answer comes as a list of name and value records. They become pairs, and then one
    // object, where a repeated name keeps its last value.
    const parametros = lista(peticion, 'listaParametrosNotificacion').map(
      (parametro) => [texto(parametro, 'paramName'), texto(parametro, 'paramValue')] as const,
    );
    const { invoiceNumber, status } = Object.fromEntries(parametros);
    // `buscarPago` runs first, so an unknown invoice is rejected and no payment is resolved.
    mundo.resolverPago(buscarPago(mundo, invoiceNumber), status as Pago['estado']);
    return {};
  },

  '/api/glic/consulta-transaccion-id': (peticion, mundo) => ({
    ...resultado(peticion, mundo),
    consulta: 'Si tienes dudas sobre tu pago, escríbenos desde Contáctanos.',
    mensajePendiente: 'GLIC todavía no confirma tu pago. Te avisaremos a tu correo.',
  }),

  '/api/medios-pago/inicializar': (peticion, _mundo, cliente) => {
    // The department decides who takes PSE: Caldas gives GLIC, Santander gives WOMPI and any
    // other, such as Antioquia, gives P2P. `inicializarGlic` returns no `pasarela`, so the one
    // added to `glicResponse` replaces nothing.
    const { ciudad } = lugarDe(peticion);
    return {
      ...TOPES,
      mediosPago: [
        { nombre: 'PSE', icono: icono('saldo'), codigoPasarela: '001' },
        { nombre: 'Tarjeta Débito', icono: icono('tarjeta'), codigoPasarela: '003' },
        { nombre: 'Tarjeta de crédito', icono: icono('tarjeta'), codigoPasarela: '003' },
      ],
      mensajesParametrizables: [
        enlace('Condiciones del servicio', '{sitio}/paginas/condiciones-dinero-movil?de=quenda'),
        enlace('Preguntas frecuentes', '{sitio}/paginas/preguntas-frecuentes'),
      ],
      glicResponse: {
        ...inicializarGlic(peticion, cliente),
        pasarela: TRAS_LA_HIBRIDA[ciudad.departamento.nombre] ?? 'P2P',
      },
    };
  },
};

/**
 * Used alone by `/api/glic/inicializar-pasarela` and inside the answer of
 * `/api/medios-pago/inicializar`, so a change of its fields reaches both. The provider's id goes
 * out under the name `propietarioSistemaId`.
 */
function inicializarGlic(peticion: unknown, cliente: Cliente) {
  const { proveedorId, ciudadId, departamentoId } = lugarDe(peticion).ids;
  return {
    saldoActual: String(cliente.saldo),
    colaborador: { propietarioSistemaId: proveedorId, ciudadId, departamentoId },
    actualizarDatos: debeActualizarDatos(cliente),
    mensajeCliente: MENSAJE_CLIENTE,
    qnmTokenRecargaCuenta: 'N',
  };
}
