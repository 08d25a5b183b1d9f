export interface TipoDocumento {
  id: number;
  /** The text code of the type, such as "CC". Some requests send this code, others the `id`. */
  codigo: string;
  nombre: string;
  /** Minimum and maximum number of characters of a document number. */
  minValue: number;
  maxValue: number;
}

/**
 * The order matters: some forms apply the limits of the last type to every document except the
 * passport.
 */
export const tiposDocumento: TipoDocumento[] = [
  { id: 2, codigo: 'TI', nombre: 'Tarjeta de identidad', minValue: 10, maxValue: 11 },
  { id: 5, codigo: 'PA', nombre: 'Pasaporte', minValue: 5, maxValue: 16 },
  { id: 3, codigo: 'CE', nombre: 'Cédula extranjera', minValue: 5, maxValue: 10 },
  { id: 4, codigo: 'CX', nombre: 'Cédula de extranjería', minValue: 5, maxValue: 10 },
  { id: 1, codigo: 'CC', nombre: 'Cédula de ciudadanía', minValue: 5, maxValue: 10 },
];

export function tipoDocumento(id: number): TipoDocumento | undefined {
  return tiposDocumento.find((tipo) => tipo.id === id);
}

export const generos = [
  { id: 1, nombre: 'Masculino' },
  { id: 2, nombre: 'Femenino' },
  { id: 3, nombre: 'Otro' },
];

/** `id` is the country's telephone code, `codigo` its three-digit ISO code. */
export const paises = [
  { id: 54, codigo: '032', nombre: 'ARGENTINA' },
  { id: 55, codigo: '076', nombre: 'BRASIL' },
  { id: 56, codigo: '152', nombre: 'CHILE' },
  { id: 57, codigo: '170', nombre: 'COLOMBIA' },
  { id: 593, codigo: '218', nombre: 'ECUADOR' },
  { id: 1, codigo: '840', nombre: 'ESTADOS UNIDOS' },
  { id: 34, codigo: '724', nombre: 'ESPAÑA' },
  { id: 39, codigo: '380', nombre: 'ITALIA' },
  { id: 52, codigo: '484', nombre: 'MÉXICO' },
  { id: 507, codigo: '591', nombre: 'PANAMÁ' },
  { id: 51, codigo: '604', nombre: 'PERÚ' },
  { id: 7, codigo: '643', nombre: 'RUSIA' },
  { id: 58, codigo: '862', nombre: 'VENEZUELA' },
];

export const tiposDireccion = [
  { id: 1, nombre: 'Calle' },
  { id: 2, nombre: 'Carrera' },
  { id: 3, nombre: 'Avenida' },
  { id: 4, nombre: 'Diagonal' },
  { id: 5, nombre: 'Transversal' },
  { id: 6, nombre: 'Vereda' },
];

export const actividadesEconomicas = [
  { codigo: '0010', descripcion: 'Asalariado' },
  { codigo: '0020', descripcion: 'Pensionado' },
  { codigo: '0081', descripcion: 'Estudiante' },
  { codigo: '0082', descripcion: 'Hogar' },
  { codigo: '4711', descripcion: 'Comerciante' },
  { codigo: '4921', descripcion: 'Transportador' },
  { codigo: '0111', descripcion: 'Agricultor' },
  { codigo: '7490', descripcion: 'Independiente' },
];

export const rangosSalariales = [
  { rangoSalariaId: 1, nombre: 'Menos de $1.000.000' },
  { rangoSalariaId: 2, nombre: 'De $1.000.000 a $2.000.000' },
  { rangoSalariaId: 3, nombre: 'De $2.000.000 a $5.000.000' },
  { rangoSalariaId: 4, nombre: 'Más de $5.000.000' },
];

/** Questions that find out whether the customer is a politically exposed person (PEP). */
export const preguntasPeps = [
  { codigoPropiedad: 'PEP1', etiquetaPropiedad: '¿Manejas recursos públicos?' },
  { codigoPropiedad: 'PEP2', etiquetaPropiedad: '¿Tienes algún grado de poder público?' },
  {
    codigoPropiedad: 'PEP3',
    etiquetaPropiedad: '¿Eres familiar de una persona públicamente expuesta?',
  },
];
