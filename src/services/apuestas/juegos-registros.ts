/** The records of the games: what their services answer and what their pages hand on. */
import { Contex, contex, Id } from 'src/nucleo/contex';
import { hayPuente } from 'src/plataforma/telefono';
import { MensajeParametrizable } from 'src/services/mensajes-parametrizables';
import { LugarVenta, RespuestaPantalla, RespuestaVenta } from 'src/services/respuesta-pantalla';

/** A game mode as an opener offers it. */
export interface ModoJuego {
  subproductoId: Id;
  nombre: string;
  codigoColaborador: Id;
  codigoServicioColaborador: Id;
  /** "S": sold only as the chance that goes with an incentive game. */
  es_incentivo?: string;
}

export interface RespuestaJuego<Modos = ModoJuego[]> extends RespuestaPantalla {
  listadoSubProductos?: Modos;
  /** Read by position; the third tells a desktop browser that the game is for phones. */
  listadoMensajeParametrizables?: MensajeParametrizable[];
  esEjeCafetero?: 'S' | 'N';
}

export interface Loteria {
  loteriaId: Id;
  codigoLoteriaColaborador: Id;
  nombreCorto: string;
  nombre: string;
}

export interface ValorFijo {
  valor: number;
  idValorFijoColaborador: Id;
}

export interface ConsultaProducto {
  proveedorId: Id | undefined;
  /** The mode's `codigoColaborador`. */
  idProductoColaborador: Id;
}

/** What can be bet in a mode. */
export interface DetalleProducto {
  listadoLoterias: Loteria[];
  listadoValoresFijos: ValorFijo[];
  tieneValoresFijos: boolean;
  minCifra: number;
  maxCifra: number;
}

export interface RespuestaVentaJuego extends RespuestaVenta {
  /** A percentage. */
  iva: string | number;
  transaccionId: Id;
}

/** An offer that leads from one sale to the next. */
export interface VentaCruzada {
  esVentaCruzada: 'S' | 'N';
  /** The page that sells it. */
  paginaVenta: string;
  ventaCruzadaId: Id;
  valorVenta: number;
  recargaPromocional?: { recargaPromocionalId: Id };
}

/** Only on phones is one sale followed by the offer of another, which has a price. */
export function ventaPorOfrecer(venta?: VentaCruzada | null): VentaCruzada | undefined {
  const ofrece = venta?.esVentaCruzada === 'S' && venta.valorVenta > 0;
  return ofrece && hayPuente() ? venta : undefined;
}

/** Where the customer is, as every bet tells it. */
export interface LugarApuesta {
  nombreMunicipio: Contex['ciudad'];
  latitudApuesta: Contex['latitud'];
  longitudApuesta: Contex['longitud'];
}

export function lugarDeApuesta(): LugarApuesta {
  return {
    nombreMunicipio: contex.ciudad,
    latitudApuesta: contex.latitud,
    longitudApuesta: contex.longitud,
  };
}

/** The frame of a sale. */
export interface Venta extends LugarVenta {
  /** The total in pesos; some games keep it elsewhere. */
  valor?: number;
  subproductoId: Id;
}

/** The chosen game mode. */
export interface SubProducto {
  subproductoId: Id;
  nombre: string;
  /** The mode's `codigoColaborador`. */
  idProductoColaborador: Id;
  codigoServicioColaborador: Id;
  iva?: number;
}

/** What every bet has in common. */
interface Apuesta {
  subProducto: SubProducto;
  venta: Venta;
  tieneValoresFijos: boolean;
  /** Absent when the value was typed. */
  idValorFijoColaborador?: Id;
  /** In pesos, for each lottery. */
  valor: number;
  // Only in a bet that an offer led to.
  ventaCruzadaId?: Id;
  recargaPromocionalId?: Id;
  valorVenta?: number;
}

/** A chance, alone or as the second leg of an incentive game. */
export interface ChanceDto extends Apuesta {
  listadoLoteria: Loteria[];
  numeroApostado: string;
  esCombinado: 'S' | 'N';
}

/** The bet of an incentive game, on its way to the chance that goes with it. */
export interface IncentivoDto {
  /** The game mode. */
  nombreModo: string;
  loterias: Loteria[];
  /** Several numbers are joined by "+". */
  numerosApostados: string;
  /** What was bet until the back end has told the price. */
  valor: number;
}

/** Orbela sells one product, which comes as a record instead of a list. */
export interface ProductoOrbela {
  id: Id;
  codigoColaborador: Id;
}

export interface Sorteo {
  nombre: string;
}

export interface SignoOrbela {
  id: Id;
  nombre: string;
}

export interface OrbelaDto {
  subProducto: ProductoOrbela;
  listadoSorteos: Sorteo[];
  listadoSignos: SignoOrbela[];
  venta: Partial<Venta>;
  numeroApostado?: string;
  valorUnitario?: number;
  codigoTransaccion?: Id;
  signo?: SignoOrbela;
  saldoActual?: string | number;
}
