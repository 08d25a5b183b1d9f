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

/** The amounts of a bet, formatted as the page shows them. */
export interface Importes {
  /** The amount for each lottery. */
  varValorFormato: string;
  varTotalFormato: string;
}

/**
 * Calculates the total of a bet. An offer (`ventaCruzada`) has a fixed total, and each lottery gets an equal
 * part of it, rounded down.
 */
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
  // Without a lottery there is nothing to calculate, so the previous total stays.
  if (!cantLoterias) return importes;
  return {
    varValorFormato,
    varTotalFormato: formatearNumeroMoneda(cantLoterias * aPesos(varValorFormato)),
  };
}

/** A combined bet wins with the digits in any order. It needs three or four digits. */
export function sePuedeCombinar(numero: string): boolean {
  return numero.length === 3 || numero.length === 4;
}

/** The customer's choices, except the mode of the bet. */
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

/** Returns the configured texts of an incentive game. The app's own texts replace the missing ones. */
export function textosDePierna(
  delServidor: Partial<typeof TEXTOS_PIERNA> = {},
): typeof TEXTOS_PIERNA {
  const conTexto = Object.entries(delServidor).filter(([, { mensaje }]) => mensaje);
  return { ...TEXTOS_PIERNA, ...Object.fromEntries(conTexto) };
}

/**
 * Returns the question for an incentive bet whose price differs from the amount that the customer entered.
 * Returns `undefined` if both are equal.
 */
export function avisoDePrecio(
  apostado: number,
  precio: number,
  { masCara, masBarata }: Record<'masCara' | 'masBarata', { mensaje: string }>,
): string | undefined {
  if (apostado === precio) return undefined;
  const { mensaje } = apostado < precio ? masCara : masBarata;
  return `${mensaje}${precio} ¿Desea continuar con la apuesta?`;
}
