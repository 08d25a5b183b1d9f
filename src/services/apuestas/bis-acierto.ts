import { Injectable } from '@angular/core';

export interface LoteriaBA {
  id: string;
  nombre: string;
  icono: string;
  selectLoteria: boolean;
}

export interface ValorBA {
  id_valor: string;
  /** In pesos. */
  valor: string;
}

export interface CifrasBA {
  id_cifra: string;
  nombre: string;
  /** The number of digits. */
  valor: number;
  id_colaborador: string;
  listadoValoresApuesta: ValorBA[];
}

const cifras = (
  id_cifra: string,
  valor: number,
  valores: [id: string, valor: string][],
): CifrasBA => ({
  id_cifra,
  nombre: `${valor} cifras`,
  valor,
  id_colaborador: '1',
  listadoValoresApuesta: valores.map(([id_valor, valor]) => ({ id_valor, valor })),
});

/**
 * The lotteries and values of Bis Acierto. The game has no back end yet, so the app contains its
 * lists.
 */
@Injectable({ providedIn: 'root' })
export class BisAciertoProvider {
  /** Returns new records on each call, because the page marks the chosen lotteries in them. */
  funConsuParaColaborador(): { loteriasDisponibles: LoteriaBA[]; listadocifras: CifrasBA[] } {
    return {
      loteriasDisponibles: ['1', '2', '3', '4', '5', '6'].map((id) => ({
        id,
        nombre: `Loteria${id}`,
        icono: 'icono-loteria-qn.png',
        selectLoteria: false,
      })),
      listadocifras: [
        cifras('1', 3, [
          ['1', '5000'],
          ['2', '2000'],
        ]),
        cifras('2', 4, [
          ['3', '5500'],
          ['4', '2500'],
        ]),
      ],
    };
  }
}
