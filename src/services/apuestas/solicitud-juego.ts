import { lugarDeVenta } from 'src/services/respuesta-pantalla';
import { Juego, SolicitudJuego } from './juegos';
import {
  DetalleProducto,
  Loteria,
  lugarDeApuesta,
  ModoJuego,
  ValorFijo,
  VentaCruzada,
} from './juegos-registros';

/** What the customer has put together on the page of a game. */
export interface Jugada {
  modo: ModoJuego;
  detalle: Pick<DetalleProducto, 'tieneValoresFijos'>;
  loterias: Loteria[];
  numeros: string[];
  /** In pesos, where the customer says how much. */
  valor?: number;
  /** The fixed value that it is, where the mode has them. */
  valorFijo?: ValorFijo;
  /** The offer that led to the bet. */
  ventaCruzada?: VentaCruzada;
}

export function solicitudJuego(
  { campoNumeros, importes }: Juego,
  { modo, detalle, loterias, numeros, valor = 0, valorFijo, ventaCruzada }: Jugada,
): SolicitudJuego {
  return {
    codigoServicioColaborador: modo.codigoServicioColaborador,
    idProductoColaborador: modo.codigoColaborador,
    nombreProductoColaborador: modo.nombre,
    [campoNumeros]: numeros.join('+'),
    tieneValoresFijos: detalle.tieneValoresFijos,
    idValorFijoColaborador: valorFijo?.idValorFijoColaborador,
    valorUnitario: valor,
    listadoLoteria: loterias,
    ...lugarDeVenta(),
    subproductoId: modo.subproductoId,
    ...lugarDeApuesta(),
    ventaCruzadaId: ventaCruzada?.ventaCruzadaId,
    recargaPromocionalId: ventaCruzada?.recargaPromocional?.recargaPromocionalId,
    ...importes,
  };
}
