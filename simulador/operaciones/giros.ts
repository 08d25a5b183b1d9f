/** Opening requests and checks for giros, and most operations of cash withdrawals. */
import { paises, tipoDocumento, tiposDocumento } from '../catalogos';
import { ciudadPorId } from '../lugares';
import type { Cliente, Persona } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, lista, numero, Rechazo, registro, texto, textoOpcional } from '../peticion';
import { agenciaPrincipal, lugarDe, type Lugar } from '../red';
import { textoNumero } from '../textos';
import { enrolamientoDe } from './biometria';
import { debeActualizarDatos } from './usuario';

/**
 * The ids of these questions are 237 to 239. The app treats two of them differently: with 238 it also asks for
 * the public position ("cargo"), and 239 is about a relative.
 */
const PREGUNTAS_PEPS = [
  'Manejas recursos públicos?',
  'Ocupas o has ocupado un cargo público?',
  'Eres familiar de una persona expuesta políticamente?',
];

/**
 * `abrirGiros` sends these limits to the app as text. The operations in envio-giros.ts check
 * amounts against their own constants, so the values must stay equal, or the app would offer
 * amounts that are refused later.
 */
const MINIMO = 5000;
const MAXIMO = 2_000_000;
/**
 * Floor for the 2% freight of a withdrawal, reached at an amount of 225,000.
 */
const COSTO_MINIMO = 4500;

/** A person as the giro registry returns it. For people without a wallet, several fields are null. */
export function terceroDe(quien: Persona & Partial<Cliente>, conocido = true) {
  // `conocido` ends up in `exiteEnTarn`. The lookup of a beneficiary relies on the default, since
  // it calls this only for people it has found, while `remitente` passes the customer's own
  // registration flag.
  const tipo = tipoDocumento(quien.tipoDocumentoId);
  return {
    nombres: [quien.primerNombre, quien.segundoNombre].filter(Boolean).join(' '),
    primerApellido: quien.primerApellido,
    segundoApellido: quien.segundoApellido || null,
    tipoDocumento: {
      id: tipo?.id,
      codigoQuenda: tipo?.codigo,
      nombre: tipo?.nombre,
      fechaExpedicion: quien.fechaExpedicion ?? null,
      codigoDanePais: paises.find(({ id }) => id === quien.paisId)?.codigo ?? null,
      fechaVencimiento: quien.fechaVencimiento ?? null,
    },
    identificacion: quien.identificacion,
    email: quien.email,
    direccion: quien.direccion ?? null,
    celular: quien.celular,
    telefono: quien.telefono ?? null,
    aceptaPoliticaTratamientoDatos: 'S',
    tipoPersona: { id: 1, codigoQuenda: 'N', nombre: 'Natural' },
    fechaNacimiento: quien.fechaNacimiento ?? null,
    actividadEconomica: '0010',
    fechaEntradaPais: null,
    exiteEnTarn: conocido,
    estrato: '3',
  };
}

function remitente(cliente: Cliente) {
  // While "contacto" is in the list, the old e-mail is a sample address that stands for an
  // outdated one. Without it, the old and the new e-mail are the same and `actualizaCorreo` is
  // false.
  const debeContacto = cliente.debeEnGiros.includes('contacto');
  return {
    ...terceroDe(cliente, cliente.enRegistro),
    declaraDOFporMarcacion: cliente.debeEnGiros.includes('fondos'),
    actualizaCelular: false,
    actualizaCorreo: debeContacto,
    celularAntiguo: cliente.celular,
    emailAntiguo: debeContacto ? 'correo.anterior@ejemplo.co' : cliente.email,
    celularNuevo: cliente.celular,
    emailNuevo: cliente.email,
    idTerritorioLugarExpedicion: '0',
    tipoTercero: 'N',
    autoRetenedor: 'N',
  };
}

export function agenciaDe({ ciudad }: Lugar) {
  // The fields are picked by name, so that others of the agency, such as its logo, stay out of the
  // replies.
  const { codigo, codigoCaja, usuario, nombre, telefono, direccion } = agenciaPrincipal(ciudad);
  return { codigo, codigoCaja, usuario, nombre, telefono, direccion };
}

/** A request without a city uses the city where the customer lives. */
function lugarDelRemitente(peticion: unknown, cliente: Cliente): Lugar {
  const casa = ciudadPorId(cliente.ciudadResidencia);
  // A city in the request wins over the customer's home. If the home city isn't known either, the
  // request goes to `lugarDe` as it is, and that function decides what a missing city means.
  if (textoOpcional(peticion, 'nombreCiudad') || !casa) return lugarDe(peticion);
  return lugarDe({ nombreCiudad: casa.nombre, nombreDepartamento: casa.departamento.nombre });
}

/** The common part of the opening requests for giros and cash withdrawals. */
function abrirGiros(peticion: unknown, cliente: Cliente) {
  // Resolved once, so that the agency and the three ids in the reply belong to the same place.
  const lugar = lugarDelRemitente(peticion, cliente);
  return {
    tercero: remitente(cliente),
    valorMinimoEnvio: String(MINIMO),
    valorMaximoEnvio: String(MAXIMO),
    agenciaQuenda: agenciaDe(lugar),
    colaboradorId: lugar.ids.proveedorId,
    ciudadId: lugar.ids.ciudadId,
    departamentoId: lugar.ids.departamentoId,
    listadoTiposDocumento: tiposDocumento.map(({ codigo, ...tipo }) => ({
      ...tipo,
      codigoQuenda: codigo,
    })),
    listaPais: paises,
    listaPeps: PREGUNTAS_PEPS.map((descripcion, i) => ({ id: 237 + i, orden: i + 1, descripcion })),
    listaCargoPublico: [
      { codigoCargoPublico: '1', nombreCargoPublico: 'Alcalde' },
      { codigoCargoPublico: '2', nombreCargoPublico: 'Concejal' },
      { codigoCargoPublico: '3', nombreCargoPublico: 'Magistrado' },
    ],
    tipoDocumentoAplicaPeps: 'CC',
    abrePeps: cliente.debeEnGiros.includes('peps'),
    crcActivo: true,
    enrolamientoUsuario: enrolamientoDe(cliente),
    mensajeAlerta: 'Confirma que este es tu número de contacto.',
  };
}

/**
 * Much of what these handlers return follows from the customer's state: `debeEnGiros` switches on
 * the extra steps, and `retiroPendiente` drives the withdrawal screens. A withdrawal is first
 * priced by `consultaPlanTarifarioTarn`, then charged by `solicitar-retiro`, which sets
 * `retiroPendiente`. `eliminarRetiro` gives that amount back and sets the field to 0, which means
 * that nothing is pending.
 */
export const giros: Operaciones = {
  '/api/giros/abrir-pantalla-giros': (peticion, _mundo, cliente) => ({
    ...abrirGiros(peticion, cliente),
    listadoTiposDocumentoSarlaf: tiposDocumento.map(({ codigo, ...tipo }) => ({
      ...tipo,
      codigoQuenda: codigo,
    })),
    requeireBiometria: cliente.debeEnGiros.includes('rostro'),
  }),

  '/api/giros/abrir-pantalla-giros-piloto': (peticion, mundo, cliente, jwt) =>
    giros['/api/giros/abrir-pantalla-giros'](peticion, mundo, cliente, jwt),

  '/api/retira/abrir-pantalla-retira': (peticion, _mundo, cliente) => abrirGiros(peticion, cliente),

  '/api/giros/transacciones-page/abrir-pantalla-historico-giros': (peticion, _mundo, cliente) => {
    // Unlike `abrirGiros`, this uses the place in the request and doesn't look at the customer's
    // home city.
    const lugar = lugarDe(peticion);
    const agencia = agenciaDe(lugar);
    return {
      codigoAgencia: agencia.codigo,
      codigoCajaAgencia: agencia.codigoCaja,
      usuarioAgencia: agencia.usuario,
      colaboradorId: lugar.ids.proveedorId,
      ciudadId: lugar.ids.ciudadId,
      departamentoId: lugar.ids.departamentoId,
      tipoDocumentoRemitente: tipoDocumento(cliente.tipoDocumentoId)?.codigo,
      identificacionRemitente: cliente.identificacion,
      enrolamientoUsuario: enrolamientoDe(cliente),
      listaPais: paises,
    };
  },

  '/api/giros/consulta/consulta-Valor-tyc-pdp': (peticion, _mundo, cliente) => {
    // The screen name is required, but the reply is the same for every screen.
    exigir(peticion, 'nombrePantalla');
    return {
      aceptaTycPdp: cliente.aceptaTerminos,
      terminosHtml: {
        texto:
          'Actualizamos los Términos y Condiciones del servicio de giros. También cambió nuestra Política de Datos. Léelos antes de continuar.',
        links: [
          { palabra: 'Términos y Condiciones', link: '{sitio}/paginas/condiciones-dinero-movil' },
          { palabra: 'Política de Datos', link: '{sitio}/paginas/politica-datos' },
        ],
      },
      listaIconografia: [
        {
          codigo: 'GIR',
          nombreIcono: 'icono_giros.png',
          tituloIcono: 'Giros',
          descripcion: '',
          nombreModal: 'NotificacionesPage',
        },
      ],
    };
  },

  '/api/usuario/actualizarPDPTYC': (_peticion, _mundo, cliente) => {
    // From now on `consulta-Valor-tyc-pdp` reports the terms as accepted.
    cliente.aceptaTerminos = true;
    return {};
  },

  '/api/giros/validar-actualiza-datos-giro': (_peticion, _mundo, cliente) => ({
    actualizarDatos: debeActualizarDatos(cliente),
  }),

  '/api/giros/deposito/existe-cuenta-tarn': (peticion, _mundo, cliente) => {
    exigir(peticion, 'departamento', 'ciudad');
    return {
      estaRegistrado: cliente.enRegistro,
      mensaje: cliente.enRegistro
        ? ''
        : 'Para configurar tus giros regístrate primero en una de nuestras agencias.',
    };
  },

  '/api/billetera/estado-pago-automatico': (peticion, _mundo, cliente) => {
    exigir(peticion, 'numero');
    return { estadoPagoAutomatico: cliente.pagoAutomatico };
  },

  // Only one of these three fields is "S". `panRetira`: the customer can request a withdrawal.
  // `panRetiraPen`: a withdrawal is pending. `panModal`: a withdrawal has just been paid.
  '/api/giros/consultar-estado-saldo-retira': (_peticion, _mundo, cliente) => ({
    panRetira: cliente.retiroPendiente ? 'N' : 'S',
    panRetiraPen: cliente.retiroPendiente ? 'S' : 'N',
    panModal: 'N',
    saldoActual: String(cliente.saldo),
    mensajeUno: 'Retiraste {VALOR} en una de nuestras agencias.',
    mensajeDos: 'Gracias por usar Quenda Rozaz.',
    valorRetiro: cliente.retiroPendiente,
  }),

  '/api/giros/consulta/init-pantalla-retiro-pendiente': (peticion, _mundo, cliente) => ({
    listadoMensajesParametrizable: texto(peticion, 'identificacion').split(',').map(textoNumero),
    valor: cliente.retiroPendiente,
  }),

  '/api/giros/eliminarRetiro': (peticion, mundo, cliente) => {
    exigir(peticion, 'codigoAgencia');
    // Zero counts as no withdrawal, so a repeated cancellation is refused instead of paying the
    // money back twice.
    if (!cliente.retiroPendiente) throw new Rechazo('No tienes retiros pendientes.');
    // The positive amount returns money to the wallet. It is the withdrawal without its costs,
    // because `solicitar-retiro` stores only that part.
    mundo.mover(cliente, cliente.retiroPendiente, {
      productoId: '2',
      subproductoId: '14',
      tipo: ['RETIRO', 'Cancelación'],
      colaboradorId: numero(peticion, 'colaboradorId'),
      detalle: [],
    });
    // Must come after the movement, which still needs the amount from this field.
    cliente.retiroPendiente = 0;
    return { mensajeRespuesta: 'Cancelamos tu retiro. El dinero ya está en tu saldo.' };
  },

  // The first line is the amount of the withdrawal. The other lines are its costs.
  '/api/giros/consultaPlanTarifarioTarn': (peticion) => {
    exigir(peticion, 'codigo', 'codigoCaja', 'nombre', 'telefono', 'direccion', 'usuario');
    exigir(peticion, 'colaboradorId');
    const valor = numero(peticion, 'valor');
    // For 400,000 the freight is 8,000 and its VAT 1,520. For 50,000 the rate gives only 1,000, so
    // the floor of 4,500 applies and the VAT is 855.
    const flete = Math.max(COSTO_MINIMO, Math.round(valor * 0.02));
    return {
      listConcepto: [
        { codigo: '1', nombre: 'Valor', valor },
        { codigo: '2', nombre: 'Flete', valor: flete },
        { codigo: '3', nombre: 'IVA', valor: Math.round(flete * 0.19) },
      ],
    };
  },

  '/api/giros/solicitar-retiro': (peticion, mundo, cliente) => {
    exigir(registro(peticion, 'agenciaRetiro'), 'usuarioRetiro', 'codigoAgenciaRetiro');
    exigir(peticion, 'versionFront', 'subproductoId', 'departamentoId', 'ciudadId');
    const valor = numero(peticion, 'valor');
    // The first line repeats the amount, which `valor` already covers, so `slice(1)` leaves it out
    // and only the costs are added up. With 400,000 they are 8,000 + 1,520 = 9,520, and the wallet
    // is charged 409,520. A list without cost lines gives 0.
    const costo = lista(peticion, 'listConceptos')
      .slice(1)
      .reduce<number>((suma, concepto) => suma + numero(concepto, 'valor'), 0);
    mundo.mover(cliente, -(valor + costo), {
      productoId: '2',
      subproductoId: texto(peticion, 'subproductoId'),
      tipo: ['RETIRO', 'Solicitud'],
      colaboradorId: numero(peticion, 'colaboradorId'),
      detalle: [['Costo', String(costo)]],
    });
    // Set after the charge, so a charge that throws leaves no pending withdrawal. The costs aren't
    // included: this is the amount that the pending screen shows and that a cancellation returns.
    cliente.retiroPendiente = valor;
    return {
      crearSolicitudRetiro: '0',
      mensaje: 'Tu retiro está listo. Reclámalo en la agencia con tu documento original.',
    };
  },
};
