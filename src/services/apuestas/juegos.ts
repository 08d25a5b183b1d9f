/**
 * Most games are a record `Juego` and two pages:
 * - The bet page extends `PaginaJuego`, which checks whether the customer may play, loads the modes and
 *   asks for the price.
 * - The summary page extends `PaginaResumenJuego` and sells the bet.
 * Games that are sold together with a Chance bet have their records in `piernas.ts`. Their pages extend
 * `PaginaIncentivo` and `ResumenIncentivo`.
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

export interface Juego {
  /** The name of the game in the paths of its requests, as in "/api/boni-mas/preventa-boni-mas". */
  ruta: string;
  titulo: string;
  soloTelefono?: boolean;
  /** The bet page opens with the last mode of the list already chosen. */
  modoInicial?: boolean;
  /** The request field that holds the numbers of the bet. */
  campoNumeros: 'numeroApostado' | 'numerosApostados';
  /**
   * Fixed amounts for the price query. Without `valorUnitario`, the query sends the value that the
   * customer enters.
   */
  importes: { valorUnitario?: number; valor: number; valorPromocional: number };
  /** The name of the summary page, which sells the bet. */
  resumen: string;
}

/**
 * Asks for the price of a bet. The request that sells the bet is the same record, with the price in
 * `valor`.
 */
export interface SolicitudJuego extends LugarVenta, LugarApuesta {
  codigoServicioColaborador: Id;
  idProductoColaborador: Id;
  nombreProductoColaborador: string;
  numeroApostado?: string;
  /** Joined by "+", such as "12+34+56". */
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
  /** The price of the whole bet, in pesos. */
  valor: number;
  // Only for a game that is sold together with a Chance bet: the minimum value and the mode of that bet.
  valorMinimoChance?: number;
  codigoProductoIncentivo?: Id;
}

type Ruta = Pick<Juego, 'ruta'>;

@Injectable({ providedIn: 'root' })
export class JuegosProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantalla({ ruta }: Ruta, lugar: Lugar) {
    return this.http.post<RespuestaJuego>(`/api/${ruta}/abrir-pantalla-${ruta}`, lugar);
  }

  /**
   * Throws an error if the answer lacks the length of a number, because the page couldn't check the
   * customer's number.
   */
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
