/*
 * Sends the customer's place to the back end to open the Vireno page. Failures aren't handled here
 * and reach the caller.
 */
import { inject, Injectable } from '@angular/core';
import { Lugar } from '../georreferenciacion';
import { HttpServiceProvider } from '../http-service';
import { RespuestaJuego } from './juegos-registros';

@Injectable({ providedIn: 'root' })
export class VirenoProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaVireno(lugar: Lugar) {
    return this.http.post<RespuestaJuego>('/api/vireno/abrir-pantalla-vireno', lugar);
  }
}
