/*
 * Opens the Lumichance screen for a place with one POST, whose answer may lack the modes and the
 * texts, since both are optional in `RespuestaJuego`.
 */
import { inject, Injectable } from '@angular/core';
import { Lugar } from '../georreferenciacion';
import { HttpServiceProvider } from '../http-service';
import { RespuestaJuego } from './juegos-registros';

@Injectable({ providedIn: 'root' })
export class LumichanceProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaLumichance(lugar: Lugar) {
    return this.http.post<RespuestaJuego>('/api/lumichance/abrir-pantalla-lumichance', lugar);
  }
}
