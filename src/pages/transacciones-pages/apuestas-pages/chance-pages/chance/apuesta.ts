import {
  ChanceDto,
  DetalleProducto,
  Loteria,
  ModoJuego,
  ValorFijo,
  VentaCruzada,
} from 'src/services/apuestas/juegos-registros';
import { SIN_TERMINAR } from 'src/services/compras/salidas';
import { aPesos, formatearNumeroMoneda } from 'src/services/formatos';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';

/** The amounts on the page, as it shows them. */
export interface Importes {
  /** For each lottery. */
  varValorFormato: string;
  varTotalFormato: string;
}

/** The amount of an offer is fixed: it is shared out among the lotteries, without the odd pesos. */
export function calcularImportes(
  importes: Importes,
  cantLoterias: number,
  ventaCruzada?: VentaCruzada,
): Importes {
  if (ventaCruzada) {
    const { valorVenta } = ventaCruzada;
    return {
      varValorFormato: formatearNumeroMoneda(Math.floor(valorVenta / (cantLoterias || 1))),
      varTotalFormato: formatearNumeroMoneda(valorVenta),
    };
  }
  const { varValorFormato } = importes;
  if (!varValorFormato) return { varValorFormato, varTotalFormato: '' };
  // With no lottery chosen the last total stays.
  if (!cantLoterias) return importes;
  return {
    varValorFormato,
    varTotalFormato: formatearNumeroMoneda(cantLoterias * aPesos(varValorFormato)),
  };
}

/** Combined bets take every order of the digits. */
export function sePuedeCombinar(numero: string): boolean {
  return numero.length === 3 || numero.length === 4;
}

/** What the customer has chosen besides the mode. */
export interface Eleccion extends Importes {
  varLoterias: Loteria[];
  varNumero: string;
  varObjValor?: ValorFijo;
  esCombinadoDataCenter: boolean;
  ventaCruzada?: VentaCruzada;
}

export function crearChance(
  modo: ModoJuego,
  detalle: DetalleProducto,
  eleccion: Eleccion,
): ChanceDto {
  const { ventaCruzada } = eleccion;
  return {
    subProducto: {
      subproductoId: modo.subproductoId,
      nombre: modo.nombre,
      idProductoColaborador: modo.codigoColaborador,
      codigoServicioColaborador: modo.codigoServicioColaborador,
    },
    listadoLoteria: eleccion.varLoterias,
    numeroApostado: eleccion.varNumero,
    tieneValoresFijos: detalle.tieneValoresFijos,
    idValorFijoColaborador: eleccion.varObjValor?.idValorFijoColaborador,
    valor: aPesos(eleccion.varValorFormato),
    venta: {
      valor: aPesos(eleccion.varTotalFormato),
      ...lugarDeVenta(),
      subproductoId: modo.subproductoId,
    },
    esCombinado: eleccion.esCombinadoDataCenter ? 'S' : 'N',
    ventaCruzadaId: ventaCruzada?.ventaCruzadaId,
    recargaPromocionalId: ventaCruzada?.recargaPromocional?.recargaPromocionalId,
    valorVenta: ventaCruzada?.valorVenta,
  };
}

const TEXTOS_PIERNA = {
  cancelar: { mensaje: SIN_TERMINAR },
  minimo: { mensaje: 'El valor mínimo es $' },
  masCara: { mensaje: 'Su valor será $' },
  masBarata: { mensaje: 'Su valor será $' },
};

/** The server's texts about an incentive game, and the app's own for each that the server lacks. */
export function textosDePierna(
  delServidor: Partial<typeof TEXTOS_PIERNA> = {},
): typeof TEXTOS_PIERNA {
  const conTexto = Object.entries(delServidor).filter(([, { mensaje }]) => mensaje);
  return { ...TEXTOS_PIERNA, ...Object.fromEntries(conTexto) };
}

/** The question about an incentive bet whose price isn't what was bet; none when it is. */
export function avisoDePrecio(
  apostado: number,
  precio: number,
  { masCara, masBarata }: Record<'masCara' | 'masBarata', { mensaje: string }>,
): string | undefined {
  if (apostado === precio) return undefined;
  const { mensaje } = apostado < precio ? masCara : masBarata;
  return `${mensaje}${precio} ¿Desea continuar con la apuesta?`;
}
