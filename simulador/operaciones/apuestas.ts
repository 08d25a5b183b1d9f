/** The game Chance, and the opening request that all games share. */
import { ciudadPorId, esEjeCafetero, sinTildes } from '../lugares';
import type { Cliente } from '../mundo';
import type { Operaciones } from '../operacion';
import {
  comoRegistro,
  exigir,
  lista,
  numero,
  PeticionIlegible,
  Rechazo,
  texto,
  textoOpcional,
} from '../peticion';
import { esColaboradorDelEje, lugarDe } from '../red';
import { debeActualizarDatos } from './usuario';

/**
 * A percentage. It is reported with the sale and on the receipt, and is not added to the price.
 */
export const IVA = 19;
const MINIMO_CHANCE = 500;
const MENSAJE_CLIENTE = 'Para jugar debes actualizar tu información.';

export interface Modo {
  subproductoId: number;
  nombre: string;
  codigoColaborador: string;
  codigoServicioColaborador: string;
  /** "S": this mode is only sold together with another game, such as Vireno. */
  es_incentivo: 'S' | 'N';
  /**
   * Both ends are included: [3, 4] accepts three or four digits.
   */
  cifras: [minimo: number, maximo: number];
}

/**
 * Derives both partner codes from the id, so 201 gives '1201' and '2201'. Requests are matched
 * against these codes, so the offsets must stay the same for all modes.
 */
export const modo = (
  subproductoId: number,
  nombre: string,
  cifras: Modo['cifras'],
  es_incentivo: Modo['es_incentivo'] = 'N',
): Modo => ({
  subproductoId,
  nombre,
  codigoColaborador: String(subproductoId + 1000),
  codigoServicioColaborador: String(subproductoId + 2000),
  es_incentivo,
  cifras,
});

const modosChance = [
  modo(201, 'Chance 4 cifras', [4, 4]),
  modo(202, 'Chance 3 cifras', [3, 3]),
  modo(203, 'Chance 3 y 4 cifras', [3, 4]),
  modo(204, 'Chance 2 cifras', [2, 2]),
  modo(211, 'Chance con Vireno', [3, 4], 'S'),
  modo(212, 'Chance con Lumichance', [4, 4], 'S'),
];

/**
 * Ids and codes follow the position: the first lottery is 1 and '301', the third 3 and '303'.
 * Inserting a name in the middle renumbers those after it. `nombreCorto` is not unique, since both
 * Cóndor lotteries shorten to the same six letters; use `loteriaId` to tell them apart.
 */
export const loterias = [
  'Cóndor Día',
  'Cóndor Noche',
  'Páramo',
  'Litoral',
  'Sabana Tarde',
  'Sabana Noche',
  'Cafetal',
  'Llanera',
].map((nombre, i) => ({
  loteriaId: i + 1,
  codigoLoteriaColaborador: String(301 + i),
  nombreCorto: sinTildes(nombre).replace(/ /g, '').slice(0, 6),
  nombre,
}));

export const valoresFijos = [500, 1000, 2000, 3000, 5000, 10_000].map((valor, i) => ({
  valor,
  idValorFijoColaborador: i + 1,
}));

/** The app reads these texts by position. A desktop browser shows the third one instead of the game. */
const textosDeJuego = [
  {
    mensaje: 'Si tu amigo gana, reclama el premio con su documento en las agencias de',
    url: '{sitio}/paginas/terminos-comerciales',
    palabra: '',
  },
  { mensaje: '', url: '{sitio}/paginas/politica-datos', palabra: '' },
  {
    mensaje:
      'Los juegos están en la aplicación de tu celular. Descárgala y entra con tu mismo número.',
    url: '{sitio}/paginas/descarga',
    palabra: 'Descárgala',
  },
  { mensaje: 'Ingresa los datos de tu amigo', url: '', palabra: '' },
  { mensaje: 'Los datos no coinciden.', url: '', palabra: '' },
  { mensaje: '¿Para quién es la apuesta?', url: '', palabra: '' },
];

/**
 * Builds the part of the opening answer that does not depend on the game. The digit limits are
 * taken out of each mode, as the app gets them from the product detail as `minCifra` and
 * `maxCifra`. The results screens pass an empty list of modes because nothing is sold there.
 */
export function abrirJuego(peticion: unknown, cliente: Cliente, modos: Modo[]) {
  const { ids, ciudad } = lugarDe(peticion);
  return {
    ...ids,
    actualizarDatos: debeActualizarDatos(cliente),
    mensajeCliente: MENSAJE_CLIENTE,
    listadoSubProductos: modos.map(({ cifras: _cifras, ...resto }) => resto),
    listadoMensajeParametrizables: textosDeJuego,
    esEjeCafetero: esEjeCafetero(ciudad) ? 'S' : 'N',
    nombreColaborador: 'TALGENSA TALVERA GESTION NACIONAL SA',
  };
}

/**
 * Added once per bet, not per lottery. The keys must match the request flags `esVireno` and
 * `esLumichance`.
 */
const PRECIO_INCENTIVO = { Vireno: 1500, Lumichance: 1000 };

/**
 * Only checks the place of a bet and returns nothing: it throws when a field is missing or when
 * the city id and the name disagree. 11001 goes with 'Bogotá'; 66001 with that name is refused.
 */
export function leerLugar(peticion: unknown): void {
  exigir(peticion, 'colaboradorId', 'departamentoId', 'latitudApuesta', 'longitudApuesta');
  // An unknown id gives undefined, which never equals the text, so it fails the same check.
  const municipio = ciudadPorId(numero(peticion, 'ciudadId'))?.nombre;
  if (municipio !== texto(peticion, 'nombreMunicipio')) {
    throw new PeticionIlegible('ciudadId and nombreMunicipio are not the same place');
  }
}

/** Reads the fields that the price request and the sale have in common. */
function leerChance(peticion: unknown) {
  // The fields of Vireno and Lumichance must be present even in a plain Chance bet.
  exigir(peticion, 'codigoServicioColaborador', 'nombreProductoColaborador', 'tieneValoresFijos');
  leerLugar(peticion);
  exigir(peticion, 'listadoLoteriaVireno', 'numerosApostadosVireno', 'valorVireno');
  exigir(peticion, 'listadoLoteriaLumichance', 'numerosApostadosLumichance', 'valorLumichance');
  const modo = modosChance.find(
    ({ codigoColaborador }) => codigoColaborador === texto(peticion, 'idProductoColaborador'),
  );
  // The mode is found by its partner code, and the subproduct id must point to the same one:
  // '1201' goes only with 201.
  if (!modo || modo.subproductoId !== numero(peticion, 'subproductoId')) {
    throw new PeticionIlegible('There is no such chance mode');
  }
  // Kept as text, because leading zeros count as digits: '0012' is a four-digit number.
  const numeroApostado = texto(peticion, 'numeroApostado');
  const [minimo, maximo] = modo.cifras;
  // Anchored at both ends, so the whole text must be digits. For [3, 4] the pattern is ^\d{3,4}$,
  // which refuses '12' and '12345'.
  if (!new RegExp(`^\\d{${minimo},${maximo}}$`).test(numeroApostado)) {
    throw new Rechazo('El número no tiene las cifras de esta modalidad.');
  }
  const cantidad = lista(peticion, 'listadoLoteria').length;
  if (cantidad === 0) throw new Rechazo('Escoge al menos una lotería.');
  const valorUnitario = numero(peticion, 'valorUnitario');
  // The minimum holds for each lottery and not for the sum: 400 on two lotteries is refused
  // although it makes 800.
  if (valorUnitario < MINIMO_CHANCE) {
    throw new Rechazo(`El valor mínimo por lotería es $${MINIMO_CHANCE}.`);
  }
  // Takes the first flag that is exactly true, so a bet carries at most one extra price, and
  // Vireno comes before Lumichance.
  const incentivo = (['Vireno', 'Lumichance'] as const).find(
    (nombre) => comoRegistro(peticion)[`es${nombre}`] === true,
  );
  return {
    modo,
    numeroApostado,
    total: valorUnitario * cantidad,
    precioIncentivo: incentivo ? PRECIO_INCENTIVO[incentivo] : 0,
  };
}

/**
 * None of these routes sets `acceso`, so each one gets a logged-in customer. Only the sale moves
 * money; the others read or check.
 */
export const apuestas: Operaciones = {
  '/api/apuestas/cargar-pantalla-apuestas': (_peticion, _mundo, cliente) => ({
    actualizarDatos: debeActualizarDatos(cliente),
    mensajeCliente: MENSAJE_CLIENTE,
  }),

  '/api/apuestas/consultar-productos-colaborador': (peticion) => {
    const { ciudad } = lugarDe(peticion);
    return {
      listaProductosActivos: [
        { nombre: 'CHANCE', activo: 'S' },
        { nombre: 'LOTERIA', activo: 'S' },
        { nombre: 'BIS ACIERTO', activo: esEjeCafetero(ciudad) ? 'S' : 'N' },
      ],
    };
  },

  '/api/billetera/validar-preventa': (peticion, _mundo, cliente) => {
    exigir(peticion, 'subProductoId');
    // A bet that costs exactly the whole balance passes.
    if (numero(peticion, 'valorTransaccion') > cliente.saldo) {
      throw new Rechazo('Tu saldo no es suficiente. Recárgalo y vuelve a intentarlo.');
    }
    return {};
  },

  '/api/chance/abrir-pantalla-chance': (peticion, _mundo, cliente) => ({
    ...abrirJuego(peticion, cliente, modosChance),
    chanceTerceros: 'S',
  }),

  '/api/chance/consulta-chance-tercero-activo': () => ({ chanceTerceros: true }),

  '/api/chance/consultar-detalle-producto': (peticion) => {
    const codigo = texto(peticion, 'idProductoColaborador');
    const modo = modosChance.find(({ codigoColaborador }) => codigoColaborador === codigo);
    if (!modo) throw new Rechazo('Esta modalidad no está disponible.');
    return {
      listadoLoterias: loterias,
      listadoValoresFijos: valoresFijos,
      tieneValoresFijos: esColaboradorDelEje(numero(peticion, 'proveedorId')),
      minCifra: modo.cifras[0],
      maxCifra: modo.cifras[1],
    };
  },

  '/api/chance/preventa-chance': (peticion) => {
    const { total, precioIncentivo } = leerChance(peticion);
    // `valorTotal` leaves out the extra game, which is added only in the answer. Two lotteries at
    // 2000 with Vireno: the app sends 4000 and gets back 5500, the price the sale then expects.
    if (numero(peticion, 'valorTotal') !== total) {
      throw new PeticionIlegible('valorTotal is not the value of one lottery times the lotteries');
    }
    return { valor: total + precioIncentivo };
  },

  '/api/chance/vender-chance': (peticion, mundo, cliente) => {
    // All checks run before the money moves, so a bet that fails one of them leaves balance and
    // movements as they were.
    const { modo, numeroApostado, total, precioIncentivo } = leerChance(peticion);
    exigir(peticion, 'esCombinado');
    const nombres = lista(peticion, 'listadoLoteria').map((loteria) => {
      exigir(loteria, 'codigoColaborador', 'nombreCorto');
      // The receipt shows the name from our own table, found by id, and not the short name in the
      // request.
      const vendida = loterias.find(({ loteriaId }) => loteriaId === numero(loteria, 'id'));
      if (!vendida) throw new PeticionIlegible('There is no such lottery');
      return vendida.nombre;
    });
    // A promotion has a fixed price. It may differ from the value per lottery times the number of
    // lotteries.
    const valor = numero(peticion, 'valor');
    // A missing or zero promotion price falls through to the computed one. Here `||` matters: `??`
    // would keep the 0 or NaN that Number returns.
    const esperado = Number(textoOpcional(peticion, 'valorPromocional')) || total + precioIncentivo;
    if (valor !== esperado) throw new PeticionIlegible(`valor should be ${esperado}`);
    // Present only when the bet is for a friend. The friend's document is stored as `apostador`,
    // which the movement queries of the wallet report later.
    const amigo = comoRegistro(peticion)['registrarUsuario'];
    // Negative because the customer pays. The sale does not compare the price with the balance
    // itself, so a bet that is too expensive has to be refused inside this call.
    const transaccionId = mundo.mover(cliente, -valor, {
      productoId: '3',
      subproductoId: String(modo.subproductoId),
      tipo: ['CHANCE', modo.nombre],
      colaboradorId: numero(peticion, 'colaboradorId'),
      apostador: amigo ? texto(amigo, 'identificacion') : undefined,
      detalle: [
        ['Loterías', nombres.join(', ')],
        ['Número apostado', numeroApostado],
        ['IVA', `${IVA}%`],
      ],
    });
    // Read after the movement, so this is the new balance.
    return { saldoActual: String(cliente.saldo), iva: IVA, transaccionId };
  },

  // `dia` 0 is today, 1 is Sunday and 7 is Saturday.
  '/api/resultados-loterias/abrir-pantalla-resultados': (peticion, _mundo, cliente) => ({
    ...abrirJuego(peticion, cliente, []),
    listaResultadosLoteriasResponseDto: [0, 2, 3, 4].map((dia) => ({
      dia,
      resultados: loterias.map(({ loteriaId, nombre }) => ({
        loteriaNom: nombre,
        resultado: String((loteriaId * 1237 + dia * 4519) % 10_000).padStart(4, '0'),
      })),
    })),
  }),

  '/api/chance/abrir-resultado-loteria': (peticion, _mundo, cliente) => ({
    ...abrirJuego(peticion, cliente, []),
    listadoLoterias: loterias,
  }),

  '/api/chance/cargar-pantalla-simulador-chance': (_peticion, _mundo, cliente) => ({
    actualizarDatos: debeActualizarDatos(cliente),
    mensajeCliente: MENSAJE_CLIENTE,
  }),
};
