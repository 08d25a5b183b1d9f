import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { confirmarLosDemas } from 'src/nucleo/pagos';
import { VentaCruzada } from 'src/services/apuestas/juegos-registros';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { EnviarTransferenciaDto, GiroSinDeclarar } from './solicitud-giro';

export interface RespuestaEnvioGiro extends RespuestaVenta {
  transaccionId: Id;
  /** An offer to show on the home page after the giro. */
  ventaCruzada?: VentaCruzada | null;
}

export interface RespuestaEnvioTransferencia extends RespuestaVenta {
  mensaje: string;
}

/** Sends giros and postal transfers. */
@Injectable({ providedIn: 'root' })
export class ResumenGiroProvider {
  private readonly http = inject(HttpServiceProvider);

  /**
   * `GiroSinDeclarar` has only the fields that all giros share. Most giros also contain the sender's
   * declarations and a photo.
   */
  funEnviarGiro(solicitud: GiroSinDeclarar) {
    confirmarLosDemas();
    return this.http.post<RespuestaEnvioGiro>('/api/giros/enviar-giro', solicitud);
  }

  funEnviarTransfer(solicitud: EnviarTransferenciaDto) {
    return this.http.post<RespuestaEnvioTransferencia>(
      '/api/giros/realizarTransferencia',
      solicitud,
    );
  }
}
