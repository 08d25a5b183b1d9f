/** The incentive games: a bet on one of them is sold together with a chance, of which it is the second leg. */
import { Id } from '../../app/contex';
import type { Juego } from './juegos';
import { IncentivoDto } from './juegos-registros';

/** What sets an incentive game apart on the road that it shares with the others. */
export interface JuegoIncentivo extends Juego {
  /** The names under which its page hands its bet to the chance page. */
  bandera: 'isVireno' | 'esLumichance';
  registro: 'virenoDto' | 'lumichanceDto';
  /** Numbers of the server texts that the chance page shows of it. */
  textos: { cancelar: number; minimo: number; masCara: number; masBarata: number };
  /** The name under which the page that sells both legs takes this one's price. */
  precio: string;
}

export const VIRENO: JuegoIncentivo = {
  ruta: 'vireno',
  titulo: 'Vireno',
  modoInicial: true,
  campoNumeros: 'numerosApostados',
  importes: { valor: 2, valorPromocional: 2 },
  bandera: 'isVireno',
  registro: 'virenoDto',
  textos: { cancelar: 119, minimo: 125, masCara: 128, masBarata: 129 },
  resumen: 'ResumenVirenoPage',
  precio: 'valorMinVireno',
};

export const LUMICHANCE: JuegoIncentivo = {
  ruta: 'lumichance',
  titulo: 'LumiChance',
  campoNumeros: 'numerosApostados',
  importes: { valor: 1, valorPromocional: 2 },
  bandera: 'esLumichance',
  registro: 'lumichanceDto',
  textos: { minimo: 125, cancelar: 137, masBarata: 138, masCara: 139 },
  resumen: 'ResumenLumichancePage',
  precio: 'valorLumichance',
};

export const JUEGOS_INCENTIVO = [VIRENO, LUMICHANCE];

/** The incentive bet that goes with a chance. */
export interface Pierna {
  juego: JuegoIncentivo;
  /** Its `valor` is what was bet until the back end has told the price. */
  apuesta: Pick<IncentivoDto, 'loterias' | 'numerosApostados' | 'valor'>;
  /** The game's product. */
  codigoProducto: Id;
}
