/*
 * Builds Chance requests from fixed bets and compares their JSON with complete expected objects,
 * so an extra or missing field fails a case. The bets and the expected objects grow by spreading a
 * base and overriding what differs. The place fields come from the context, which is filled before
 * each test and deleted after it.
 */
import { deleteContext, write } from 'src/nucleo/contex';
import { TerceroApostador } from 'src/services/registro/registro-contrasena';
import { ChanceDto, Loteria } from './juegos-registros';
import { JuegoIncentivo, LUMICHANCE, Pierna, VIRENO } from './piernas';
import { preventaChance, ventaChance } from './solicitud-chance';

const loteria = (id: number): Loteria => ({
  loteriaId: id,
  codigoLoteriaColaborador: `c${id}`,
  nombreCorto: `L${id}`,
  nombre: `Lotería ${id}`,
});
const vendida = (id: number) => ({ id, codigoColaborador: `c${id}`, nombreCorto: `L${id}` });

const chance: ChanceDto = {
  subProducto: {
    subproductoId: 201,
    nombre: 'Chance 4 cifras',
    idProductoColaborador: 'p1',
    codigoServicioColaborador: 's1',
  },
  listadoLoteria: [loteria(1), loteria(2), loteria(3)],
  numeroApostado: '0123',
  tieneValoresFijos: false,
  valor: 500,
  venta: { valor: 1500, colaboradorId: 5, subproductoId: 201, departamentoId: 11, ciudadId: 11001 },
  esCombinado: 'N',
};
/**
 * The unit price times three lotteries gives 1666 × 3 = 4998, while `venta.valor` is 5000. The two
 * totals differ on purpose here: the price query must send 4998 and the sale 5000.
 */
const deOferta: ChanceDto = {
  ...chance,
  valor: 1666,
  venta: { ...chance.venta, valor: 5000 },
  ventaCruzadaId: 7,
  recargaPromocionalId: 8,
  valorVenta: 5000,
};
/**
 * One lottery, so the total equals the unit price: 500 × 1 = 500.
 */
const deUnaLoteria: ChanceDto = {
  ...chance,
  listadoLoteria: [loteria(1)],
  venta: { ...chance.venta, valor: 500 },
};
/**
 * Lottery 8 isn't among the lotteries of the Chance bet, so a mix-up of the two lists would show
 * in the result.
 */
const pierna = (juego: JuegoIncentivo): Pierna => ({
  juego,
  apuesta: {
    nombreModo: '',
    loterias: [loteria(8)],
    numerosApostados: '12+34+56',
    valor: 1000,
  },
  codigoProducto: 'i1',
});
/**
 * One field is enough despite the cast, because `ventaChance` passes the friend on unchanged.
 */
const amigo = { identificacion: '123' } as TerceroApostador;

/**
 * The fields that the price query and the sale have in common. The municipality and the
 * coordinates come from the context, the other values from `chance`.
 */
const comun = {
  codigoServicioColaborador: 's1',
  idProductoColaborador: 'p1',
  nombreProductoColaborador: 'Chance 4 cifras',
  subproductoId: 201,
  numeroApostado: '0123',
  tieneValoresFijos: false,
  valorUnitario: 500,
  colaboradorId: 5,
  departamentoId: 11,
  ciudadId: 11001,
  nombreMunicipio: 'Bogotá',
  latitudApuesta: 4.7,
  longitudApuesta: -74.1,
};
/**
 * What a request holds for a game without a bet: an empty list, the number '1' and the value 0.
 * The fields are sent even so.
 */
const sinPierna = {
  listadoLoteriaVireno: [],
  numerosApostadosVireno: '1',
  valorVireno: 0,
  listadoLoteriaLumichance: [],
  numerosApostadosLumichance: '1',
  valorLumichance: 0,
};
/**
 * The price query sends each lottery whole, with its original field names. The total is 500 × 3 =
 * 1500.
 */
const preventa = {
  ...comun,
  ...sinPierna,
  listadoLoteria: [loteria(1), loteria(2), loteria(3)],
  valorTotal: 1500,
  valorPromocional: 2,
};
const preventaDeUna = { ...preventa, listadoLoteria: [loteria(1)], valorTotal: 500 };
/**
 * The sale sends renamed lotteries. `esVireno` is absent because it is undefined without an
 * incentive bet, whereas `esLumichance` is then false and stays in the JSON.
 */
const venta = {
  ...comun,
  ...sinPierna,
  listadoLoteria: [vendida(1), vendida(2), vendida(3)],
  valor: 1500,
  esCombinado: 'N',
  esLumichance: false,
};
/**
 * The unit price replaces the 500 of `comun`, so this object must be spread after it.
 */
const oferta = { valorUnitario: 1666, ventaCruzadaId: 7, recargaPromocionalId: 8 };

// `lugarDeApuesta` takes these values from the context and not from the bet. Without them the
// three place fields of `comun` wouldn't match.
beforeEach(() => {
  write('ciudad', 'Bogotá');
  write('latitud', 4.7);
  write('longitud', -74.1);
});
// Keeps the values of one test from reaching the next.
afterEach(deleteContext);

/** The request names the fields of an incentive bet after its game, such as `valorVireno`. */
const conPierna = (juego: 'Vireno' | 'Lumichance', loteria: object) => ({
  [`es${juego}`]: true,
  [`listadoLoteria${juego}`]: [loteria],
  [`numerosApostados${juego}`]: '12+34+56',
  [`valor${juego}`]: 1000,
  idProductoColaboradorIncentivo: 'i1',
});

// Each request is wrapped in a function because the table is built before `beforeEach` has filled
// the context. In the sales with an incentive bet, the price stays at the 1500 of `venta`: 500 for
// one lottery plus 1000 for the incentive bet.
it.each<[string, () => object, object]>([
  ['a price', () => preventaChance(chance), preventa],
  [
    'the price of an offer',
    () => preventaChance(deOferta),
    { ...preventa, ...oferta, valorTotal: 4998 },
  ],
  [
    'the price of a Chance bet without its incentive bet',
    () => preventaChance(deUnaLoteria, pierna(VIRENO), false),
    {
      ...preventaDeUna,
      esVireno: false,
      esLumichance: false,
      idProductoColaboradorIncentivo: 'i1',
    },
  ],
  [
    'the price with Vireno',
    () => preventaChance(deUnaLoteria, pierna(VIRENO)),
    { ...preventaDeUna, ...conPierna('Vireno', loteria(8)) },
  ],
  [
    'the price with Lumichance',
    () => preventaChance(deUnaLoteria, pierna(LUMICHANCE)),
    { ...preventaDeUna, ...conPierna('Lumichance', loteria(8)) },
  ],
  ['a sale', () => ventaChance(chance), venta],
  [
    'the sale of an offer',
    () => ventaChance(deOferta),
    { ...venta, ...oferta, valor: 5000, valorPromocional: 5000 },
  ],
  [
    'the sale for a friend',
    () => ventaChance(chance, { registrarUsuario: amigo }),
    { ...venta, registrarUsuario: amigo },
  ],
  [
    'the sale with Vireno',
    () => ventaChance(deUnaLoteria, { pierna: pierna(VIRENO) }),
    { ...venta, listadoLoteria: [vendida(1)], ...conPierna('Vireno', vendida(8)) },
  ],
  [
    'the sale with Lumichance',
    () => ventaChance(deUnaLoteria, { pierna: pierna(LUMICHANCE) }),
    {
      ...venta,
      listadoLoteria: [vendida(1)],
      ...conPierna('Lumichance', vendida(8)),
      esVireno: false,
    },
  ],
])('the request for %s has exactly its fields', (_forma, solicitud, esperada) => {
  // JSON drops undefined fields, as the real request does. A field that is null would stay and fail
  // the test.
  expect(JSON.parse(JSON.stringify(solicitud()))).toEqual(esperada);
});
