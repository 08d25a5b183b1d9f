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
  /** The back end's opener: of the giros, of their pilot, or of the cash-out. */
  operacion: (lugar: Lugar) => Promise<RespuestaGiros>;
  quien?: VarianteRemitente;
  /** The opener is asked even when the place can't be told. */
  aunSinLugar?: boolean;
  rechazada?: TrasFallo;
}

/** The way into whatever sends money under the customer's name: who sends it, and what they still owe. */
@Injectable({ providedIn: 'root' })
export class AperturaGiros {
  private readonly aperturas = inject(Aperturas);

  /** The sender's way, or nothing when the opener refused, which the customer has been told. */
  async abrir(pagina: PaginaBase, apertura: AperturaGiro): Promise<CaminoRemitente | undefined> {
    const { quien, ...resto } = apertura;
    const respuesta = await this.aperturas.abrir(pagina, { ...resto, sinPregunta: true });
    try {
      return respuesta && caminoDelRemitente(respuesta, quien);
    } catch (fallo) {
      // An answer without the sender or the agency is of no use.
      pagina.mostrarFallo(fallo, apertura.rechazada);
      return undefined;
    }
  }

  /** Keeps the records when they are complete, and opens the pages that the sender must pass. */
  seguir(pagina: PaginaBase, camino: CaminoRemitente): void {
    if (camino.listo) guardarTraspaso(camino);
    for (const { nombre, parametros } of camino.paginas) {
      void pagina.navCtrl.push(nombre, parametros);
    }
  }
}
