/** Payment of bills, by reference or barcode, and sale of pins for entertainment services. */
import type { Cliente, Mundo } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, lista, numero, Rechazo, registro, texto } from '../peticion';
import { lugarDe } from '../red';
import { debeActualizarDatos } from './usuario';

/**
 * A company has no id of its own. Its position in `recaudadores` identifies it, and the codes sent
 * to the app are calculated from that position.
 */
interface Recaudador {
  nombre: string;
  icono: string;
  /**
   * How the customer finds a bill: by reference ("ref"), document ("cc") or barcode ("cb"). If the
   * list is empty, the customer enters the reference, and the app doesn't search for the bill.
   */
  busca: ('ref' | 'cc' | 'cb')[];
  /**
   * The amount shown when a bill is looked up by reference or document. It also fills both the
   * minimum and the maximum when there are no `limites`.
   */
  valor: number;
  /** The customer may change the amount within these limits. */
  limites?: [minimo: number, maximo: number];
  /**
   * Extra fields to ask of the person who pays. When this is present, registrar-recaudo requires
   * at least as many answers as there are fields.
   */
  datos?: unknown[];
  /**
   * The menu sends the opposite of this as `web`, so a company without the flag is marked as
   * available there.
   */
  soloTelefono?: boolean;
}

/** The barcode of a bill: 7707, the reference (10 digits), the amount (8) and the due date (8). */
const MASCARA = '^7707(\\d{10})(\\d{8})(\\d{8})$';
/**
 * An asterisk stands for "no value" in the answers, in place of null or an empty text.
 */
const VACIO = '*';
/**
 * Days from now until an ordinary bill is due.
 */
const PLAZO = 5;

/**
 * Builds one form field. `resto` is spread last, so whatever it contains replaces the defaults: a
 * required text of at least three characters.
 */
const dato = (orden: number, nameInput: string, Descripcion: string, resto: object = {}) => ({
  orden,
  nameInput,
  Descripcion,
  typeInput: 'text',
  tipoDato: 'T',
  Valor: VACIO,
  label: VACIO,
  placeholder: Descripcion,
  required: true,
  minLength: 3,
  pattern: '^[a-zA-ZñÑáéíóúÁÉÍÓÚ0-9 #.\\-]*$',
  ...resto,
});

/**
 * The fields are listed out of sequence on purpose of `orden`, which runs 3, 1, 2, 4, 5; the
 * position in the array doesn't give the place in the form. All five count towards the minimum in
 * registrar-recaudo, even the optional address.
 */
const DATOS_CREDITO = [
  dato(3, 'direccionPagador', 'Dirección', { required: false }),
  dato(1, 'tipoDocumento', 'Tipo de documento', {
    typeInput: 'select',
    tipoDato: 'L',
    Valor: 'CC^Cédula de ciudadanía=CE^Cédula de extranjería',
    label: 'Tipo de documento',
    placeholder: VACIO,
  }),
  dato(2, 'nombrePagador', 'Nombre de quien paga'),
  dato(4, 'telefonoPagador', 'Teléfono', {
    typeInput: 'tel',
    minLength: 10,
    pattern: '^[0-9]{10}$',
  }),
  dato(5, 'fechaNacimiento', 'Fecha de nacimiento', { typeInput: 'date' }),
];

/**
 * Add new companies at the end. The position gives the subproduct, the approval code and
 * idEmpresaExterna, so inserting or sorting would make those values point to another company.
 */
const recaudadores: Recaudador[] = [
  { nombre: 'Energía del Centro', icono: 'icono_energia.png', busca: ['ref', 'cc'], valor: 84_300 },
  {
    nombre: 'Acueducto Municipal',
    icono: 'icono_acueducto.png',
    busca: ['ref'],
    valor: 52_000,
    limites: [10_000, 100_000],
  },
  { nombre: 'Gas Andino', icono: 'Icono_Gas.png', busca: ['cb'], valor: 31_700 },
  {
    nombre: 'Crédito Fácil',
    icono: 'icono_credito.png',
    busca: ['ref'],
    valor: 120_000,
    datos: DATOS_CREDITO,
  },
  {
    nombre: 'Ventas por Catálogo',
    icono: 'icono_catalogo.png',
    busca: [],
    valor: 20_000,
    limites: [20_000, 500_000],
  },
  {
    nombre: 'Televisión Satelital',
    icono: 'icono_television.png',
    busca: ['ref', 'cb'],
    valor: 67_900,
    soloTelefono: true,
  },
];

const subproducto = (i: number) => 701 + i;
/**
 * Gas Andino, at position 2, gets R103 here and 703 from `subproducto`.
 */
const codigoDe = (i: number) => `R${101 + i}`;

/**
 * Finds the company by calculating the code of each position and comparing, so no separate table
 * of codes has to be kept in step. It returns the position too, because callers derive further ids
 * from it.
 */
function recaudadorDe(codigo: string): [Recaudador, number] {
  const i = recaudadores.findIndex((_uno, j) => codigoDe(j) === codigo);
  if (i < 0) throw new Rechazo('Este servicio no está disponible.');
  return [recaudadores[i], i];
}

/** A reference that begins with 9 gives an overdue bill, so that this case can be tried. */
function vencimiento(referencia: string): string {
  // A reference such as 9001 is due 30 days ago, and 1001 is due 5 days from now.
  const dias = referencia.startsWith('9') ? -30 : PLAZO;
  const fecha = new Date(Date.now() + dias * 24 * 3600 * 1000);
  // The day is formatted in the en-US style, with the month abbreviated, and a fixed midnight is
  // appended. The current time of day is thus dropped.
  return `${fecha.toLocaleDateString('en-US', { dateStyle: 'medium' })} 12:00:00 AM`;
}

/**
 * No flag marks a bill as paid. It counts as paid when a movement of any customer, not just the
 * current one, has a 'Referencia' detail with this exact text. The label must therefore stay the
 * same as the one written by `pagarFactura`, and references must be in the same form, with or
 * without leading zeros.
 */
const estaPagada = (mundo: Mundo, referencia: string) =>
  mundo.clientes.some(({ movimientos }) =>
    movimientos.some(({ detalle }) =>
      detalle.some(([etiqueta, valor]) => etiqueta === 'Referencia' && valor === referencia),
    ),
  );

function leerCodigo(codigo: string): { referencia: string; valor: number } {
  // The first element of the match is the whole barcode and is skipped. When the text doesn't fit
  // the mask, `exec` returns null, the empty array takes its place and `referencia` is undefined.
  // The due date is matched but not extracted.
  const [, referencia, valor] = new RegExp(MASCARA).exec(codigo) ?? [];
  if (!referencia) throw new Rechazo('El código de barras no es de este servicio.');
  // Going through `Number` drops the leading zeros: 0000012345 becomes '12345', and an amount of
  // 00031700 becomes 31700.
  return { referencia: String(Number(referencia)), valor: Number(valor) };
}

/**
 * The common form to which the payment by reference and the payment by barcode reduce their
 * different requests.
 */
interface Pago {
  nombre: string;
  referencia: string;
  valor: number;
  subproductoId: string;
  colaboradorId: number;
}

function pagarFactura(mundo: Mundo, cliente: Cliente, pago: Pago) {
  const { nombre, referencia, valor, subproductoId, colaboradorId } = pago;
  // This must come before the movement, because the movement is itself what makes `estaPagada`
  // true. It also covers a bill that was paid after the customer looked it up.
  if (estaPagada(mundo, referencia)) throw new Rechazo('Esta factura ya fue pagada.');
  // The amount is negated to charge the wallet. The 'Referencia' detail is more than a description
  // for the customer: it is the record by which later requests recognise this bill as paid.
  const transaccionId = mundo.mover(cliente, -valor, {
    productoId: '7',
    subproductoId,
    tipo: ['RECAUDO', nombre],
    colaboradorId,
    detalle: [['Referencia', referencia]],
  });
  return { saldoActual: String(cliente.saldo), transaccionId };
}

/** The common part of the opening requests for bills and for pins. */
const apertura = (peticion: unknown, cliente: Cliente) => {
  // The place is returned under other names here (idColaborador, idCiudad, idDepartamento), while
  // `porCodigo` spreads the same ids unchanged.
  const { proveedorId, ciudadId, departamentoId } = lugarDe(peticion).ids;
  return {
    logId: 9001,
    idColaborador: proveedorId,
    idCiudad: ciudadId,
    idDepartamento: departamentoId,
    actualizar: {
      actualizar: debeActualizarDatos(cliente),
      mensaje: 'Para pagar tus servicios debes actualizar tu información.',
    },
  };
};

/** The companies whose bills can be paid with a barcode. */
const porCodigo = (peticion: unknown) => {
  // Positions are taken before filtering, and that order matters. Gas Andino keeps 703 and R103,
  // and Televisión Satelital keeps 706 and R106. Filtering first would number them 701 and 702,
  // and `recaudadorDe` would then find other companies.
  const { ciudad, ids } = lugarDe(peticion);
  return {
    ...ids,
    colaboradorId: ids.proveedorId,
    codigoDaneDepartamento: ciudad.departamento.codigoDane,
    listadoSubProductos: recaudadores
      .map(({ nombre, busca }, i) => ({
        subproductoId: subproducto(i),
        nombre,
        codigoColaborador: codigoDe(i),
        busca,
      }))
      .filter(({ busca }) => busca.includes('cb')),
  };
};

/**
 * The position gives both the subproduct and, in reverse, the `orden` of the menu: Netflix gets
 * 801 and 6, Office gets 806 and 1. The payment turns the subproduct back into a name by the same
 * rule.
 */
const servicios = ['Netflix', 'Spotify', 'Xbox', 'PSN', 'Freefire', 'Office'];
/**
 * Every service is offered at these same three amounts.
 */
const PRECIOS = [30_000, 15_000, 60_000];

export const recaudos: Operaciones = {
  '/api/recaudo-epayment/init-recaudo-epayment': (peticion, _mundo, cliente) => ({
    ...apertura(peticion, cliente),
    menu: recaudadores.map(({ nombre, icono, soloTelefono }, i) => ({
      nombreRecaudo: nombre,
      iconoRecadudo: icono,
      codigoHolomogacion: codigoDe(i),
      web: !soloTelefono,
    })),
  }),

  '/api/recaudo-epayment/consulta-recaudo': (peticion) => {
    exigir(peticion, 'logId');
    const [{ busca, limites, datos, valor }, i] = recaudadorDe(
      texto(peticion, 'codigoHolomogacion'),
    );
    // `limites` controls whether the amount can be typed. Acueducto Municipal has them, so the
    // flags are true and the range is 10000 to 100000. Energía del Centro has none, so the flags
    // are false and both ends are 84300. An empty `busca` turns off both searches, and the
    // customer enters the reference by hand.
    return {
      usuario: 'PAGOS',
      nitEmpresa: `90000000${i}`,
      idPuntoVenta: 12,
      pkUsuarioAplicacion: 34,
      PkSeccaja: 56,
      idSubproducto: subproducto(i),
      Id: 1,
      concepto: {
        realizaConsulta: busca.includes('ref'),
        consultaCedula: busca.includes('cc'),
        validaFechaLimitePago: true,
        idEmpresaExterna: i,
        ldatoAdicional: datos ?? [],
        conceptoDetalle: {
          pkSecconcepto: 70 + i,
          pkSecconceptoDetalle: 80 + i,
          digitaValor: !!limites,
          validaValorMinimo: !!limites,
          valorMinimo: limites?.[0] ?? valor,
          validaValorMaximo: !!limites,
          valorMaximo: limites?.[1] ?? valor,
          camposCodigoBarras: busca.includes('cb') ? 'REF,VALOR,FECHA' : VACIO,
          mascaraCodigoBarras: MASCARA,
        },
      },
    };
  },

  '/api/recaudo-epayment/detalle-recaudo': (peticion, mundo, cliente) => {
    exigir(peticion, 'usuario', 'nitEmpresa', 'idPuntoVenta', 'identificacionUsuario');
    exigir(peticion, 'pkSecconcepto', 'pkSecconceptoDetalle', 'ciudad', 'departamento');
    // The company arrives here as its position, the number that consulta-recaudo sent as
    // idEmpresaExterna, and not as its R code.
    const { valor } = recaudadores[numero(peticion, 'idEmpresaExternaConcepto')];
    const documento = texto(peticion, 'pIdentificacion');
    // A search by document finds one bill. Its reference is made from the document number.
    const numeroReferencia = texto(peticion, 'pNumeroReferencia') || `55${documento}`;
    // For a search by document 123456, the reference tested is 55123456. A bill found that way
    // becomes unavailable once it is paid under that made-up reference, which is also the one
    // returned below.
    if (estaPagada(mundo, numeroReferencia)) throw new Rechazo('Esta factura ya fue pagada.');
    return {
      detalleRecaudo: [
        {
          numeroReferencia,
          valor,
          fechaLimitePago: vencimiento(numeroReferencia),
          identificacionCliente: cliente.identificacion,
          nombreCliente: `${cliente.primerNombre} ${cliente.primerApellido}`,
          ldatosAdicionales: [],
          pkSecconcepto: texto(peticion, 'pkSecconcepto'),
          pkSecconceptoDetalle: texto(peticion, 'pkSecconceptoDetalle'),
          horaConsulta: new Date().toTimeString().slice(0, 8),
        },
      ],
    };
  },

  '/api/recaudo-epayment/consulta-cliente-recaudo': (peticion, _mundo, cliente) => {
    exigir(peticion, 'tipoDocumento', 'documento');
    // The address uses `??`, so only a null or undefined one is replaced by the asterisk; an empty
    // text is returned as it is.
    return {
      nombreCliente: `${cliente.primerNombre}  ${cliente.primerApellido} `,
      telefonoCliente: cliente.numero,
      direccionCliente: cliente.direccion ?? VACIO,
    };
  },

  '/api/recaudo-epayment/verificar-referencia': (peticion, mundo) =>
    estaPagada(mundo, texto(peticion, 'numeroReferencia')),

  '/api/recaudo-epayment/registrar-recaudo': (peticion, mundo, cliente) => {
    exigir(peticion, 'usuario', 'nitEmpresa', 'idPuntoVenta', 'pkUsuarioAplicacion', 'pkSeccaja');
    exigir(peticion, 'ciudadId', 'departamentoId');
    // The request carries a list of concepts, and the payment is built from its first entry. The
    // total amount, the subproduct and the collaborator come from the outer request instead.
    const [concepto] = lista(peticion, 'lpagosConcepto');
    exigir(concepto, 'id', 'pkSecconcepto', 'pkSecconceptoDetalle', 'idEmpresaExterna');
    // Companies without extra fields get an empty array, so the check below asks nothing of them.
    const { datos = [] } = recaudadores[numero(concepto, 'idEmpresaExterna')];
    // Only the number of answers is compared, not their names or contents. Crédito Fácil needs
    // five, so four are refused.
    if (lista(concepto, 'ldatosAdicionales').length < datos.length) {
      throw new Rechazo('Faltan datos de la persona que paga.');
    }
    return pagarFactura(mundo, cliente, {
      nombre: texto(concepto, 'nombreSubProducto'),
      referencia: texto(concepto, 'pNumeroReferencia'),
      valor: numero(peticion, 'valorTotalRecaudo'),
      subproductoId: texto(peticion, 'subproductoId'),
      colaboradorId: numero(peticion, 'colaboradorId'),
    });
  },

  '/api/recaudo-factura/abrir-pantalla-recaudo': porCodigo,
  '/api/recaudo-factura/listar-recaudo-ubicacion': porCodigo,

  '/api/recaudo-factura/procesar-codigo-barras': (peticion, mundo) => {
    exigir(peticion, 'idColaborador', 'codigoDaneDepartamento');
    const recaudo = registro(peticion, 'recaudo');
    // Called just for its refusal when the code belongs to no company; the returned pair isn't
    // needed.
    recaudadorDe(texto(recaudo, 'codigoProductoColaborador'));
    // In a barcode made of 7707, 0000012345, 00031700 and eight digits of date, the reference is
    // '12345' and the amount to collect is 31700.
    const { referencia, valor } = leerCodigo(texto(recaudo, 'referenciaRecaudar'));
    if (estaPagada(mundo, referencia)) throw new Rechazo('Esta factura ya fue pagada.');
    return { valorRecaudar: valor };
  },

  '/api/recaudo-factura/realizar-recaudo': (peticion, mundo, cliente) => {
    exigir(peticion, 'ciudadId', 'departamentoId', 'codigoDaneDepartamento');
    exigir(peticion, 'codigoProductoColaborador');
    // The barcode is read again so that the stored reference has no leading zeros, the form that
    // procesar-codigo-barras looks up. Storing the raw digits would keep `estaPagada` from
    // recognising the bill. The amount charged is the `valor` of the request.
    return pagarFactura(mundo, cliente, {
      nombre: texto(peticion, 'nombreRecaudo'),
      referencia: leerCodigo(texto(peticion, 'referenciaRecaudar')).referencia,
      valor: numero(peticion, 'valor'),
      subproductoId: texto(peticion, 'subproductoId'),
      colaboradorId: numero(peticion, 'colaboradorId'),
    });
  },

  '/api/pines-epayment/abrir-pines-epayment': (peticion, _mundo, cliente) => ({
    ...apertura(peticion, cliente),
    menu: servicios.map((nombreRecaudo, i) => ({
      nombreRecaudo,
      iconoRecadudo: `${nombreRecaudo}.png`,
      idSubproducto: 801 + i,
      orden: servicios.length - i,
      web: true,
    })),
  }),

  '/api/pines-epayment/servicio-pines': (peticion, _mundo, cliente) => {
    exigir(peticion, 'logId', 'idCiudad', 'idDepartamento', 'idColaborador');
    const nombre = texto(peticion, 'nombreSubprodcuto');
    // Each price yields one card, and its position gives its ids and code. For Netflix, the first
    // has the value '30000', the code P0 and the description "de 30 mil pesos".
    return {
      pkSeccaja: 56,
      pkUsuarioAplicacion: 34,
      servicios: PRECIOS.map((valor, i) => ({
        valor: String(valor),
        descripcion: `Tarjeta ${nombre} <br>de ${valor / 1000} mil pesos`,
        idEmpresaExterna: 40 + i,
        pkSecconcepto: 50 + i,
        pkSecconceptoDetalle: 60 + i,
        codigoHomologacion: `P${i}`,
        ldatoAdicionales: [{ placeholder: 'Correo electrónico', valor: cliente.email }],
      })),
    };
  },

  '/api/pines-epayment/registro-pago-pines': (peticion, mundo, cliente) => {
    exigir(peticion, 'referencia', 'idEmpresaExterna', 'pkSecconcepto', 'pkSecconceptoDetalle');
    exigir(peticion, 'pkSeccaja', 'pkUsuarioAplicacion', 'ciudadId', 'departamentoId');
    exigir(peticion, 'codigoHomologacion', 'ldatosAdicionales');
    const subproductoId = texto(peticion, 'subproductoId');
    // The name of the service is recovered from the subproduct: 803 minus 801 is 2, which is Xbox.
    // An id outside the list gives an empty name. The detail is labelled 'Número', so `estaPagada`
    // doesn't take a pin sale for a paid bill, and the same reference can be used for several
    // purchases.
    const transaccionId = mundo.mover(cliente, -numero(peticion, 'valor'), {
      productoId: '8',
      subproductoId,
      tipo: ['PINES', servicios[Number(subproductoId) - 801] ?? ''],
      colaboradorId: numero(peticion, 'colaboradorId'),
      detalle: [['Número', texto(peticion, 'referencia')]],
    });
    return { saldoActual: String(cliente.saldo), transaccionId };
  },
};
