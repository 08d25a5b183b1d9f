/*
 * Builds the request bodies for pricing and for selling a chance. Both start from `comun`, which
 * copies the bet, the place of sale and the customer's location, and then add their own amounts
 * and flags. The callers differ in how they name a lottery: the price query sends the whole
 * `Loteria`, the sale a short record. Nothing is stored here, but `comun` reads the city and the
 * coordinates from `contex` at the moment of the call.
 */
import { contex, Id } from '../app/contex';
import { PreventaChance, SolicitudChance } from './chance';
import { ChanceDto, IncentivoDto, Loteria } from './juegos-registros';
import { TerceroApostador } from './registro-contrasena';
import { LoteriaVendida, VentaChance } from './resumen-chance';

/** The incentive chance that a chance may carry along. */
export interface Pierna {
  /**
   * Decides which group of fields in `comun` receives the bet. The other group gets the values of
   * `SIN_PIERNA`.
   */
  juego: 'vireno' | 'lumichance';
  apuesta: IncentivoDto;
  /** The incentive game's product. */
  codigoProducto: Id;
}

/**
 * Fills the fields of a game that isn't part of the request: no lotteries and a value of 0, but
 * "1" as the numbers.
 */
const SIN_PIERNA = { loterias: [], numerosApostados: '1', valor: 0 };

/** What a lottery is called in a sale. */
export function loteriaVendida(loteria: Loteria): LoteriaVendida {
  return {
    id: loteria.loteriaId,
    codigoColaborador: loteria.codigoLoteriaColaborador,
    nombreCorto: loteria.nombreCorto,
  };
}

/** The price query. `conPierna` false asks for the chance alone, though a leg goes with it. */
export function preventaChance(
  chance: ChanceDto,
  pierna?: Pierna,
  conPierna = true,
): PreventaChance {
  // With `conPierna` false, the leg's bet is left out and both flags are false, but its product id
  // is still sent. With a "vireno" leg included, `esVireno` is true and `esLumichance` undefined.
  // Without a leg, neither flag is set. `valorTotal` covers only the chance: 1000 on each of 3
  // lotteries gives 3000.
  return {
    ...comun(chance, (loteria) => loteria, conPierna ? pierna : undefined),
    idProductoColaboradorIncentivo: pierna?.codigoProducto,
    ...(pierna && {
      esVireno: conPierna ? pierna.juego === 'vireno' || undefined : false,
      esLumichance: conPierna ? pierna.juego === 'lumichance' || undefined : false,
    }),
    valorTotal: chance.valor * chance.listadoLoteria.length,
    valorPromocional: 2,
  };
}

export function ventaChance(chance: ChanceDto, registrarUsuario?: TerceroApostador): VentaChance {
  // No leg is passed to `comun`, so the fields of both incentive games carry the values of
  // `SIN_PIERNA`. `esVireno` comes from the chance itself.
  return {
    ...comun(chance, loteriaVendida),
    valor: chance.venta.valor ?? 0,
    valorPromocional: chance.valorVenta,
    esCombinado: chance.esCombinado,
    esVireno: chance.esVireno,
    esLumichance: false,
    registrarUsuario,
  };
}

/**
 * `nombrar` is applied to all three lottery lists, so they have the same form `L` within one
 * request.
 */
function comun<L>(
  chance: ChanceDto,
  nombrar: (loteria: Loteria) => L,
  pierna?: Pierna,
): SolicitudChance<L> {
  // A leg has one `juego`, so at most one of these two constants holds a real bet.
  const vireno = pierna?.juego === 'vireno' ? pierna.apuesta : SIN_PIERNA;
  const lumichance = pierna?.juego === 'lumichance' ? pierna.apuesta : SIN_PIERNA;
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
    nombreMunicipio: contex.ciudad,
    latitudApuesta: contex.latitud,
    longitudApuesta: contex.longitud,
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
