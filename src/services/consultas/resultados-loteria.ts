import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaPantalla } from 'src/services/respuesta-pantalla';

export interface RespuestaResultados extends RespuestaPantalla {
  listaResultadosLoteriasResponseDto?: ResultadosDia[];
}

export interface ResultadosDia {
  /** 0 is today, 1 Sunday, 7 Saturday. */
  dia: Id;
  /** Absent before the day's draws. */
  resultados?: { loteriaNom: string; resultado: string }[];
}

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

  funAbrirPantallaResultados(lugar: Lugar) {
    return this.http.post<RespuestaResultados>(
      '/api/resultados-loterias/abrir-pantalla-resultados',
      lugar,
    );
  }
}
