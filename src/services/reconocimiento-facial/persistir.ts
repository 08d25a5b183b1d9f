/** How a face check goes on from one photo to the next. */
import { ParametrosBiometria } from 'src/services/common-vxclient';
import { GESTOS } from './gestos';

/** Who the back end knows by face. */
export interface DatosEnrolamiento {
  enrolamientoUsuario: { existeEnrolamiento: boolean; fotoEnrolamiento?: string | null };
}

/** A giro that is to get another beneficiary: the check hands the rest of it on as it came. */
export interface CambioBeneficiario extends DatosEnrolamiento {
  /** Opens at the end of the check. */
  paginaIrFinal: string;
}

/**
 * A running check. It holds photos and the keys of the face service, so it lives in
 * navigation parameters alone and is never saved.
 */
export interface Persistir {
  /** The pose to ask for: its place among the poses. */
  posicionValidacionAplicar: number;
  /** The step, from 1; each ends with an accepted photo. */
  numeroValidacionActual: number;
  /** Who must be in the photo; nobody yet when a new customer takes the first one. */
  fotoComparacion: string | null;
  /** The order in which the later steps ask for their poses. */
  numerosAleatorios: number[];
  parametrosIniciales: ParametrosBiometria;
  /** The photos of this step that failed before the present one. */
  contadorGestosFallidosTotal: number;
  /** The poses asked for so far. */
  cambioGesto: number;
  /** What a first enrolment registers. */
  primeraFoto?: string;
}

/** How many photos have failed in a step that the customer has left. */
type Fallidas = Record<number, number>;

export function empezar(
  parametrosIniciales: ParametrosBiometria,
  { enrolamientoUsuario }: DatosEnrolamiento,
  fallidas: Fallidas = {},
): Persistir {
  const { existeEnrolamiento, fotoEnrolamiento } = enrolamientoUsuario;
  return {
    posicionValidacionAplicar: 0,
    numeroValidacionActual: 1,
    fotoComparacion: (existeEnrolamiento && fotoEnrolamiento) || null,
    numerosAleatorios: funNumerosAletorios(),
    parametrosIniciales,
    contadorGestosFallidosTotal: fallidas[1] ?? 0,
    cambioGesto: 1,
  };
}

/** All poses but the first one, in a random order. */
function funNumerosAletorios(): number[] {
  const quedan = GESTOS.map((_, i) => i).slice(1);
  return GESTOS.slice(1).map(() => quedan.splice(Math.floor(Math.random() * quedan.length), 1)[0]);
}

export const mensajeDe = ({ posicionValidacionAplicar }: Persistir): string =>
  GESTOS[posicionValidacionAplicar].textoPeticion;

/**
 * The width and the height of a photo. The back end gives them as a browser's camera lies; a phone
 * stands upright. A photo without a size would count as a failed one.
 */
export function medidasDe(
  { parametrosIniciales }: Pick<Persistir, 'parametrosIniciales'>,
  enTelefono: boolean,
): [number, number] {
  const largo = Number(parametrosIniciales.biometriaFacialFotoWidth) || 640;
  const corto = Number(parametrosIniciales.biometriaFacialFotoHeigth) || 480;
  return enTelefono ? [corto, largo] : [largo, corto];
}

/** After a failed photo: the next try, or nothing when there are none left. */
export function repetir(persistir: Persistir): Persistir | undefined {
  const { contadorGestosFallidosTotal: fallidos, numeroValidacionActual: paso } = persistir;
  if (fallidos >= (paso === 1 ? 2 : 3)) return undefined;
  const otraVez = { ...persistir, contadorGestosFallidosTotal: fallidos + 1 };
  return paso > 1 && fallidos === 1 ? cambiarGesto(otraVez) : otraVez;
}

/** After an accepted photo, in which the next one must find the same person. */
export function continuar(persistir: Persistir, foto: string, fallidas: Fallidas = {}): Persistir {
  const numeroValidacionActual = persistir.numeroValidacionActual + 1;
  return cambiarGesto({
    ...persistir,
    numeroValidacionActual,
    fotoComparacion: foto,
    primeraFoto: persistir.primeraFoto ?? foto,
    contadorGestosFallidosTotal: fallidas[numeroValidacionActual] ?? 0,
  });
}

function cambiarGesto(persistir: Persistir): Persistir {
  const { cambioGesto, numerosAleatorios } = persistir;
  return {
    ...persistir,
    cambioGesto: cambioGesto + 1,
    posicionValidacionAplicar: numerosAleatorios[cambioGesto],
  };
}
