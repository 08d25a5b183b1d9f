/** The poses of a face check, and the rules that judge a photo by the answer of the face service. */

interface Rasgo {
  Value: boolean;
  /** In percent. */
  Confidence: number;
}

/**
 * A face, as the face service describes it. `BoundingBox` contains fractions of the photo's width
 * and height.
 */
export interface Cara {
  BoundingBox: { Top: number; Left: number; Width: number; Height: number };
  Smile: Rasgo;
  EyesOpen: Rasgo;
  MouthOpen: Rasgo;
  Eyeglasses: Rasgo;
  Sunglasses: Rasgo;
  /** In degrees. */
  Pose: { Pitch: number; Yaw: number };
}

/** The text that tells the customer what is wrong with a photo. Nothing if the photo is good. */
export type Reparo = string | undefined;

/** `enTelefono` matters for the profiles: `Yaw` has the opposite sign on a phone. */
type Regla = (cara: Cara, enTelefono: boolean) => Reparo;

const SEGURIDAD = 50;
const INCLINACION = 15;

function tiene(rasgo: Rasgo | undefined, valor: boolean): boolean {
  return rasgo?.Value === valor && rasgo.Confidence > SEGURIDAD;
}

const rasgo =
  (nombre: 'Smile' | 'EyesOpen' | 'MouthOpen', valor: boolean, reparo: string): Regla =>
  (cara) =>
    tiene(cara[nombre], valor) ? undefined : reparo;

const sonrisa = rasgo('Smile', true, 'Lo sentimos, no detectamos tu sonrisa.');
const sinSonrisa = rasgo('Smile', false, 'Lo sentimos, detectamos tu sonrisa.');
const ojosAbiertos = rasgo(
  'EyesOpen',
  true,
  'Lo sentimos, al parecer no abriste bien tus ojos. Inténtalo de nuevo',
);
const ojosCerrados = rasgo(
  'EyesOpen',
  false,
  'Lo sentimos, al parecer no cerraste tus ojos. Inténtalo de nuevo.',
);
const bocaAbierta = rasgo(
  'MouthOpen',
  true,
  'Lo sentimos, al parecer no abriste tu boca. Inténtalo de nuevo.',
);
const bocaCerrada = rasgo(
  'MouthOpen',
  false,
  'Lo sentimos, al parecer no cerraste tu boca. Inténtalo de nuevo.',
);

const haciaAbajo: Regla = ({ Pose }) =>
  Pose.Pitch <= -INCLINACION ? undefined : 'Lo sentimos, por favor gira tu cara hacia abajo.';
const haciaArriba: Regla = ({ Pose }) =>
  Pose.Pitch >= INCLINACION ? undefined : 'Lo sentimos, por favor gira tu cara hacia arriba.';
const perfilDerecho: Regla = ({ Pose }, enTelefono) =>
  (enTelefono ? Pose.Yaw : -Pose.Yaw) >= INCLINACION
    ? undefined
    : 'Lo sentimos, por favor gira tu cara hacia la derecha.';
const perfilIzquierdo: Regla = ({ Pose }, enTelefono) =>
  (enTelefono ? -Pose.Yaw : Pose.Yaw) >= INCLINACION
    ? undefined
    : 'Lo sentimos, por favor gira tu cara hacia la izquierda.';

const centrado: Regla = ({ Pose: { Pitch, Yaw } }) => {
  if (Pitch < -33 || Pitch > 30) return 'Lo sentimos, al parecer inclinaste tu cara.';
  if (Yaw < -60 || Yaw > 60) return 'Lo sentimos, al parecer giraste tu cara.';
  return undefined;
};

/** The rules of each pose, by the number of the pose. The checks only use the numbers in `GESTOS`. */
const VALIDACIONES: Record<number, Regla[]> = {
  1: [ojosAbiertos, bocaCerrada, centrado],
  2: [sonrisa, centrado],
  3: [sinSonrisa, centrado],
  4: [ojosAbiertos],
  5: [ojosCerrados],
  6: [haciaAbajo],
  7: [haciaArriba],
  8: [perfilDerecho],
  9: [perfilIzquierdo],
  10: [ojosCerrados, bocaCerrada, centrado],
  11: [ojosCerrados, bocaAbierta, centrado],
  12: [ojosAbiertos, bocaAbierta, centrado],
  13: [ojosAbiertos, bocaCerrada, centrado],
  14: [ojosCerrados, sinSonrisa, centrado],
  15: [ojosCerrados, sonrisa, centrado],
};

/**
 * The poses that a check can ask for. The first step always uses the first pose, even if the photo must be
 * repeated. Later steps use the others in random order.
 */
export const GESTOS: readonly { validacion: number; textoPeticion: string }[] = [
  {
    validacion: 1,
    textoPeticion:
      'Por favor mira de frente a la cámara, mantén los ojos abiertos y la boca cerrada.',
  },
  { validacion: 2, textoPeticion: 'Por favor, mira de frente la cámara y sonríe.' },
  {
    validacion: 3,
    textoPeticion: 'Por favor, mira de frente la cámara sin fruncir el ceño y no sonríe.',
  },
  { validacion: 4, textoPeticion: 'Por favor abre bien tus ojos.' },
  { validacion: 6, textoPeticion: 'Por favor inclina tu cara hacia abajo.' },
  { validacion: 7, textoPeticion: 'Por favor inclina tu cara hacia arriba.' },
  {
    validacion: 12,
    textoPeticion:
      'Por favor mira de frente a la cámara, mantén los ojos abiertos y la boca abierta.',
  },
  {
    validacion: 13,
    textoPeticion:
      'Por favor mira de frente a la cámara, mantén los ojos abiertos y la boca cerrada.',
  },
];

/**
 * Returns what is wrong with a photo. A good photo shows one whole face, without glasses, near enough and
 * in the requested pose.
 */
export function juzgarFoto(caras: Cara[], validacion: number, enTelefono: boolean): Reparo {
  const [cara, otra] = caras;
  if (!cara)
    return 'Reconocimiento facial no admitido debido a que no hay una cara presente en ella.';
  if (otra) return 'Se ha detectado más de una cara. Por favor intenta de nuevo';
  if (tiene(cara.Eyeglasses, true) || tiene(cara.Sunglasses, true)) {
    return 'Se detectaron gafas en el reconocimiento facial. Favor retíratelas para continuar.';
  }
  const { Top, Left, Width, Height } = cara.BoundingBox;
  if (Top < 0 || Left < 0 || Top + Height > 1 || Left + Width > 1) {
    return 'Tu cara no está hacia el centro. Por favor intenta acercarte a la cámara y procura mantener tu rostro centrado.';
  }
  if (Height < (enTelefono ? 0.3 : 0.4)) {
    return 'Estas muy lejos de la cámara. Por favor acercarte más y procura mantener tu cara hacia el centro.';
  }
  for (const regla of VALIDACIONES[validacion]) {
    const reparo = regla(cara, enTelefono);
    if (reparo) return reparo;
  }
  return undefined;
}
