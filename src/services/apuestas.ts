import { inject, Injectable } from '@angular/core';
import { Id } from '../app/contex';
import { ConsultasProvider } from './consultas';
import { Lugar } from './georreferenciacion';
import { HttpServiceProvider } from './http-service';
import { RespuestaJuego } from './juegos-registros';
import { OrbelaProvider } from './orbela';
import { RespuestaPantalla } from './respuesta-pantalla';

/** Asks for the personal data before a game can be entered. */
export const ACTUALIZA_DATOS =
  'Para ingresar al módulo de apuestas debes actualizar tu información.';

export interface RespuestaChance extends RespuestaJuego {
  /** "S": the customer may bet for a friend. */
  chanceTerceros?: 'S' | 'N';
  /** Who runs the game, as the texts of a bet for a friend name it. */
  nombreColaborador?: string;
}

export interface RespuestaLoterias extends RespuestaPantalla {
  listadoLoterias: { nombre: string; subproductoId: Id; idLoteriaColaborador: Id }[];
}

/** The openers of the game screens. */
@Injectable({ providedIn: 'root' })
export class ApuestasProvider {
  private readonly http = inject(HttpServiceProvider);
  private readonly consultas = inject(ConsultasProvider);
  private readonly orbela = inject(OrbelaProvider);

  funAbrirPantallaChance(lugar: Lugar) {
    return this.http.post<RespuestaChance>('/api/chance/abrir-pantalla-chance', lugar);
  }

  funAbrirPantallaLoteria(lugar: Lugar) {
    return this.http.post<RespuestaLoterias>('/api/loteria/consultar-loterias', lugar);
  }

  funAbrirPantallaOrbela(lugar: Lugar) {
    return this.orbela.funAbrirPantallaOrbela(lugar);
  }

  funAbrirConsultaLoteria(lugar: Lugar) {
    return this.consultas.funAbrirConsultaLoteria(lugar);
  }

  funCargarParametrosSimuladorChance() {
    return this.consultas.funCargarParametrosSimuladorChance();
  }

  consultaChanceTerceroActivo() {
    return this.http.get<{ chanceTerceros?: boolean }>('api/chance/consulta-chance-tercero-activo');
  }
}
