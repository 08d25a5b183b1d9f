/** The incentive games: a bet on one of them is sold together with a chance, of which it is the second leg. */
import { Id } from '../../app/contex';
import { IncentivoDto } from './juegos-registros';

/** What sets an incentive game apart on the road that it shares with the others. */
export interface JuegoIncentivo {
  /** The names under which its page hands its bet to the chance page. */
  bandera: 'isVireno' | 'esLumichance';
  registro: 'virenoDto' | 'lumichanceDto';
  /** Numbers of the server texts that the chance page shows of it. */
  textos: { cancelar: number; minimo: number; masCara: number; masBarata: number };
  /** The page that sells both legs, and the name under which it takes this one's price. */
  resumen: string;
  precio: string;
}

export const VIRENO: JuegoIncentivo = {
  bandera: 'isVireno',
  registro: 'virenoDto',
  textos: { cancelar: 119, minimo: 125, masCara: 128, masBarata: 129 },
  resumen: 'ResumenVirenoPage',
  precio: 'valorMinVireno',
};

export const LUMICHANCE: JuegoIncentivo = {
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
