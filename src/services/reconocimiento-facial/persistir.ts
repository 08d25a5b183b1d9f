import { ParametrosBiometria } from 'src/services/common-vxclient';
import { GESTOS } from './gestos';

export interface DatosEnrolamiento {
  enrolamientoUsuario: { existeEnrolamiento: boolean; fotoEnrolamiento?: string | null };
}

/**
 * A giro that will get another beneficiary. The record has more fields than this type. The check passes all of
 * them on to the page `paginaIrFinal`.
 */
export interface CambioBeneficiario extends DatosEnrolamiento {
  paginaIrFinal: string;
}

/**
 * The state of a running face check. It contains photos and the keys of the face service, so pages
 * only pass it on as a parameter. Never store it.
 */
export interface Persistir {
  /** The requested pose, as a position in `GESTOS`. */
  posicionValidacionAplicar: number;
  /** The number of the current step, from 1. Each step ends with an accepted photo. */
  numeroValidacionActual: number;
  /**
   * The new photo must show the same person as this one. Null if there is no such photo, as in the first step
   * of a customer who isn't enrolled.
   */
  fotoComparacion: string | null;
  /** The poses after the first one, in random order, as positions in `GESTOS`. */
  numerosAleatorios: number[];
  parametrosIniciales: ParametrosBiometria;
  /** How many photos have already failed in this step. */
  contadorGestosFallidosTotal: number;
  /** How many poses the customer has been asked for. */
  cambioGesto: number;
  /** The first accepted photo. A new customer is enrolled with it. */
  primeraFoto?: string;
}

/**
 * The number of failed photos in each step. The session record (`contex`) keeps these numbers,
 * so a customer who leaves the check and returns gets no new tries.
 */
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

function funNumerosAletorios(): number[] {
  const quedan = GESTOS.map((_, i) => i).slice(1);
  return GESTOS.slice(1).map(() => quedan.splice(Math.floor(Math.random() * quedan.length), 1)[0]);
}

export const mensajeDe = ({ posicionValidacionAplicar }: Persistir): string =>
  GESTOS[posicionValidacionAplicar].textoPeticion;

/**
 * The width and the height of a photo. The back end sends them for a browser, whose camera is wider
 * than high, so a phone swaps them. A photo without a size would count as a failed one, so there
 * are default values.
 */
export function medidasDe(
  { parametrosIniciales }: Pick<Persistir, 'parametrosIniciales'>,
  enTelefono: boolean,
): [number, number] {
  const largo = Number(parametrosIniciales.biometriaFacialFotoWidth) || 640;
  const corto = Number(parametrosIniciales.biometriaFacialFotoHeigth) || 480;
  return enTelefono ? [corto, largo] : [largo, corto];
}

/** Returns the next try after a failed photo, or nothing if the customer has no tries left. */
export function repetir(persistir: Persistir): Persistir | undefined {
  const { contadorGestosFallidosTotal: fallidos, numeroValidacionActual: paso } = persistir;
  if (fallidos >= (paso === 1 ? 2 : 3)) return undefined;
  const otraVez = { ...persistir, contadorGestosFallidosTotal: fallidos + 1 };
  return paso > 1 && fallidos === 1 ? cambiarGesto(otraVez) : otraVez;
}

/** Returns the next step after an accepted photo. The next photo must show the same person as `foto`. */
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
