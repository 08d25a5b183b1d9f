/*
 * Serves the wallet: checks before a payment, the list of movements with their receipts, and
 * transfers between customers. The queries read the movements that sales and transfers leave on
 * the customer, and search only those of the customer who asks. A transfer needs a confirmed code
 * and is written as two movements, one for each side.
 */
import { diaComoTexto, entreDias } from '../fechas';
import type { Movimiento } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, numero, Rechazo, texto } from '../peticion';
import { lugarDe } from '../red';

/**
 * Highest balance that a wallet may reach through a top-up.
 */
const TOPE = 8_000_000;
/**
 * Paid by the sender on top of the amount sent.
 */
const COSTO_TRANSFERENCIA = 1500;

/**
 * Day and time with one space between them. The transfer splits the text at that space, so the day
 * itself must not contain one.
 */
const hora = (fecha: Date) => `${diaComoTexto(fecha)} ${fecha.toTimeString().slice(0, 8)}`;
/**
 * Computed from the id and not stored: an id that ends in 123456 gives 'S123456'. The receipt
 * shows it and the resend compares it, so both must use this function.
 */
const numeroDeSeguridad = ({ transaccionId }: Movimiento) => `S${transaccionId.slice(-6)}`;

export const billetera: Operaciones = {
  '/api/billetera/validar-saldo-cuenta': (peticion, _mundo, cliente) => {
    const valor = numero(peticion, 'valorTransaccion');
    // '000' means that the customer pays from the balance, which must cover the amount. With
    // another code money comes in, and the cap applies: with a balance of 185000, 7815000 still
    // fits and one peso more does not.
    const conSaldo = texto(peticion, 'codigoPasarela') === '000';
    if (conSaldo && valor > cliente.saldo) throw new Rechazo('Tu saldo no es suficiente.');
    if (!conSaldo && cliente.saldo + valor > TOPE) {
      throw new Rechazo('Con este valor tu billetera supera el tope permitido.');
    }
    return {};
  },

  '/api/movimientos/billetera/consulta-movimientos': (peticion, _mundo, cliente) => {
    const desde = texto(peticion, 'fechaInicio');
    const hasta = texto(peticion, 'fechaFin');
    return {
      listadoMovimientos: cliente.movimientos
        .filter(({ fecha }) => entreDias(fecha, desde, hasta))
        .map((movimiento) => ({
          transactionId: movimiento.transaccionId,
          productoId: movimiento.productoId,
          subproductoId: movimiento.subproductoId,
          tipo: movimiento.tipo.join(' - '),
          fecha: hora(movimiento.fecha),
          valor: movimiento.valor,
          estado: 'EXITOSA',
          reenviaComprobante: true,
          colaboradorId: movimiento.colaboradorId,
        })),
    };
  },

  '/api/movimientos/billetera/consulta-info-movimientos': (_peticion, _mundo, cliente) => ({
    listadoInfoMovimientos: cliente.movimientos.map(({ transaccionId, apostador }) => ({
      transaccionTercero: transaccionId,
      usuarioId: cliente.identificacion,
      terceroApostador: apostador ?? 0,
    })),
  }),

  // The third row must be the security number. The app reads it by position, and sends it back when
  // the customer wants the receipt again.
  '/api/movimientos/billetera/consultar-detalle-transaccion': (peticion, _mundo, cliente) => {
    exigir(peticion, 'productoId', 'subproductoId');
    const id = texto(peticion, 'transaccionId');
    const movimiento = cliente.movimientos.find(({ transaccionId }) => transaccionId === id);
    if (!movimiento) throw new Rechazo('No encontramos esa transacción.');
    const { tipo, detalle, porLugar, valor } = movimiento;
    const filas: Movimiento['detalle'] = [
      ['Fecha', hora(movimiento.fecha)],
      ['Id Transacción', id],
      ['Número de seguridad', numeroDeSeguridad(movimiento)],
    ];
    // A movement with `porLugar` shows its own detail rows and nothing more. The others also get
    // product, subproduct and value.
    if (porLugar) filas.push(...detalle);
    else {
      filas.push(['Producto', tipo[0]], ['Subproducto', tipo[1]], ...detalle);
      // Spending is stored as a negative number; the receipt shows -4000 as $4000.
      filas.push(['Valor', `$${Math.abs(valor)}`]);
    }
    return { detalleTransaccion: filas.map(([descripcion, valor]) => ({ descripcion, valor })) };
  },

  '/api/movimientos/billetera/reenviar-comprobante': (peticion, _mundo, cliente) => {
    exigir(peticion, 'fechaTransaccion', 'nombreProducto', 'nombreSubproducto', 'subproductoId');
    const id = texto(peticion, 'transaccionId');
    const seguridad = texto(peticion, 'numeroSeguridad');
    const movimiento = cliente.movimientos.find(({ transaccionId }) => transaccionId === id);
    // An unknown id and a wrong security number get the same message.
    if (!movimiento || numeroDeSeguridad(movimiento) !== seguridad) {
      throw new Rechazo('No pudimos reenviar el comprobante.');
    }
    // The simulator sends no mail; this line in the console stands for the receipt.
    console.log(`[simulador] Receipt of ${id} sent to ${cliente.email}`);
    return {};
  },

  '/api/transferencia/abrir-pantalla-transferencia': (peticion) => {
    const { ids } = lugarDe(peticion);
    return {
      propietarioSistemaId: ids.proveedorId,
      ciudadId: ids.ciudadId,
      departamentoId: ids.departamentoId,
    };
  },

  '/api/transferencia/consultar-billetera-destino': (peticion, mundo) => {
    const destino = mundo.clientePorNumero(texto(peticion, 'billeteraDestino'));
    if (!destino) throw new Rechazo('Ese número no tiene una billetera Quenda Rozaz.');
    return {
      nombre: destino.primerNombre,
      apellido: destino.primerApellido,
      segundoApellido: destino.segundoApellido || null,
      costoTransaccion: COSTO_TRANSFERENCIA,
    };
  },

  '/api/transferencia/realizar-transferencia': (peticion, mundo, cliente) => {
    exigir(peticion, 'subproductoId', 'departamentoId', 'ciudadId');
    const destino = mundo.clientePorNumero(texto(peticion, 'billeteraDestino'));
    const valor = numero(peticion, 'valor');
    if (!destino || destino === cliente) throw new Rechazo('No conocemos esa billetera.');
    // Comes after the check of the destination, so a wrong wallet is refused before the code is
    // used.
    if (!mundo.gastarCodigoAceptado('TRF', cliente.numero)) {
      throw new Rechazo('Confirma la transferencia con el código.');
    }
    const movimiento = {
      productoId: '2',
      subproductoId: '13',
      colaboradorId: numero(peticion, 'colaboradorId'),
      detalle: [],
    };
    // The sender goes first: if this movement is refused, the receiver gets nothing. Sending 10000
    // takes 11500 from the sender and gives 10000 to the receiver.
    mundo.mover(cliente, -(valor + COSTO_TRANSFERENCIA), {
      ...movimiento,
      tipo: ['TRANSFERENCIA', 'Enviada'],
    });
    mundo.mover(destino, valor, { ...movimiento, tipo: ['TRANSFERENCIA', 'Recibida'] });
    const [fecha, momento] = hora(new Date()).split(' ');
    return { fecha, hora: momento, saldoActual: String(cliente.saldo) };
  },
};
