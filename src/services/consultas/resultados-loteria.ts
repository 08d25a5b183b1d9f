import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaPantalla } from 'src/services/respuesta-pantalla';

export interface RespuestaResultados extends RespuestaPantalla {
  listaResultadosLoteriasResponseDto?: ResultadosDia[];
}

export interface ResultadosDia {
  /** 0 is today, 1 is Sunday and 7 is Saturday. */
  dia: Id;
  /** Missing or empty if the back end has no results for this day. */
  resultados?: { loteriaNom: string; resultado: string }[];
}

@Injectable({ providedIn: 'root' })
export class ResultadosLoteriaProvider {
  private readonly http = inject(HttpServiceProvider);

  funResultadoLoteria(solicitud: {
    colaboradorId: Id | undefined;
    codigoLoteriaColaborador: Id;
    /** In the form "dd/MM/yyyy". */
    fechaSorteo: string | null;
  }) {
    return this.http.post<{
      nombre: string;
      fechaSorteo: string;
      numeroGanador: string;
      serie: string;
    }>('/api/chance/consulta-resultado-loteria', solicitud);
  }

  funAbrirPantallaResultados(lugar: Lugar) {
    return this.http.post<RespuestaResultados>(
      '/api/resultados-loterias/abrir-pantalla-resultados',
      lugar,
    );
  }
}
