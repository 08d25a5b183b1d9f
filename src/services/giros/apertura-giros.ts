import { inject, Injectable } from '@angular/core';
import { Aperturas } from 'src/services/aperturas';
import { Lugar } from 'src/services/georreferenciacion';
import type { PaginaBase, TrasFallo } from 'src/services/pagina-base';
import {
  CaminoRemitente,
  caminoDelRemitente,
  guardarTraspaso,
  VarianteRemitente,
} from './camino-remitente';
import { RespuestaGiros } from './transacciones-giros';

export interface AperturaGiro {
  /** The opening request for giros, for the pilot version of giros, or for cash withdrawals. */
  operacion: (lugar: Lugar) => Promise<RespuestaGiros>;
  quien?: VarianteRemitente;
  /** Sends the opening request even if the customer's location is unknown. */
  aunSinLugar?: boolean;
  rechazada?: TrasFallo;
}

/**
 * Sends the opening request for giros, postal transfers and cash withdrawals, and opens the pages that the
 * sender must complete first.
 */
@Injectable({ providedIn: 'root' })
export class AperturaGiros {
  private readonly aperturas = inject(Aperturas);

  /**
   * Returns the giro's records and the pages to complete, or `undefined` if the customer can't continue. In
   * that case the customer has already been informed.
   */
  async abrir(pagina: PaginaBase, apertura: AperturaGiro): Promise<CaminoRemitente | undefined> {
    const { quien, ...resto } = apertura;
    const respuesta = await this.aperturas.abrir(pagina, { ...resto, sinPregunta: true });
    try {
      return respuesta && caminoDelRemitente(respuesta, quien);
    } catch (fallo) {
      // This error means that data are missing in the answer, for example the sender or the agency.
      pagina.mostrarFallo(fallo, apertura.rechazada);
      return undefined;
    }
  }

  /**
   * Opens the pages that the sender must complete. If `listo` is true, the giro's records are stored in
   * `contex` before that.
   */
  seguir(pagina: PaginaBase, camino: CaminoRemitente): void {
    if (camino.listo) guardarTraspaso(camino);
    for (const { nombre, parametros } of camino.paginas) {
      void pagina.navCtrl.push(nombre, parametros);
    }
  }
}
