/*
 * Describes the four name fields as data, so that a form can be built from one list.
 */
import { RegistroUsuario } from 'src/services/registro/registro-usuario';

export type Nombres = Pick<
  RegistroUsuario,
  'primerNombre' | 'segundoNombre' | 'primerApellido' | 'segundoApellido'
>;

interface CampoNombre {
  /**
   * Links the field to its property in `Nombres`, so a misspelled key doesn't compile.
   */
  clave: keyof Nombres;
  control: string;
  etiqueta: string;
  obligatorio: boolean;
  patron: string;
}

/**
 * Allows no spaces: "Peña" fits, "De la Peña" doesn't. An empty value fits too, so `obligatorio`
 * is needed as well.
 */
const UNA_PALABRA = '[a-zA-ZñÑáéíóúÁÉÍÓÚ]*';
export const CAMPOS_NOMBRE: CampoNombre[] = [
  {
    clave: 'primerNombre',
    control: 'txtPrimerNombre',
    etiqueta: 'Primer Nombre *',
    obligatorio: true,
    patron: '[a-zA-ZñÑ\\sáéíóúÁÉÍÓÚ]*',
  },
  {
    clave: 'segundoNombre',
    control: 'txtSegundoNombre',
    etiqueta: 'Segundo Nombre',
    obligatorio: false,
    patron: UNA_PALABRA,
  },
  {
    clave: 'primerApellido',
    control: 'txtPrimerApellido',
    etiqueta: 'Primer Apellido *',
    obligatorio: true,
    patron: UNA_PALABRA,
  },
  {
    clave: 'segundoApellido',
    control: 'txtSegundoApellido',
    etiqueta: 'Segundo Apellido',
    obligatorio: false,
    patron: UNA_PALABRA,
  },
];
