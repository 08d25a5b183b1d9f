import { DetalleProducto, ModoJuego } from 'src/services/apuestas/juegos-registros';

export interface Serie {
  nombre: string;
}

export const SERIES: Serie[] = Array.from({ length: 10 }, (_, i) => ({ nombre: String(i) }));

/** Lists of mode codes, separated by commas. */
export interface CodigosModos {
  /** The modes without a series. */
  sinSerie: string;
  /**
   * The modes in which the last digit of the bet is the series, so the number itself is one digit shorter.
   */
  conSerie: string;
}

export interface ReglasModo {
  minimo: number;
  maximo: number;
  llevaSerie: boolean;
}

export function reglasDeModo(
  { sinSerie, conSerie }: CodigosModos,
  { codigoColaborador }: Pick<ModoJuego, 'codigoColaborador'>,
  { minCifra, maxCifra }: Pick<DetalleProducto, 'minCifra' | 'maxCifra'>,
): ReglasModo {
  const esta = (codigos: string) =>
    codigos.split(',').some((codigo) => codigo.trim() === String(codigoColaborador));
  const menos = esta(conSerie) ? 1 : 0;
  return { minimo: minCifra - menos, maximo: maxCifra - menos, llevaSerie: !esta(sinSerie) };
}
