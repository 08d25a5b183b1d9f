import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';

/** The winning number and series of one lottery on one day. */
@Injectable({ providedIn: 'root' })
export class ResultadosLoteriaProvider {
  private readonly http = inject(HttpServiceProvider);

  funResultadoLoteria(solicitud: {
    colaboradorId: Id | undefined;
    codigoLoteriaColaborador: Id;
    /** "dd/MM/yyyy". */
    fechaSorteo: string | null;
  }) {
    return this.http.post<{
      nombre: string;
      fechaSorteo: string;
      numeroGanador: string;
      serie: string;
    }>('/api/chance/consulta-resultado-loteria', solicitud);
  }
}
