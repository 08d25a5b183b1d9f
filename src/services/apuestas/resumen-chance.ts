import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { TerceroApostador } from 'src/services/registro/registro-contrasena';
import { SolicitudChance } from './chance';
import { RespuestaVentaJuego } from './juegos-registros';

/** A lottery as the sales name it. */
export interface LoteriaVendida {
  id: Id;
  codigoColaborador: Id;
  nombreCorto: string;
}

export interface VentaChance extends SolicitudChance<LoteriaVendida> {
  /** The amount charged. */
  valor: number;
  esCombinado: 'S' | 'N';
  /** The friend for whom the bet is placed. */
  registrarUsuario?: TerceroApostador;
}

/** Sells a chance, together with the incentive leg that it may carry. */
@Injectable({ providedIn: 'root' })
export class ResumenChanceProvider {
  private readonly http = inject(HttpServiceProvider);

  realizarChance(venta: VentaChance) {
    return this.http.post<RespuestaVentaJuego>('/api/chance/vender-chance', venta);
  }
}
