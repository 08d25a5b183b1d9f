export interface ReglasTexto {
  teclado: 'text' | 'tel' | 'email' | 'password';
  minimo?: number | null;
  /** The field takes no more characters than this. */
  maximo?: number;
  /** The customer can type more characters than this, but then an error appears. */
  largoMaximo?: number | null;
  patron?: string;
  /** The customer can type characters that the pattern doesn't allow, but then an error appears. */
  sinFiltro?: boolean;
  /**
   * The message for a value that doesn't match the pattern. Most fields also show it if the value is too
   * long.
   */
  mensaje?: string;
  conBorrar?: boolean;
}

const SOLO_DIGITOS = '^[0-9]*$';

export const CLASES_TEXTO = {
  texto: { teclado: 'text' },
  nombre: {
    teclado: 'text',
    maximo: 40,
    mensaje: 'Este campo solo permite el ingreso de letras.',
    conBorrar: true,
  },
  numero: {
    teclado: 'tel',
    patron: SOLO_DIGITOS,
    mensaje: 'Éste campo solo permite el ingreso de números',
  },
  celular: { teclado: 'tel', minimo: 10, maximo: 10, patron: SOLO_DIGITOS },
  /** The value has thousands separators, as in "25.000". */
  moneda: { teclado: 'tel', patron: '^[0-9.]*$', conBorrar: true },
  email: {
    teclado: 'email',
    maximo: 70,
    /** The hyphens are escaped because browsers read `pattern` more strictly than Angular does. */
    patron:
      '^[a-zA-Z0-9_.%+\\-]+([.][a-zA-Z0-9_]+)*@[a-zA-Z0-9_.%+\\-]+([.][a-zA-Z0-9_]+)*[.][a-zA-Z]{2,}$',
    mensaje: 'La dirección de correo electrónico no tiene un formato válido.',
    conBorrar: true,
  },
} satisfies Record<string, ReglasTexto>;

export type ClaseTexto = keyof typeof CLASES_TEXTO;
