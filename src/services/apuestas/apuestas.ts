import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { PuertaDatos, RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { RespuestaJuego } from './juegos-registros';

export const ACTUALIZA_DATOS =
  'Para ingresar al módulo de apuestas debes actualizar tu información.';

export interface RespuestaChance extends RespuestaJuego {
  /** "S": the customer can also bet for a friend. */
  chanceTerceros?: 'S' | 'N';
  /**
   * The company that pays the prizes. The page of a bet for a friend shows this name after
   * `mensaje1`.
   */
  nombreColaborador?: string;
}

export interface TextosAmigo {
  /** Explains how the friend collects a prize. */
  mensaje1: string;
  /** The web address of the terms. `enlace2` is the address of the data policy. */
  enlace1?: string;
  enlace2?: string;
  /** The error when a value and its confirmation differ. */
  mensaje3: string;
  /** The heading above the friend's data. */
  mensaje4: string;
  nombreColaborador: string;
  paraQuien: string;
}

/** The back end returns the texts as a list. Only the position of a text says what it is for. */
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

export interface LoteriaEnVenta {
  nombre: string;
  subproductoId: Id;
  idLoteriaColaborador: Id;
}

export interface RespuestaLoterias extends RespuestaPantalla {
  listadoLoterias: LoteriaEnVenta[];
}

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

  /** In the answer, `activo: "N"` means that the product isn't sold in that place. */
  funConsultarProductosColaborador(lugar: Lugar) {
    return this.http.post<{ listaProductosActivos?: { nombre: string; activo: string }[] }>(
      '/api/apuestas/consultar-productos-colaborador',
      lugar,
    );
  }
}
