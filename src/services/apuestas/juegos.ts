/**
 * The games. One is a record `Juego` and its fields: its bet page extends `PaginaJuego`, which lets
 * customers in, loads the modes and asks the price, and the page that sells the bet extends
 * `PaginaResumenJuego`. A game that is sold together with a chance has its record in `piernas.ts`.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { numeroDe } from 'src/services/precio';
import { LugarVenta } from 'src/services/respuesta-pantalla';
import {
  ConsultaProducto,
  DetalleProducto,
  Loteria,
  LugarApuesta,
  RespuestaJuego,
  RespuestaVentaJuego,
} from './juegos-registros';

/** What sets one game apart on the road that the games share, from the screen opener to the sale. */
export interface Juego {
  /** Its name in the paths of its operations. */
  ruta: string;
  titulo: string;
  /** It isn't played in a desktop browser. */
  soloTelefono?: boolean;
  /** The last mode is chosen from the start. */
  modoInicial?: boolean;
  /** Where the requests have the numbers: one that is bet on each lottery, or all that are played. */
  campoNumeros: 'numeroApostado' | 'numerosApostados';
  /** What the query for the price has in place of amounts; the value of one lottery may be the customer's. */
  importes: { valorUnitario?: number; valor: number; valorPromocional: number };
  /** The page that sells the bet. */
  resumen: string;
}

/** The query for a bet's price and, once `valor` is that price, its sale. */
export interface SolicitudJuego extends LugarVenta, LugarApuesta {
  codigoServicioColaborador: Id;
  idProductoColaborador: Id;
  nombreProductoColaborador: string;
  numeroApostado?: string;
  /** Joined by "+". */
  numerosApostados?: string;
  tieneValoresFijos: boolean;
  idValorFijoColaborador?: Id;
  valorUnitario: number;
  listadoLoteria: Loteria[];
  valor: number;
  subproductoId: Id;
  ventaCruzadaId?: Id;
  recargaPromocionalId?: Id;
  valorPromocional: number;
}

export interface RespuestaPreventa {
  /** The price of the whole bet. */
  valor: number;
  // Only of a game that is sold together with a chance: the least value of that chance, and its mode.
  valorMinimoChance?: number;
  codigoProductoIncentivo?: Id;
}

type Ruta = Pick<Juego, 'ruta'>;

/** The operations that every game has: they differ by its name in their paths. */
@Injectable({ providedIn: 'root' })
export class JuegosProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantalla({ ruta }: Ruta, lugar: Lugar) {
    return this.http.post<RespuestaJuego>(`/api/${ruta}/abrir-pantalla-${ruta}`, lugar);
  }

  /** Fails for a mode of which nobody knows how long its numbers are. */
  async funConsultarDetalleProducto(
    { ruta }: Ruta,
    solicitud: ConsultaProducto,
  ): Promise<DetalleProducto> {
    const detalle = await this.http.post<DetalleProducto>(
      `/api/${ruta}/consultar-detalle-producto`,
      solicitud,
      { conNulos: ['listadoLoterias'] },
    );
    const [minCifra = 0, maxCifra] = [detalle.minCifra, detalle.maxCifra].map(numeroDe);
    if (!maxCifra) throw new Error('The answer does not tell the length of a number');
    return { ...detalle, minCifra, maxCifra };
  }

  funRealizaPreVenta({ ruta }: Ruta, solicitud: SolicitudJuego) {
    return this.http.post<RespuestaPreventa>(`/api/${ruta}/preventa-${ruta}`, solicitud);
  }

  funRealizarVenta({ ruta }: Ruta, venta: SolicitudJuego) {
    return this.http.post<RespuestaVentaJuego>(`/api/${ruta}/vender-${ruta}`, venta);
  }
}
