import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { LugarVenta } from 'src/services/respuesta-pantalla';
import { Loteria, LugarApuesta } from './juegos-registros';

/**
 * The fields that the price query and the sale of a Chance bet share. `L` is the record of a lottery, whose
 * fields have other names in the sale.
 */
export interface SolicitudChance<L> extends LugarVenta, LugarApuesta {
  codigoServicioColaborador: Id;
  idProductoColaborador: Id;
  nombreProductoColaborador: string;
  subproductoId: Id;
  numeroApostado: string;
  listadoLoteria: L[];
  /** The value of the bet on each lottery, in pesos. */
  valorUnitario: number;
  tieneValoresFijos: boolean;
  idValorFijoColaborador?: Id;
  ventaCruzadaId?: Id;
  recargaPromocionalId?: Id;
  valorPromocional?: number;

  // The bet of an incentive game that is sold with the Chance bet. Without an incentive game, the list is
  // empty, the numbers are "1" and the value is 0.
  idProductoColaboradorIncentivo?: Id;
  esVireno?: boolean;
  listadoLoteriaVireno: L[];
  numerosApostadosVireno: string;
  valorVireno: number;
  esLumichance?: boolean;
  listadoLoteriaLumichance: L[];
  numerosApostadosLumichance: string;
  valorLumichance: number;
}

export interface PreventaChance extends SolicitudChance<Loteria> {
  valorTotal: number;
}

@Injectable({ providedIn: 'root' })
export class ChanceProvider {
  private readonly http = inject(HttpServiceProvider);

  /**
   * Returns the price. If the request contains the bet of an incentive game, this is the price of both
   * bets together.
   */
  funRealizarPreventa(preventa: PreventaChance) {
    return this.http.post<{ valor: number }>('/api/chance/preventa-chance', preventa);
  }
}
