/** Games that share the same operations. To add a game, add a record to `juegos`. */
import type { Cliente } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, lista, numero, PeticionIlegible, Rechazo, texto } from '../peticion';
import { abrirJuego, IVA, leerLugar, loterias, type Modo, modo, valoresFijos } from './apuestas';

interface Juego {
  ruta: string;
  /** The game's name in the movements of the wallet. */
  tipo: string;
  /**
   * A request picks one of these by `codigoColaborador`, and its `cifras` then set how many digits
   * each number may have.
   */
  modos: Modo[];
  /** The field of the request that holds the numbers, and how many numbers there must be. */
  campo: 'numeroApostado' | 'numerosApostados';
  numeros: number;
  /** How many lotteries a bet must have. If absent, the customer decides. */
  loterias?: number;
  /**
   * Gives the price of the whole bet. Fortuno and Bina ignore both arguments and charge a fixed
   * amount, while Bonimas multiplies them.
   */
  precio: (valorUnitario: number, loterias: number) => number;
  /** The game is only sold together with a Chance bet, both in one sale. */
  chance?: { valorMinimoChance: number; codigoProductoIncentivo: string };
}

const juegos: Juego[] = [
  {
    ruta: 'vireno',
    tipo: 'VIRENO',
    modos: [modo(221, 'Vireno', [2, 2])],
    campo: 'numerosApostados',
    numeros: 3,
    loterias: 3,
    precio: (valorUnitario) => valorUnitario,
    chance: { valorMinimoChance: 1000, codigoProductoIncentivo: '1211' },
  },
  {
    ruta: 'lumichance',
    tipo: 'LUMICHANCE',
    // Five digits: the number has four, and its series is the fifth.
    modos: [modo(222, 'LumiChance con serie', [5, 5]), modo(223, 'LumiChance todas', [4, 4])],
    campo: 'numerosApostados',
    numeros: 1,
    loterias: 1,
    precio: (valorUnitario) => valorUnitario,
    chance: { valorMinimoChance: 500, codigoProductoIncentivo: '1212' },
  },
  {
    ruta: 'chance-fortuno',
    tipo: 'CHANCE FORTUNO',
    modos: [modo(251, 'Fortuno 2 cifras', [2, 2]), modo(252, 'Fortuno 3 cifras', [3, 3])],
    campo: 'numerosApostados',
    numeros: 5,
    loterias: 2,
    precio: () => 5000,
  },
  {
    ruta: 'chance-bina',
    tipo: 'BINA CHANCE',
    modos: [modo(261, '2 cifras', [2, 2]), modo(262, '3 cifras', [3, 3])],
    campo: 'numerosApostados',
    numeros: 5,
    loterias: 2,
    precio: () => 3000,
  },
  {
    ruta: 'boni-mas',
    tipo: 'BONIMAS',
    modos: [modo(271, 'Bonimas 3 cifras', [3, 3]), modo(272, 'Bonimas 4 cifras', [4, 4])],
    campo: 'numeroApostado',
    numeros: 1,
    precio: (valorUnitario, loterias) => valorUnitario * loterias,
  },
];

/** Reads the fields that the price request and the sale have in common. */
function leerApuesta(peticion: unknown, juego: Juego) {
  exigir(peticion, 'codigoServicioColaborador', 'nombreProductoColaborador', 'tieneValoresFijos');
  exigir(peticion, 'valorPromocional');
  leerLugar(peticion);
  // `find` gives undefined for an unknown id. The `subproductoId` must also belong to that same
  // mode, so a mix of two modes is refused.
  const modo = juego.modos.find(
    ({ codigoColaborador }) => codigoColaborador === texto(peticion, 'idProductoColaborador'),
  );
  if (!modo || modo.subproductoId !== numero(peticion, 'subproductoId')) {
    throw new PeticionIlegible('There is no such mode');
  }
  // Several numbers travel in one string joined by "+": "12+34+56" gives the three that Vireno
  // needs. A game with one number goes through the same split and gets a list of one.
  const numeros = texto(peticion, juego.campo).split('+');
  const [minimo, maximo] = modo.cifras;
  // Anchored at both ends, so the whole text must be digits. With `cifras` [2, 2], "07" passes
  // while "7" and "123" fail. The numbers stay strings, which keeps their leading zeros.
  const valido = new RegExp(`^\\d{${minimo},${maximo}}$`);
  if (numeros.length !== juego.numeros || !numeros.every((numero) => valido.test(numero))) {
    throw new PeticionIlegible(`${juego.campo} doesn't have the numbers of this mode`);
  }
  const nombres = lista(peticion, 'listadoLoteria').map((loteria) => texto(loteria, 'nombre'));
  // Without a fixed count, the expected number is the length of the list itself. The check below
  // then refuses just an empty list or a repeated name. With a count of 2, the same name twice
  // fails because the set has size 1.
  const cuantas = juego.loterias ?? nombres.length;
  if (!nombres.length || new Set(nombres).size !== cuantas || nombres.length !== cuantas) {
    throw new PeticionIlegible('listadoLoteria has other lotteries than this game plays');
  }
  const valorUnitario = numero(peticion, 'valorUnitario');
  // Applies to the games with a fixed price too, so they also need a positive `valorUnitario`
  // although it doesn't change what they cost.
  if (valorUnitario <= 0) throw new Rechazo('Escribe cuánto quieres apostar.');
  // For Bonimas, 1000 on three lotteries gives a `precio` of 3000. For Vireno, 1000 stays 1000
  // whatever the lotteries.
  return { modo, numeros, nombres, precio: juego.precio(valorUnitario, nombres.length) };
}

/**
 * Builds the operations of one game, with paths made from `ruta`: "vireno" gives
 * `/api/vireno/preventa-vireno`. Changing a `ruta` changes every path of that game.
 */
function operacionesDe(juego: Juego): Operaciones {
  const { ruta, chance } = juego;
  const operaciones: Operaciones = {
    [`/api/${ruta}/abrir-pantalla-${ruta}`]: (peticion, _mundo, cliente: Cliente) =>
      abrirJuego(peticion, cliente, juego.modos),

    [`/api/${ruta}/consultar-detalle-producto`]: (peticion) => {
      exigir(peticion, 'proveedorId');
      const codigo = texto(peticion, 'idProductoColaborador');
      const modo = juego.modos.find(({ codigoColaborador }) => codigoColaborador === codigo);
      if (!modo) throw new Rechazo('Esta modalidad no está disponible.');
      const [minCifra, maxCifra] = modo.cifras;
      return {
        listadoLoterias: loterias,
        listadoValoresFijos: valoresFijos,
        tieneValoresFijos: false,
        minCifra,
        maxCifra,
      };
    },

    // For a game without `chance`, spreading undefined adds no fields, so the answer is just
    // `valor`.
    [`/api/${ruta}/preventa-${ruta}`]: (peticion) => ({
      valor: leerApuesta(peticion, juego).precio,
      ...chance,
    }),
  };
  // A game tied to a Chance bet stops here with three operations. It gets no sale path of its own.
  if (chance) return operaciones;
  return {
    ...operaciones,
    [`/api/${ruta}/vender-${ruta}`]: (peticion, mundo, cliente) => {
      const { modo, numeros, nombres, precio } = leerApuesta(peticion, juego);
      // The price is worked out again from the request, and the app's `valor` must equal it before
      // any money moves. A change to `precio` therefore has to agree with what the app computes.
      if (numero(peticion, 'valor') !== precio) {
        throw new PeticionIlegible(`valor should be ${precio}`);
      }
      const transaccionId = mundo.mover(cliente, -precio, {
        productoId: '3',
        subproductoId: String(modo.subproductoId),
        tipo: [juego.tipo, modo.nombre],
        colaboradorId: numero(peticion, 'colaboradorId'),
        detalle: [
          ['Loterías', nombres.join(', ')],
          [numeros.length > 1 ? 'Números apostados' : 'Número apostado', numeros.join(', ')],
          ['IVA', `${IVA}%`],
        ],
      });
      // Read after `mover`, so that the answer carries the balance that follows the sale.
      return { saldoActual: String(cliente.saldo), iva: IVA, transaccionId };
    },
  };
}

/**
 * Merges the operations of all games into one record. Each `ruta` must be unique, because a later
 * game would replace the equal paths of an earlier one.
 */
export const operacionesJuegos: Operaciones = Object.assign({}, ...juegos.map(operacionesDe));
