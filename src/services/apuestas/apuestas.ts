import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { PuertaDatos, RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { RespuestaJuego } from './juegos-registros';

/** Asks for the personal data before a game can be entered. */
export const ACTUALIZA_DATOS =
  'Para ingresar al módulo de apuestas debes actualizar tu información.';

export interface RespuestaChance extends RespuestaJuego {
  /** "S": the customer may bet for a friend. */
  chanceTerceros?: 'S' | 'N';
  /** Who runs the game, as the texts of a bet for a friend name it. */
  nombreColaborador?: string;
}

/** What a bet for a friend says, as its page takes it. */
export interface TextosAmigo {
  /** How a friend who wins gets the prize. */
  mensaje1: string;
  /** Addresses of the terms and of the data policy. */
  enlace1?: string;
  enlace2?: string;
  /** For what was typed twice and differs. */
  mensaje3: string;
  /** Heads the friend's data. */
  mensaje4: string;
  nombreColaborador: string;
  /** Asks for whom the bet is. */
  paraQuien: string;
}

/** The opener's texts are known by their place. */
export function textosAmigo({
  listadoMensajeParametrizables: textos = [],
  nombreColaborador = '',
}: Partial<RespuestaChance>): TextosAmigo {
  const mensaje = (lugar: number) => textos[lugar]?.mensaje ?? '';
  return {
    mensaje1: mensaje(0),
    enlace1: textos[0]?.url,
    enlace2: textos[1]?.url,
    mensaje3: mensaje(4),
    mensaje4: mensaje(3),
    nombreColaborador,
    paraQuien: mensaje(5),
  };
}

/** A lottery whose tickets are sold. */
export interface LoteriaEnVenta {
  nombre: string;
  subproductoId: Id;
  idLoteriaColaborador: Id;
}

export interface RespuestaLoterias extends RespuestaPantalla {
  listadoLoterias: LoteriaEnVenta[];
}

/** The openers of the game screens. */
@Injectable({ providedIn: 'root' })
export class ApuestasProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaChance(lugar: Lugar) {
    return this.http.post<RespuestaChance>('/api/chance/abrir-pantalla-chance', lugar);
  }

  funAbrirPantallaLoteria(lugar: Lugar) {
    return this.http.post<RespuestaLoterias>('/api/loteria/consultar-loterias', lugar);
  }

  consultaChanceTerceroActivo() {
    return this.http.get<{ chanceTerceros?: boolean }>('api/chance/consulta-chance-tercero-activo');
  }

  cargarParametrosApuestas() {
    return this.http.post<PuertaDatos>('/api/apuestas/cargar-pantalla-apuestas', {});
  }

  /** `activo` "N": the product is not sold there. */
  funConsultarProductosColaborador(lugar: Lugar) {
    return this.http.post<{ listaProductosActivos?: { nombre: string; activo: string }[] }>(
      '/api/apuestas/consultar-productos-colaborador',
      lugar,
    );
  }
}
