/** Collecting received giros, and changing the beneficiary of sent ones. */
import { tipoDocumento } from '../catalogos';
import { diaComoTexto, entreDias } from '../fechas';
import { nombreCompleto } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, numero, PeticionIlegible, Rechazo, registro, texto } from '../peticion';
import { lugarDe } from '../red';
import { textoNumero } from '../textos';
import { agenciaDe } from './giros';

/**
 * The keys are the two values that "estado" may have in the actualizar-estado request. The handler
 * uses the checked value directly as an index here, so a third state would need both a message
 * here and a wider check there.
 */
const AUTOMATICO = {
  S: 'Listo. Desde ahora tus giros entran solos a tu saldo.',
  N: 'Listo. Desde ahora tú decides cuándo cobrar tus giros.',
};

export const posgiro: Operaciones = {
  '/api/giros/deposito/init-cobra-tus-giros': (peticion, _mundo, cliente) => {
    const lugar = lugarDe(peticion, ['departamento', 'ciudad']);
    const { codigo, codigoCaja, usuario } = agenciaDe(lugar);
    return {
      colaboradorId: lugar.ids.proveedorId,
      departamentoId: lugar.ids.departamentoId,
      ciudadId: lugar.ids.ciudadId,
      codigoAgencia: codigo,
      codigoCajaAgencia: codigoCaja,
      usuarioAgencia: usuario,
      tipoIdentificacionUsuario: tipoDocumento(cliente.tipoDocumentoId)?.codigo,
      identificacionUusario: cliente.identificacion,
    };
  },

  '/api/giros/consulta/consultar-giros-rango': (peticion, _mundo, cliente) => {
    // These values play no part in the search. The giros come from the `cliente` that the handler
    // receives, whatever document the request names.
    exigir(peticion, 'colaboradorId', 'tipoIdentificacionRemitente', 'identificacionRemitente');
    const desde = texto(peticion, 'fechaInicial');
    const hasta = texto(peticion, 'fechaFinal');
    // A giro that was collected drops out of this list, because registra-giro-multiple changes its
    // state to PAGADO and the filter keeps only DISPONIBLE.
    const historicoGiros = cliente.girosRecibidos
      .filter(({ estado, fecha }) => estado === 'DISPONIBLE' && entreDias(fecha, desde, hasta))
      .map(({ remitente, pin, valor, estado }) => ({ remitente, pin, valor, estado }));
    // When nothing matches, the answer holds null and not an empty array. The history of sent
    // giros below differs: it answers with an empty array.
    return { historicoGiros: historicoGiros.length ? historicoGiros : null };
  },

  '/api/giros/consulta/consulta-historico-giros': (peticion, _mundo, cliente) => {
    exigir(peticion, 'codigoAgencia', 'colaboradorId', 'usuarioAgencia');
    exigir(peticion, 'tipoIdentificacionRemitente', 'identificacionRemitente');
    const desde = texto(peticion, 'fechaInicial');
    const hasta = texto(peticion, 'fechaFinal');
    // Sent giros are filtered by date alone, so pending and paid ones both appear, each with its
    // state. The date goes out as text, while the filter works on the stored value.
    return {
      historicoGiros: cliente.girosEnviados
        .filter(({ fecha }) => entreDias(fecha, desde, hasta))
        .map(({ fecha, pin, valor, estado }) => ({
          fechaOperacion: diaComoTexto(fecha),
          pin,
          valor,
          estado,
        })),
    };
  },

  '/api/giros/consulta/consulta-detalle-giro': (peticion, _mundo, cliente) => {
    exigir(peticion, 'codigoAgencia', 'codigoCaja', 'colaboradorId', 'estado', 'usuarioAgencia');
    exigir(peticion, 'valorTotal');
    const pin = texto(peticion, 'pin');
    // Received giros are searched first. If the same pin were in both lists, the received one
    // would be shown. The customer is the beneficiary here, so those fields come from `cliente`.
    const recibido = cliente.girosRecibidos.find((giro) => giro.pin === pin);
    if (recibido) {
      return {
        fechaOperacion: diaComoTexto(recibido.fecha),
        origen: 'CALI',
        destino: 'BOGOTÁ',
        pin,
        tipoDocumento: 'CC',
        documentoRemitente: '1090807060',
        tipoDocumentoBeneficiario: tipoDocumento(cliente.tipoDocumentoId)?.codigo,
        documentoBeneficiario: cliente.identificacion,
        estado: recibido.estado,
        nombreBeneficiario: cliente.primerNombre,
        apellidoBeneficiario: cliente.primerApellido,
      };
    }
    const enviado = cliente.girosEnviados.find((giro) => giro.pin === pin);
    if (!enviado) throw new Rechazo('No encontramos ese giro.');
    // The beneficiary is read from the giro itself, so a change made through cambiar-beneficiario
    // shows up the next time the detail is requested.
    const { beneficiario } = enviado;
    return {
      fechaOperacion: diaComoTexto(enviado.fecha),
      origen: 'BOGOTÁ',
      destino: enviado.destino,
      pin,
      estado: enviado.estado,
      tipoDocumentoBeneficiario: tipoDocumento(beneficiario.tipoDocumentoId)?.codigo,
      documentoBeneficiario: beneficiario.identificacion,
      nombreBeneficiario: beneficiario.nombres,
      apellidoBeneficiario: beneficiario.apellido,
    };
  },

  '/api/giros/deposito/registra-giro-multiple': (peticion, mundo, cliente) => {
    exigir(peticion, 'departamentoId', 'ciudadId');
    const pin = texto(peticion, 'numeroPin');
    const desde = texto(peticion, 'fechaIni');
    const hasta = texto(peticion, 'fechaFin');
    // This condition comes before the search and the movement of money: unless it returns true for
    // 'GIR' and this customer's number, nothing below runs.
    if (!mundo.gastarCodigoAceptado('GIR', cliente.numero)) {
      throw new Rechazo('Confirma el cobro con el código.');
    }
    const giro = cliente.girosRecibidos.find((otro) => otro.pin === pin);
    // For an unknown pin, `giro?.estado` is undefined, which also differs from DISPONIBLE, so it
    // gets the same refusal as a collected giro. The state must be tested first, because
    // `giro.fecha` can be read only once the giro is known to exist.
    if (giro?.estado !== 'DISPONIBLE' || !entreDias(giro.fecha, desde, hasta)) {
      throw new Rechazo('Este giro ya no está disponible.');
    }
    // The amount must match the stored one exactly: for a giro of 50000, a request with 49999 ends
    // here. The movement below then uses the stored amount.
    if (numero(peticion, 'valor') !== giro.valor) {
      throw new PeticionIlegible(`"valor" must be ${giro.valor}`);
    }
    // The amount is positive because a collection adds to the balance; sales and payments pass a
    // negative one. An exception here, or while reading the request fields for the movement,
    // leaves the giro DISPONIBLE, so the customer can try again.
    const transaccionId = mundo.mover(cliente, giro.valor, {
      productoId: '2',
      subproductoId: texto(peticion, 'subproductoId'),
      tipo: ['GIRO', 'Cobro'],
      colaboradorId: numero(peticion, 'colaboradorId'),
      detalle: [['Remitente', giro.remitente]],
    });
    // This change of state is what prevents a second collection of the same pin, as the check
    // above accepts only DISPONIBLE. It has to come after the movement.
    giro.estado = 'PAGADO';
    return { transaccionId, pin, valor: giro.valor, nuevoSaldo: cliente.saldo };
  },

  '/api/giros/consulta/validar-giro-cambio-beneficiario': (peticion, _mundo, cliente) => {
    exigir(peticion, 'codigoAgencia', 'codigoCaja', 'colaboradorId', 'usuarioAgencia');
    exigir(peticion, 'identificacionBeneficiarioActual', 'enrolamientoUsuario', 'listaPaises');
    const pin = texto(peticion, 'pin');
    const giro = cliente.girosEnviados.find((otro) => otro.pin === pin);
    // An unknown pin is refused here too, since its state is undefined. The check changes nothing
    // on the giro, so cambiar-beneficiario repeats it: the state may be different by the time that
    // request arrives.
    if (giro?.estado !== 'PENDIENTE') {
      throw new Rechazo('Este giro ya no puede cambiar de beneficiario.');
    }
    return { valido: true };
  },

  '/api/giros/cambiar-beneficiario': (peticion, _mundo, cliente) => {
    exigir(peticion, 'colaboradorId', 'codigoAgencia', 'codigoCaja', 'usuarioAgencia');
    exigir(peticion, 'respuestaAmazon', 'destino', 'valor', 'ciudadId', 'departamentoId');
    exigir(peticion, 'subproductoId');
    const beneficiario = registro(peticion, 'beneficiario');
    exigir(beneficiario, 'celular', 'existeEnTarn');
    // The document type is a record nested in the beneficiary, which is itself nested in the
    // request. Each level is opened with `registro` before its own fields are demanded.
    const documento = registro(beneficiario, 'tipoDocumento');
    exigir(documento, 'codigoQuenda', 'nombre', 'paisExpedicion');
    const pin = texto(peticion, 'pin');
    const giro = cliente.girosEnviados.find((otro) => otro.pin === pin);
    if (giro?.estado !== 'PENDIENTE') throw new Rechazo('Este giro ya fue pagado.');
    // The new object is complete before it is assigned. If reading one of its fields throws, the
    // giro keeps its former beneficiary in full, never a mixture of the two.
    giro.beneficiario = {
      tipoDocumentoId: numero(documento, 'id'),
      identificacion: texto(beneficiario, 'identificacion'),
      nombres: texto(beneficiario, 'nombres'),
      apellido: texto(beneficiario, 'primerApellido'),
    };
    console.log(`[simulador] Giro ${pin} of ${nombreCompleto(cliente)} has a new beneficiary`);
    return {};
  },

  '/api/giros/initPantallaGiroDeposito': (peticion) => {
    const { ids } = lugarDe(peticion);
    // The message identifiers arrive in one text separated by commas. For example, '12,15' gives
    // two entries, in the order requested.
    return {
      ciudadId: ids.ciudadId,
      departamentoId: ids.departamentoId,
      listadoMensajesParametrizable: texto(peticion, 'identificadorMensajes')
        .split(',')
        .map(textoNumero),
    };
  },

  '/api/billetera/actualizar-estado': (peticion, _mundo, cliente) => {
    const estado = texto(peticion, 'estado');
    // Besides refusing other values, this narrows the type of `estado` to 'S' or 'N', which the
    // assignment and the lookup in AUTOMATICO depend on.
    if (estado !== 'S' && estado !== 'N') throw new PeticionIlegible('"estado" must be S or N');
    cliente.pagoAutomatico = estado;
    return { message: AUTOMATICO[estado] };
  },
};
