/*
 * Sends client errors to the back end under a short id made from the clock. Sending is not awaited
 * and its failure is swallowed, so reporting can't cause another rejection.
 */
import { inject, Injectable } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { FechasProvider, padLeft } from './fechas';
import { HttpServiceProvider } from './http-service';

const LARGO_MAXIMO = 4000;

@Injectable({ providedIn: 'root' })
export class TrazaErrorProvider {
  private readonly http = inject(HttpServiceProvider);

  /** Reports an error to the back end, and returns at once the id that the customer can mention to support. */
  funTrazaError(detalle: unknown): string {
    // Computed once, because a second call could fall in the next second and the customer's id
    // would not match the stored one.
    const identificador = this.identificadorDiaHoraActual();
    this.http
      .post('/api/general/registrar-error-traza-cliente', {
        errorTrazaCliente: (JSON.stringify(detalle) ?? '').slice(0, LARGO_MAXIMO),
        identificadorErrorTrazaCliente: identificador,
        numero: contex.numero,
      })
      .catch(() => undefined);
    return identificador;
  }

  /**
   * The padding gives each part two digits: 5, 9, 7 and 3 become "C05090703".
   */
  identificadorDiaHoraActual(): string {
    const partes = [
      FechasProvider.getDiaActual(),
      FechasProvider.getHoraActual(),
      FechasProvider.getMinutosActual(),
      FechasProvider.getSegundosActual(),
    ];
    return 'C' + partes.map((parte) => padLeft(parte, 2, '0')).join('');
  }
}
