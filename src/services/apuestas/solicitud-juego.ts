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

/** The bet that the customer has filled in on the page of a game. */
export interface Jugada {
  modo: ModoJuego;
  detalle: Pick<DetalleProducto, 'tieneValoresFijos'>;
  loterias: Loteria[];
  numeros: string[];
  /** In pesos. Missing in games with a fixed price. */
  valor?: number;
  valorFijo?: ValorFijo;
  /** Set if the app offered this game after another sale. */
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
