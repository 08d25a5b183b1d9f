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

/** Of a bet that the game draws only the value is known, which then stands with the sign. */
export interface ApuestaOrbela {
  numeroApuesta: string | number;
  signo: { id: Id | null; nombre: string; valor?: number };
  /** In pesos, for each draw. */
  valor: number | null;
}

/** A ticket as it is sold: up to four bets of the customer's, or one that the game draws. */
export interface TiqueteOrbela extends LugarVenta, LugarApuesta {
  listadoSorteo: Sorteo[];
  /** The signs of the customer's bets, in their order. */
  signo?: SignoOrbela[];
  valorUnitario: number;
  /** Joined by ","; "1" when the game draws. */
  numeroApostado: string;
  codigoServicioColaborador: Id;
  apuestas: ApuestaOrbela[];
  subproductoId: Id;
  /** The price. */
  valor: number;
  isAutomatico: boolean;
}

export interface RespuestaVentaOrbela extends RespuestaVentaJuego {
  /** Without the tax. */
  valorApostado: string | number;
  // What the game has drawn.
  numeroApostado?: string;
  signo?: string;
}

/** The Orbela screen, the terms that a customer accepts before the first bet, and the sale. */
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
