/** The chances on two lotteries: five numbers at a price that the back end names. */
import ajustes from 'ajustes';
import { Juego } from './juegos';

export interface JuegoDosLoterias extends Juego {
  /** How its page asks for the mode, and the number of the text that explains it. */
  modo: { titulo: string; etiqueta: string; ayuda?: number };
  /** The summary and the receipt name the mode. */
  muestraModo?: boolean;
  /** The number of the text that closes the summary. */
  recuerda: number;
  /** Stands at the foot of its page. */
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
