import { Contex, contex, Id } from 'src/nucleo/contex';
import { hayPuente } from 'src/plataforma/telefono';
import { MensajeParametrizable } from 'src/services/mensajes-parametrizables';
import { LugarVenta, RespuestaPantalla, RespuestaVenta } from 'src/services/respuesta-pantalla';

/** A game mode, as the opening request returns it. */
export interface ModoJuego {
  subproductoId: Id;
  nombre: string;
  codigoColaborador: Id;
  codigoServicioColaborador: Id;
  /** "S": a Chance mode that is sold only together with an incentive game. */
  es_incentivo?: string;
}

export interface RespuestaJuego<Modos = ModoJuego[]> extends RespuestaPantalla {
  listadoSubProductos?: Modos;
  /**
   * The position says what a text is for. The third text tells a customer in a desktop
   * browser that the games are only on phones.
   */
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
  /** The `codigoColaborador` of the mode. */
  idProductoColaborador: Id;
}

export interface DetalleProducto {
  listadoLoterias: Loteria[];
  listadoValoresFijos: ValorFijo[];
  tieneValoresFijos: boolean;
  minCifra: number;
  maxCifra: number;
}

export interface RespuestaVentaJuego extends RespuestaVenta {
  /** The tax rate in percent. Only Orbela returns an amount in pesos here. */
  iva: string | number;
  transaccionId: Id;
}

/** The offer of another product, which the app can show after a sale. */
export interface VentaCruzada {
  esVentaCruzada: 'S' | 'N';
  paginaVenta: string;
  ventaCruzadaId: Id;
  valorVenta: number;
  recargaPromocional?: { recargaPromocionalId: Id };
}

export function ventaPorOfrecer(venta?: VentaCruzada | null): VentaCruzada | undefined {
  const ofrece = venta?.esVentaCruzada === 'S' && venta.valorVenta > 0;
  return ofrece && hayPuente() ? venta : undefined;
}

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

export interface Venta extends LugarVenta {
  /** The total price in pesos. */
  valor?: number;
  subproductoId: Id;
}

/** The game mode that the customer has chosen. */
export interface SubProducto {
  subproductoId: Id;
  nombre: string;
  /** The `codigoColaborador` of the mode. */
  idProductoColaborador: Id;
  codigoServicioColaborador: Id;
  iva?: number;
}

interface Apuesta {
  subProducto: SubProducto;
  venta: Venta;
  tieneValoresFijos: boolean;
  /** Missing if the customer typed the value instead of choosing a fixed one. */
  idValorFijoColaborador?: Id;
  /** The value of the bet on each lottery, in pesos. */
  valor: number;
  // Only for a bet that the app offered after another sale.
  ventaCruzadaId?: Id;
  recargaPromocionalId?: Id;
  valorVenta?: number;
}

/** A Chance bet, sold alone or together with the bet of an incentive game. */
export interface ChanceDto extends Apuesta {
  listadoLoteria: Loteria[];
  numeroApostado: string;
  esCombinado: 'S' | 'N';
}

/** The bet of an incentive game, which is sold together with a Chance bet. */
export interface IncentivoDto {
  nombreModo: string;
  loterias: Loteria[];
  /** Several numbers are joined by "+", such as "12+34+56". */
  numerosApostados: string;
  /** First the value that the customer has entered. On the summary page, the price of this bet. */
  valor: number;
}

/** Orbela has only one product, so the back end returns this record instead of a list of modes. */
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
