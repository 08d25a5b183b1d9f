/*
 * Turns a Chance bet, with or without an incentive bet, into the request for its price or for its
 * sale. Both builders take their shared fields from `comun` and then add their own flags and
 * totals. They pass it a function that decides how lotteries appear in the request.
 */
import { TerceroApostador } from 'src/services/registro/registro-contrasena';
import { PreventaChance, SolicitudChance } from './chance';
import { ChanceDto, Loteria, lugarDeApuesta } from './juegos-registros';
import { LUMICHANCE, Pierna, VIRENO } from './piernas';
import { LoteriaVendida, VentaChance } from './resumen-chance';

/**
 * Stands in for the bet of each incentive game that isn't played, so `comun` can read the same
 * fields in both cases. It is shared between requests and must not be changed.
 */
const SIN_PIERNA = { loterias: [], numerosApostados: '1', valor: 0 };

/**
 * Renames the fields for the sale and leaves out the full name of the lottery.
 */
function loteriaVendida(loteria: Loteria): LoteriaVendida {
  return {
    id: loteria.loteriaId,
    codigoColaborador: loteria.codigoLoteriaColaborador,
    nombreCorto: loteria.nombreCorto,
  };
}

/**
 * The price query for a Chance bet. If `conPierna` is false, it asks for the price without the bet of the
 * incentive game.
 */
export function preventaChance(
  chance: ChanceDto,
  pierna?: Pierna,
  conPierna = true,
): PreventaChance {
  // The total is computed from the unit price, not taken from `chance.venta.valor`. `|| undefined`
  // turns false into undefined, so JSON omits the flag of the game that isn't played. With
  // `conPierna` false, both flags are sent as false, and the product code of the incentive game is
  // still sent.
  return {
    ...comun(chance, (loteria) => loteria, conPierna ? pierna : undefined),
    ...(pierna && {
      esVireno: conPierna ? pierna.juego === VIRENO || undefined : false,
      esLumichance: conPierna ? pierna.juego === LUMICHANCE || undefined : false,
    }),
    idProductoColaboradorIncentivo: pierna?.codigoProducto,
    valorTotal: chance.valor * chance.listadoLoteria.length,
    valorPromocional: 2,
  };
}

/** The sale, for the customer or for a friend. Its price includes the incentive bet, if there is one. */
export function ventaChance(
  chance: ChanceDto,
  { pierna, registrarUsuario }: { pierna?: Pierna; registrarUsuario?: TerceroApostador } = {},
): VentaChance {
  // `chance.venta.valor` already covers all lotteries of the Chance bet, so only the incentive bet
  // is added: 500 + 1000 = 1500. A missing amount counts as 0.
  return {
    ...comun(chance, loteriaVendida, pierna),
    esVireno: pierna && pierna.juego === VIRENO,
    esLumichance: pierna?.juego === LUMICHANCE,
    idProductoColaboradorIncentivo: pierna?.codigoProducto,
    valor: (chance.venta.valor ?? 0) + (pierna?.apuesta.valor ?? 0),
    valorPromocional: chance.valorVenta,
    esCombinado: chance.esCombinado,
    registrarUsuario,
  };
}

/**
 * `nombrar` converts the lotteries of all three lists, so a request never mixes two forms. The
 * price query passes them through, the sale uses `loteriaVendida`.
 */
function comun<L>(
  chance: ChanceDto,
  nombrar: (loteria: Loteria) => L,
  pierna?: Pierna,
): SolicitudChance<L> {
  // The game is compared by identity. A copy of `VIRENO` or `LUMICHANCE` would match neither line,
  // and its bet would be missing from the request.
  const vireno = pierna?.juego === VIRENO ? pierna.apuesta : SIN_PIERNA;
  const lumichance = pierna?.juego === LUMICHANCE ? pierna.apuesta : SIN_PIERNA;
  return {
    codigoServicioColaborador: chance.subProducto.codigoServicioColaborador,
    idProductoColaborador: chance.subProducto.idProductoColaborador,
    nombreProductoColaborador: chance.subProducto.nombre,
    numeroApostado: chance.numeroApostado,
    tieneValoresFijos: chance.tieneValoresFijos,
    idValorFijoColaborador: chance.idValorFijoColaborador,
    valorUnitario: chance.valor,
    listadoLoteria: chance.listadoLoteria.map(nombrar),
    colaboradorId: chance.venta.colaboradorId,
    subproductoId: chance.venta.subproductoId,
    departamentoId: chance.venta.departamentoId,
    ciudadId: chance.venta.ciudadId,
    ...lugarDeApuesta(),
    ventaCruzadaId: chance.ventaCruzadaId,
    recargaPromocionalId: chance.recargaPromocionalId,
    listadoLoteriaVireno: vireno.loterias.map(nombrar),
    numerosApostadosVireno: vireno.numerosApostados,
    valorVireno: vireno.valor,
    listadoLoteriaLumichance: lumichance.loterias.map(nombrar),
    numerosApostadosLumichance: lumichance.numerosApostados,
    valorLumichance: lumichance.valor,
  };
}
