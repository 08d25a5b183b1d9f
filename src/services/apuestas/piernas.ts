/** The incentive games. A bet on one of them is always sold together with a Chance bet. */
import { Id } from 'src/nucleo/contex';
import { Fila } from 'src/services/recibo';
import type { Juego } from './juegos';
import { IncentivoDto } from './juegos-registros';

export interface JuegoIncentivo extends Juego {
  /** The name of the bet page. */
  pagina: string;
  /** The numbers of the configured texts that `ChancePage` shows for this game. */
  textos: { cancelar: number; minimo: number; masCara: number; masBarata: number };
  /** The numbers of the configured texts on the summary page, which sells both bets. */
  textosResumen: { exito: number; juego: number; chance: number; iva: number };
  describir: (apuesta: IncentivoDto) => Record<'resumen' | 'recibo', Fila[]>;
}

const COMUN = { campoNumeros: 'numerosApostados' } as const;
const nombres = ({ loterias }: IncentivoDto) => loterias.map(({ nombre }) => nombre);

export const VIRENO: JuegoIncentivo = {
  ...COMUN,
  ruta: 'vireno',
  titulo: 'Vireno',
  pagina: 'VirenoPage',
  modoInicial: true,
  importes: { valor: 2, valorPromocional: 2 },
  textos: { cancelar: 119, minimo: 125, masCara: 128, masBarata: 129 },
  resumen: 'ResumenVirenoPage',
  textosResumen: { exito: 116, juego: 117, chance: 110, iva: 149 },
  describir: (apuesta) => {
    const numeros = apuesta.numerosApostados.replaceAll('+', '-');
    return {
      resumen: [
        { etiqueta: 'LOTERÍAS', valor: nombres(apuesta) },
        { etiqueta: 'NÚMEROS APOSTADOS', valor: numeros },
      ],
      recibo: [
        { etiqueta: 'Vireno', valor: numeros },
        { etiqueta: 'Loterías', valor: nombres(apuesta).join(', ') },
      ],
    };
  },
};

export const LUMICHANCE: JuegoIncentivo = {
  ...COMUN,
  ruta: 'lumichance',
  titulo: 'LumiChance',
  pagina: 'LumichancePage',
  importes: { valor: 1, valorPromocional: 2 },
  textos: { minimo: 125, cancelar: 137, masBarata: 138, masCara: 139 },
  resumen: 'ResumenLumichancePage',
  textosResumen: { exito: 131, chance: 117, juego: 104, iva: 149 },
  describir: (apuesta) => {
    const { numero, serie } = separarSerie(apuesta.numerosApostados);
    return {
      resumen: [
        { etiqueta: 'LOTERÍA', valor: nombres(apuesta) },
        { etiqueta: 'MODO DE JUEGO', valor: apuesta.nombreModo },
        { etiqueta: 'NÚMERO APOSTADO', valor: numero },
        { etiqueta: 'NÚMERO DE SERIE', valor: serie },
      ],
      recibo: [
        { etiqueta: 'LumiChance', valor: numero },
        { etiqueta: 'Modo de juego', valor: apuesta.nombreModo },
        { etiqueta: 'Lotería', valor: nombres(apuesta).join(', ') },
        { etiqueta: 'Número serie', valor: serie },
      ],
    };
  },
};

export const JUEGOS_INCENTIVO = [VIRENO, LUMICHANCE];

/** A fifth character is the series. Without a series, the bet is valid for all of them: "0-9". */
function separarSerie(apostado: string): { numero: string; serie: string } {
  return apostado.length === 5
    ? { numero: apostado.slice(0, 4), serie: apostado.slice(4) }
    : { numero: apostado, serie: '0-9' };
}

/** The bet of an incentive game that is sold together with a Chance bet. */
export interface Pierna {
  juego: JuegoIncentivo;
  apuesta: IncentivoDto;
  /** The `codigoColaborador` of the incentive game's mode. */
  codigoProducto: Id;
}
