import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { LugarVenta } from 'src/services/respuesta-pantalla';
import {
  LugarApuesta,
  ProductoOrbela,
  RespuestaJuego,
  RespuestaVentaJuego,
  SignoOrbela,
  Sorteo,
} from './juegos-registros';

export interface RespuestaOrbela extends RespuestaJuego<ProductoOrbela> {
  listadoSorteos: Sorteo[];
  listadoSignos: SignoOrbela[];
}

/** If the game draws the number and the sign, `valor` is null and the amount is in `signo.valor`. */
export interface ApuestaOrbela {
  numeroApuesta: string | number;
  signo: { id: Id | null; nombre: string; valor?: number };
  /** The value of the bet in each draw, in pesos. */
  valor: number | null;
}

/**
 * A ticket to sell. It has up to four bets of the customer, or one bet whose number and sign the
 * game draws.
 */
export interface TiqueteOrbela extends LugarVenta, LugarApuesta {
  listadoSorteo: Sorteo[];
  /** The signs of the customer's bets, in the order of `apuestas`. */
  signo?: SignoOrbela[];
  valorUnitario: number;
  /** The numbers, joined by ",". If the game draws the number, the text is "1". */
  numeroApostado: string;
  codigoServicioColaborador: Id;
  apuestas: ApuestaOrbela[];
  subproductoId: Id;
  /** The total price, in pesos. */
  valor: number;
  isAutomatico: boolean;
}

export interface RespuestaVentaOrbela extends RespuestaVentaJuego {
  /** The value of the bet without tax. */
  valorApostado: string | number;
  // The number and the sign, if the game has drawn them.
  numeroApostado?: string;
  signo?: string;
}

@Injectable({ providedIn: 'root' })
export class OrbelaProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaOrbela(lugar: Lugar) {
    return this.http.post<RespuestaOrbela>('/api/orbela/abrir-pantalla-orbela', lugar, {
      conNulos: ['listadoSorteos', 'listadoSignos'],
    });
  }

  funConsultaTyC_orbela(solicitud: { numero: string | null }) {
    return this.http.post<{ aceptoTyC: 'S' | 'N' }>('/api/orbela/consulta-TyC-orbela', solicitud);
  }

  funRegistrarTyC_orbela() {
    return this.http.post('/api/orbela/actualizarTyC', {});
  }

  funRealizarOrbela(tiquete: TiqueteOrbela) {
    return this.http.post<RespuestaVentaOrbela>('/api/orbela/realizar-orbela', tiquete);
  }
}
