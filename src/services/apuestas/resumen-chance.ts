import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { TerceroApostador } from 'src/services/registro/registro-contrasena';
import { SolicitudChance } from './chance';
import { RespuestaVentaJuego } from './juegos-registros';

/** A lottery, with the field names that the request for a sale uses. */
export interface LoteriaVendida {
  id: Id;
  codigoColaborador: Id;
  nombreCorto: string;
}

export interface VentaChance extends SolicitudChance<LoteriaVendida> {
  /** The total price in pesos, including the bet of an incentive game. */
  valor: number;
  esCombinado: 'S' | 'N';
  /** The friend for whom the customer bets. */
  registrarUsuario?: TerceroApostador;
}

@Injectable({ providedIn: 'root' })
export class ResumenChanceProvider {
  private readonly http = inject(HttpServiceProvider);

  realizarChance(venta: VentaChance) {
    return this.http.post<RespuestaVentaJuego>('/api/chance/vender-chance', venta);
  }
}
