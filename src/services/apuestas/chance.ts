import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { LugarVenta } from 'src/services/respuesta-pantalla';
import { Loteria, LugarApuesta } from './juegos-registros';

/** What the price query and the sale of a chance have in common; `L` is how each names a lottery. */
export interface SolicitudChance<L> extends LugarVenta, LugarApuesta {
  codigoServicioColaborador: Id;
  idProductoColaborador: Id;
  nombreProductoColaborador: string;
  subproductoId: Id;
  numeroApostado: string;
  listadoLoteria: L[];
  /** In pesos, for each lottery. */
  valorUnitario: number;
  tieneValoresFijos: boolean;
  idValorFijoColaborador?: Id;
  ventaCruzadaId?: Id;
  recargaPromocionalId?: Id;
  valorPromocional?: number;

  // The incentive leg. One that is not sold is an empty list, "1" and 0.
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

  /** Answers the price, with a leg that of both bets together. */
  funRealizarPreventa(preventa: PreventaChance) {
    return this.http.post<{ valor: number }>('/api/chance/preventa-chance', preventa);
  }
}
