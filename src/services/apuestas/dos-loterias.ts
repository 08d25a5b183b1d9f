/** Games with five numbers on two lotteries, at a price that the back end sets. */
import ajustes from 'ajustes';
import { Juego } from './juegos';

export interface JuegoDosLoterias extends Juego {
  /**
   * The heading and label of the field for the mode. `ayuda` is the number of the configured text
   * that explains it.
   */
  modo: { titulo: string; etiqueta: string; ayuda?: number };
  muestraModo?: boolean;
  /** The number of the configured text at the end of the summary. */
  recuerda: number;
  /** The address of a picture at the bottom of the bet page. */
  imagen?: string;
}

const COMUN = {
  soloTelefono: true,
  campoNumeros: 'numerosApostados',
  importes: { valorUnitario: 1, valor: 2, valorPromocional: 2 },
} as const;

export const FORTUNO: JuegoDosLoterias = {
  ...COMUN,
  ruta: 'chance-fortuno',
  titulo: 'Chance Fortuno',
  modoInicial: true,
  modo: { titulo: 'Seleccione el modo de juego', etiqueta: 'Seleccione modo de juego *' },
  resumen: 'ResumenChanceFortunoPage',
  muestraModo: true,
  recuerda: 94,
};

export const BINA: JuegoDosLoterias = {
  ...COMUN,
  ruta: 'chance-bina',
  titulo: 'Bina Chance',
  modo: { titulo: 'Cifras', etiqueta: 'Seleccione cantidad de cifras *', ayuda: 86 },
  resumen: 'ResumenChanceBinaPage',
  recuerda: 92,
  imagen: ajustes.AVISO_APUESTA_URL,
};
