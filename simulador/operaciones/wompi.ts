/** Payments by card at Wompi. Its simulated page is the same as that of other gateways. */
import type { Operaciones } from '../operacion';
import { exigir, numero, texto } from '../peticion';
import { buscarPago, resultado } from './pasarelas';

/**
 * A payment for this subproduct is created with `directo` set to true, and for other subproducts
 * it is false.
 */
const DE_GIRO = 339;

export const wompi: Operaciones = {
  '/api/wompi/consulta-correo': (_peticion, _mundo, cliente) => ({ correo: cliente.email }),

  '/api/wompi/registrar-pago': (peticion, mundo, cliente) => {
    // These fields are checked before `crearPago`, so an incomplete request creates no payment.
    // Their values aren't used.
    exigir(peticion, 'userAgent', 'ipPublica', 'ciudadId', 'departamentoId');
    const pago = mundo.crearPago({
      cliente,
      valor: numero(peticion, 'valor'),
      pasarela: texto(peticion, 'pasarela'),
      colaboradorId: numero(peticion, 'colaboradorId'),
      directo: numero(peticion, 'subproductoId') === DE_GIRO,
    });
    // Wompi counts in cents, so a payment of 5000 pesos is sent as 500000. The reference equals
    // the transaction id, which the other operations use to find the payment again.
    return {
      llavePublica: 'pub_demo',
      currency: 'COP',
      amountInCents: pago.valor * 100,
      reference: pago.transaccionId,
      signaturaIntegrity: 'demo',
      urlComercio: '{sitio}/#/ingresar-numero',
      wompiUrl: '{sitio}/paginas/wompi',
      transaccionId: pago.transaccionId,
    };
  },

  '/api/wompi/consultar-pago': (peticion, mundo) => {
    const { estado } = buscarPago(mundo, texto(peticion, 'transaccionId'));
    // `resultado` expects the id under another name, so a small request is built for it. Two of
    // its fields are renamed for the app, and `estado` comes after the spread so that the
    // payment's own state wins.
    const { fechaHoraTr, ipAddress, ...pago } = resultado(
      { idTransaccion: texto(peticion, 'transaccionId') },
      mundo,
    );
    return { ...pago, estado, fechaTiempo: fechaHoraTr, direccionIP: ipAddress, consulta: '' };
  },

  '/api/wompi/registro-pago-directo': (peticion, mundo) => {
    // The payment is looked up by the gateway's transaction id, but the result isn't used. The
    // remaining fields only have to be present.
    buscarPago(mundo, texto(peticion, 'transaccionIdPasarela'));
    exigir(peticion, 'subProductoId', 'ciudadId', 'departamentoId', 'colaboradorId');
    exigir(peticion, 'transaccionIdOrigen');
    return {};
  },
};
