/** Sending giros and postal transfers: beneficiary, destination, cost and declarations. */
import { paises, tipoDocumento, tiposDocumento } from '../catalogos';
import { ciudades, ciudadPorId, departamentos } from '../lugares';
import type { Cliente, Mundo, Persona } from '../mundo';
import type { Operaciones } from '../operacion';
import {
  exigir,
  lista,
  numero,
  PeticionIlegible,
  Rechazo,
  registro,
  texto,
  textoOpcional,
} from '../peticion';
import { agenciaPrincipal, lugarDe } from '../red';
import { textoNumero } from '../textos';
import { terceroDe } from './giros';

/**
 * Both limits are inclusive. The text of the `Rechazo` in `pedirConceptos` repeats them, and
 * giros.ts sends its own copies to the app, so all of them have to change together.
 */
const MINIMO = 5000;
const MAXIMO = 2_000_000;
/**
 * The 2% freight rate passes this floor only for amounts above 225,000.
 */
const COSTO_MINIMO = 4500;
/** Subproducts of giros that are paid at a gateway. The wallet isn't charged for them. */
const PAGADOS_AFUERA = ['154', '339'];
/** The sender must make each of these declarations for a giro of at least this amount. */
const DECLARA = { fondos: 100_000, moneda: 130_000, participacion: 150_000 };
/**
 * A transfer of exactly this amount is still accepted, because the check looks for a greater one.
 */
const TOPE_TRANSFERENCIA = 1_000_000;

/** `codigoTipo` is the text code of the document type, such as "CC". */
function buscar<P extends Persona>(entre: P[], codigoTipo: string, identificacion: string) {
  // An unknown code leaves `tipo` undefined, which matches nobody who has a document type. The
  // caller then gets undefined, just as for an unknown identification.
  const tipo = tiposDocumento.find(({ codigo }) => codigo === codigoTipo)?.id;
  return entre.find(
    (persona) => persona.tipoDocumentoId === tipo && persona.identificacion === identificacion,
  );
}

/**
 * Transfers search only these customers, because `realizarTransferencia` has to add money to a
 * balance. The type parameter of `buscar` keeps the element type, so its result still has that
 * balance.
 */
const conBilletera = ({ clientes }: Mundo) => clientes.filter(({ enRegistro }) => enRegistro);
/**
 * Customers come first, and `buscar` takes the first match. A customer therefore wins over an
 * entry in `personas` with the same document.
 */
const registrados = (mundo: Mundo): Persona[] => [...conBilletera(mundo), ...mundo.personas];

/** The price of a giro, line by line. The first line also says what the sender must declare. */
function conceptos(valor: number) {
  // The VAT is charged on the freight, not on the amount sent. For 300,000 the freight is 6,000
  // and its VAT 1,140. Both are rounded to whole pesos, which keeps the later comparison of the
  // lines exact.
  const flete = Math.max(COSTO_MINIMO, Math.round(valor * 0.02));
  return [
    {
      codigo: '1',
      descripcion: 'GIRO POSTAL',
      valor,
      declaraDOFAutomatico: valor >= DECLARA.fondos,
      declaraNORMATIVA: false,
      constanciaMonedaExtranjera: valor >= DECLARA.moneda,
      constanciaParticipacionAccionaria: valor >= DECLARA.participacion,
    },
    { codigo: '2', descripcion: 'FLETE', valor: flete },
    { codigo: '3', descripcion: 'IVA', valor: Math.round(flete * 0.19) },
  ];
}

const total = (lineas: { valor: number }[]) => lineas.reduce((suma, { valor }) => suma + valor, 0);

/**
 * The app must send the price lines back unchanged. Lines for another amount would charge a wrong
 * price.
 */
function exigirConceptos(recibidos: unknown[], valor: number): number {
  // The lines are computed again from the amount and compared as JSON text. The order of the
  // lines, the order of their keys and the type of each value must therefore match: "4500" as text
  // doesn't equal 4500. Adding or renaming a key in `conceptos` changes what the app has to send
  // back.
  const esperados = conceptos(valor);
  if (JSON.stringify(recibidos) !== JSON.stringify(esperados)) {
    throw new PeticionIlegible(`The concepts are not those of ${valor}`);
  }
  // The result is the amount plus its costs. For 100,000 it is 100,000 + 4,500 + 855 = 105,355.
  return total(esperados);
}

function pedirConceptos(peticion: unknown): number {
  // These fields are only checked for presence. The price depends on `valorGiro` alone.
  exigir(peticion, 'usuarioAgencia', 'codigoAgencia', 'codigoCaja', 'codigoAgenciaDestino');
  exigir(peticion, 'tipoDocumentoRemitente', 'identificacionRemitente', 'colaboradorId');
  exigir(peticion, 'tipoDocumentoBeneficiario', 'identificacionBeneficiario', 'subproductoId');
  const valor = numero(peticion, 'valorGiro');
  if (valor < MINIMO || valor > MAXIMO) {
    throw new Rechazo('El valor debe estar entre $5.000 y $2.000.000.');
  }
  return valor;
}

function cobrar(
  mundo: Mundo,
  cliente: Cliente,
  valor: number,
  tipo: [string, string],
  peticion: unknown,
  destino: string,
) {
  // Callers pass a positive amount, and the sign is turned here. The returned transaction id goes
  // into the replies and becomes the pin of a giro. Callers record or credit anything else only
  // after this call, so if it throws, they leave nothing half done.
  return mundo.mover(cliente, -valor, {
    productoId: '2',
    subproductoId: texto(peticion, 'subproductoId'),
    tipo,
    colaboradorId: numero(peticion, 'colaboradorId'),
    detalle: [['Beneficiario', destino]],
  });
}

function anotarPeps(peticion: unknown, cliente: Cliente) {
  exigir(peticion, 'usuarioAgencia', 'codigoAgencia', 'codigoCaja', 'codigoQuenda', 'esPeps');
  exigir(peticion, 'identificacion', 'opcionSeleccionadaPeps');
  // `abrirGiros` reads this list to set `abrePeps`, so removing the entry stops the app from being
  // told to open the questions again. Repeating the request does no harm, since the filter then
  // finds nothing to remove.
  cliente.debeEnGiros = cliente.debeEnGiros.filter((deuda) => deuda !== 'peps');
  return {};
}

export const envioGiros: Operaciones = {
  '/api/giros/consulta-informacion-beneficiario': (peticion, mundo) => {
    exigir(peticion, 'colaboradorId', 'usuarioAgencia', 'codigoAgencia', 'codigoCaja');
    const persona = buscar(
      registrados(mundo),
      texto(peticion, 'codigoTipoDocumento'),
      texto(peticion, 'identificacion'),
    );
    // An unknown person isn't an error. The reply only says that the registry doesn't have them,
    // and `crear-tercero` can then add them.
    return { tercero: persona ? terceroDe(persona) : { exiteEnTarn: false } };
  },

  '/api/giros/consulta-departamentos-giros': () => ({
    listadoDepartamentos: departamentos.map(({ id, nombre }) => ({ id, nombre })),
  }),

  '/api/giros/consulta/consulta-ciudad-envio-giro': (peticion) => {
    const departamentoId = numero(peticion, 'departamentoId');
    return {
      listadoCiudadesGiro: ciudades
        .filter(({ departamento }) => departamento.id === departamentoId)
        .map(({ id, nombre, codigoDane }) => ({ id, nombre, codigoDaneTarn: codigoDane })),
    };
  },

  '/api/giros/consulta-agencias-por-ciudad': (peticion) => {
    exigir(peticion, 'usuarioAgencia', 'codigoAgencia', 'codigoCaja', 'colaboradorId');
    const dane = texto(peticion, 'codigoDaneMunicipio');
    const ciudad = ciudades.find(({ codigoDane }) => codigoDane === dane);
    // The city is matched by its DANE code, not by its id, and a code that matches none is refused
    // before an agency is looked up.
    if (!ciudad) throw new Rechazo('No tenemos agencias en esa ciudad.');
    const { codigo, nombre, direccion, telefono } = agenciaPrincipal(ciudad);
    return { codigo, nombre, direccion, telefono };
  },

  // Registers the customer as a sender, or a beneficiary who isn't in the giro registry yet.
  '/api/giros/crear-tercero': (peticion, mundo, cliente) => {
    exigir(peticion, 'usuarioAgencia', 'codigoAgencia', 'codigoCaja', 'colaboradorId');
    const tercero = registro(peticion, 'tercero');
    const documento = registro(tercero, 'tipoDocumento');
    const identificacion = texto(tercero, 'identificacion');
    // Checked before the two cases split, so an unknown document type is refused for the customer
    // as well.
    if (!tipoDocumento(numero(documento, 'id'))) throw new PeticionIlegible('Unknown document');
    // For the customer's own number only the flag changes. No entry goes into `personas`, because
    // `registrados` finds the customer through `conBilletera` from now on.
    if (identificacion === cliente.identificacion) {
      cliente.enRegistro = true;
      return {};
    }
    // The first word becomes the first name and the rest the second: "Ana María José" gives "ANA"
    // and "MARÍA JOSÉ". With a single word the second name is empty.
    const [primerNombre, ...otros] = texto(tercero, 'nombres').toUpperCase().split(' ');
    mundo.personas.push({
      tipoDocumentoId: numero(documento, 'id'),
      identificacion,
      primerNombre,
      segundoNombre: otros.join(' '),
      primerApellido: texto(tercero, 'primerApellido').toUpperCase(),
      segundoApellido: textoOpcional(tercero, 'segundoApellido').toUpperCase(),
      celular: texto(tercero, 'celular'),
      email: texto(tercero, 'email'),
    });
    return {};
  },

  '/api/giros/calcular-conceptos': (peticion) => ({
    listaConceptos: conceptos(pedirConceptos(peticion)),
    dof: {
      mensajeDOF: 'Por el valor de tu giro, cuéntanos de qué actividad proviene el dinero.',
      mensajeDOFLength: 50,
      mensajeAlerta: 'Confirma un número de teléfono en el que podamos contactarte.',
    },
  }),

  '/api/retira/calcular-conceptos': (peticion, mundo, cliente, jwt) =>
    envioGiros['/api/giros/calcular-conceptos'](peticion, mundo, cliente, jwt),

  '/api/retira/envia-retira': (peticion, mundo, cliente) => {
    const [remitente, beneficiario] = ['remitente', 'beneficiario'].map((quien) =>
      texto(registro(peticion, quien), 'identificacion'),
    );
    // Both people in the request must have the same identification. The check comes before the
    // charge, so a refused withdrawal costs nothing.
    if (remitente !== beneficiario) throw new Rechazo('Solo puedes retirar a tu nombre.');
    const transaccionId = cobrar(
      mundo,
      cliente,
      numero(peticion, 'valor'),
      ['MONEVO', 'Retiro'],
      peticion,
      cliente.primerNombre,
    );
    // Read after `cobrar`, so that the reply has the balance as the movement left it.
    return { transaccionId, saldoActual: String(cliente.saldo) };
  },

  '/api/jerarquia/consulta-paises': () => ({
    listPaises: paises.map(({ id, nombre }) => ({ codigo: String(id), nombre })),
  }),

  '/api/giros/actualizar-numero-contacto': (peticion) => {
    exigir(peticion, 'celular', 'colaboradorId');
    return {};
  },

  '/api/giros/enviar-giro': (peticion, mundo, cliente) => {
    const remitente = registro(peticion, 'remitente');
    const beneficiario = registro(peticion, 'beneficiario');
    const giro = registro(peticion, 'giro');
    exigir(remitente, 'identificacion');
    exigir(beneficiario, 'identificacion', 'celular', 'tipoDocumento');
    exigir(giro, 'codigoAgenciaOrigen', 'codigoAgenciaDestino', 'ciudadDestinoId');
    exigir(giro, 'deptoDestinoId', 'codigoCaja', 'usuarioAgencia');
    exigir(peticion, 'ciudadId', 'departamentoId');
    // Giros that start at `BeneficiarioDocumentGirosPage` have no declarations and no face check.
    const declara = textoOpcional(remitente, 'tipoSolicitudDOF');
    // This field decides how much the sender must supply. When it is empty, none of these checks
    // run. With "*" the shareholding statement and the face response are required, and with any
    // other text `constanciaDOF` is required too.
    if (declara) {
      exigir(remitente, 'constanciaParticipacionAccionaria');
      exigir(peticion, 'respuestaAmazon');
      if (declara !== '*') exigir(remitente, 'constanciaDOF');
    }

    // Two amounts arrive here: `valor` includes the costs and `valorSinConcepto` doesn't. The
    // price lines are checked against the second, and their total must equal the first. A giro of
    // 100,000 therefore needs a `valor` of 105,355.
    const valor = numero(peticion, 'valor');
    const cobrado = exigirConceptos(
      lista(peticion, 'listadoConceptos'),
      numero(giro, 'valorSinConcepto'),
    );
    if (valor !== cobrado) throw new PeticionIlegible(`"valor" must be ${cobrado}`);
    const nombres = texto(beneficiario, 'nombres');
    // Subproducts paid at a gateway get a transaction id without any movement in the wallet. Both
    // branches return an id, so the code below doesn't need to know which one ran.
    const transaccionId = PAGADOS_AFUERA.includes(texto(peticion, 'subproductoId'))
      ? mundo.nuevaTransaccion()
      : cobrar(mundo, cliente, valor, ['GIRO', 'Envío'], peticion, nombres);
    // Runs after the charge, so a charge that throws leaves no giro behind. The newest giro goes
    // first. The recorded amount is the one without costs, and a city id that isn't known gives an
    // empty destination instead of an error.
    cliente.girosEnviados.unshift({
      pin: transaccionId,
      valor: numero(giro, 'valorSinConcepto'),
      fecha: new Date(),
      estado: 'PENDIENTE',
      destino: ciudadPorId(numero(giro, 'ciudadDestinoId'))?.nombre ?? '',
      beneficiario: {
        tipoDocumentoId: numero(registro(beneficiario, 'tipoDocumento'), 'id'),
        identificacion: texto(beneficiario, 'identificacion'),
        nombres,
        apellido: texto(beneficiario, 'primerApellido'),
      },
    });
    return {
      transaccionId,
      saldoActual: String(cliente.saldo),
      ventaCruzada: { esVentaCruzada: 'N' },
    };
  },

  '/api/giros/guardar-peps': (peticion, _mundo, cliente) => anotarPeps(peticion, cliente),

  '/api/giros/guardar-tercero-peps': (peticion, _mundo, cliente) => anotarPeps(peticion, cliente),

  '/api/giros/actualizar-tercero': (peticion, _mundo, cliente) => {
    exigir(peticion, 'usuarioAgencia', 'codigoAgencia', 'codigoCaja', 'colaboradorId');
    exigir(registro(peticion, 'tercero'), 'identificacion', 'email', 'celular', 'tipoPersona');
    // `remitente` in giros.ts reads this entry to ask for an e-mail update, so later opening
    // requests no longer ask for it.
    cliente.debeEnGiros = cliente.debeEnGiros.filter((deuda) => deuda !== 'contacto');
    return {};
  },

  '/api/giros/enviar-info-pendiente': (peticion) => {
    // Only checks the fields of both people; no state changes.
    exigir(registro(peticion, 'remitente'), 'tipoSolicitudDOF');
    exigir(registro(peticion, 'beneficiario'), 'nombres');
    return {};
  },

  '/api/giros/initPantallaTransferencia': (peticion) => {
    // The agency follows from the city in the request. Inside the `map` below, `codigo` is the
    // code of a document type and hides the agency's `codigo` from this line.
    const { codigo, codigoCaja, usuario } = agenciaPrincipal(lugarDe(peticion).ciudad);
    return {
      listadoTiposDocumento: tiposDocumento.map(({ id, codigo, nombre }) => ({
        id,
        codigoQuenda: codigo,
        nombre,
      })),
      agenciaQuenda: { codigo, codigoCaja, usuario },
      listadoMensajes: texto(peticion, 'identificadorMensajes').split(',').map(textoNumero),
    };
  },

  '/api/giros/validarBeneficiario': (peticion, mundo) => {
    const { codigoQuenda } = registro(peticion, 'listaTiposDocumentoSel');
    const identificacion = texto(peticion, 'strIdentificacion');
    // A missing beneficiary is reported as "1" in a normal reply, while `validarBeneficiarioValor`
    // and `realizarTransferencia` throw a `Rechazo` for it.
    return buscar(conBilletera(mundo), String(codigoQuenda), identificacion)
      ? { respuesta: '0', mensaje: 'OK' }
      : { respuesta: '1', mensaje: '' };
  },

  '/api/giros/validarBeneficiarioValor': (peticion, mundo) => {
    // This request has the numeric id of the document type, but `buscar` compares text codes, so
    // the id is turned into its code first.
    const tipo = tipoDocumento(numero(peticion, 'tipoIdentificacion'))?.codigo ?? '';
    const quien = buscar(conBilletera(mundo), tipo, texto(peticion, 'identificacion'));
    if (!quien) throw new Rechazo('No encontramos a tu beneficiario.');
    // Too high an amount is answered with `codigoSalida` "2" and a message, not with an exception.
    // Code "1" comes with the beneficiary's data.
    if (numero(peticion, 'valorATransferir') > TOPE_TRANSFERENCIA) {
      return { codigoSalida: '2', mensaje: 'Tu beneficiario no puede recibir ese valor.' };
    }
    return {
      codigoSalida: '1',
      primerNombre: quien.primerNombre,
      segundoNombre: quien.segundoNombre || '*',
      identificacion: quien.identificacion,
      usuarioId: quien.identificacion,
      mensaje: 'Para autorizar tu transferencia te tomaremos una foto. ¿Quieres continuar?',
    };
  },

  '/api/giros/consultarValorTransferencia': (peticion) => {
    const listConceptos = conceptos(pedirConceptos(peticion));
    // The total is sent as text with a decimal part, such as "105355.0" for a transfer of 100,000.
    // The lines go along because `realizarTransferencia` expects them back unchanged.
    return { valorTransferencia: `${total(listConceptos)}.0`, listConceptos };
  },

  '/api/giros/realizarTransferencia': (peticion, mundo, cliente) => {
    exigir(registro(peticion, 'usuarioRemitente'), 'identificacion', 'tipoIdentificacion');
    exigir(registro(peticion, 'agenciaTransferencia'), 'usuarioGiro', 'codigoAgenciaGiro');
    exigir(peticion, 'versionFront', 'departamentoId', 'ciudadId');
    const destino = registro(peticion, 'usuarioBeneficiario');
    exigir(destino, 'terceroId');
    const valor = numero(peticion, 'valor');
    // Here `valor` is the amount without costs, unlike in `enviar-giro`. `cobrado` is the total
    // that the sender pays.
    const cobrado = exigirConceptos(lista(peticion, 'listConceptos'), valor);
    const quien = buscar(
      conBilletera(mundo),
      texto(destino, 'tipoIdentificacionQuenda'),
      texto(destino, 'identificacion'),
    );
    // The beneficiary is looked up again and must exist before any money moves.
    if (!quien) throw new Rechazo('No encontramos a tu beneficiario.');
    cobrar(
      mundo,
      cliente,
      cobrado,
      ['TRANSFERENCIA POSTAL', 'Envío'],
      peticion,
      quien.primerNombre,
    );
    // Only the amount without costs reaches the beneficiary: for 100,000 the sender is charged
    // 105,355 and this balance grows by 100,000. The line stays after the charge, so a charge that
    // throws credits nobody.
    quien.saldo += valor;
    return {
      saldoActual: String(cliente.saldo),
      mensaje: `Tu transferencia para ${quien.primerNombre} fue exitosa. El dinero ya está en su billetera.`,
    };
  },
};
