import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider, OpcionesPeticion } from 'src/services/http-service';

export interface RespuestaInicio {
  nombreCompleto: string;
  saldo?: string | number;
  saldoCongelado?: string | number;
  /** The default gateway for a customer who doesn't pay from the wallet. */
  pasarela: string;
  propietarioSistemaId: Id;
  validaSesionAnterior?: { existeSesionAnterior: boolean; mensaje: string };
}

export interface OpcionNav {
  pantallaNombre?: string;
  pantallaRuta: string;
  /** A file name under "assets/iconos/menu/". */
  pantallaIcono: string;
  pantallaTituloCategoria: string;
  opcionesHijas?: OpcionNav[];
}

@Injectable({ providedIn: 'root' })
export class TabsProvider {
  private readonly http = inject(HttpServiceProvider);

  funInitPantallaInicio(solicitud: { numero: string | null }, opciones?: OpcionesPeticion) {
    const ruta = '/api/usuario/init-pantalla-inicio';
    return this.http.post<RespuestaInicio>(ruta, solicitud, opciones);
  }

  /** Despite its name, this request loads the options of the home menu. */
  getValida(solicitud: { versionCliente: string; plataforma: string }) {
    return this.http.postMSC_APP_SETTINGS<OpcionNav[]>(
      'consultar-pantallas',
      solicitud,
      false,
      true,
    );
  }
}
