import { Injectable } from '@angular/core';

export const PETICION_EN_CURSO = 'Realizando petición, por favor espera...';

export interface Indicador {
  texto: string;
}

/** The loading overlays asked for, latest on top; the app component draws the top one. */
@Injectable({ providedIn: 'root' })
export class Cargando {
  private readonly indicadores: Indicador[] = [];

  get visible(): Indicador | undefined {
    return this.indicadores.at(-1);
  }

  mostrar(texto: string): Indicador {
    const indicador = { texto };
    this.indicadores.push(indicador);
    return indicador;
  }

  ocultar(indicador: Indicador): void {
    const i = this.indicadores.indexOf(indicador);
    if (i >= 0) this.indicadores.splice(i, 1);
  }
}
