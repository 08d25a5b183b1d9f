export interface ReglasTexto {
  teclado: 'text' | 'tel' | 'email' | 'password';
  minimo?: number | null;
  /** Nothing can be typed past it. */
  maximo?: number;
  /** The user can type past it, and is told. */
  largoMaximo?: number | null;
  patron?: string;
  /** What the pattern refuses can be typed, and is told. */
  sinFiltro?: boolean;
  /** Told about a value that the pattern refuses. */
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
  /** Its value has its thousands grouped, as in "25.000". */
  moneda: { teclado: 'tel', patron: '^[0-9.]*$', conBorrar: true },
  email: {
    teclado: 'email',
    maximo: 70,
    /** The hyphens are escaped for browsers, which read a pattern more strictly than the form does. */
    patron:
      '^[a-zA-Z0-9_.%+\\-]+([.][a-zA-Z0-9_]+)*@[a-zA-Z0-9_.%+\\-]+([.][a-zA-Z0-9_]+)*[.][a-zA-Z]{2,}$',
    mensaje: 'La dirección de correo electrónico no tiene un formato válido.',
    conBorrar: true,
  },
} satisfies Record<string, ReglasTexto>;

export type ClaseTexto = keyof typeof CLASES_TEXTO;
