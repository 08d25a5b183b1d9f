/**
 * The simulated cloud service for face checks. It ignores the content of the photos. Instead,
 * `mundo.fotos` lists what the next photos show, with the names in `FOTOS`. When this list is empty,
 * the service alternates between "bien" and "otro gesto", so a second attempt always passes.
 */
import type { IncomingMessage } from 'node:http';
import type { Mundo } from './mundo';
import { comoRegistro, lista, numero, PeticionIlegible, registro, texto } from './peticion';

export const LLAVE = 'LLAVE-DE-ROSTRO';
/** Only the format of the header is checked, not the signature itself. */
const FIRMA = new RegExp(
  `^AWS4-HMAC-SHA256 Credential=${LLAVE}/\\d{8}/demo/rekognition/aws4_request, .*Signature=`,
);

/** The service rejects a signature whose time is more than five minutes away from its own clock. */
const VIGENCIA = 5 * 60_000;

const seguro = (Value: boolean) => ({ Value, Confidence: 99 });

const FRENTE = {
  BoundingBox: { Top: 0.2, Left: 0.25, Width: 0.45, Height: 0.55 },
  Smile: seguro(false),
  EyesOpen: seguro(true),
  MouthOpen: seguro(false),
  Eyeglasses: seguro(false),
  Sunglasses: seguro(false),
  Pose: { Pitch: -16, Yaw: 0 },
};
/** The same person in another pose. Every pose that the app requests matches `FRENTE` or `OTRO_GESTO`. */
const OTRO_GESTO = {
  ...FRENTE,
  Smile: seguro(true),
  MouthOpen: seguro(true),
  Pose: { Pitch: 16, Yaw: 0 },
};

export const FOTOS = {
  bien: [FRENTE],
  'otro gesto': [OTRO_GESTO],
  'ojos cerrados': [{ ...FRENTE, EyesOpen: seguro(false) }],
  'boca abierta': [{ ...FRENTE, MouthOpen: seguro(true) }],
  'de lado': [{ ...FRENTE, Pose: { Pitch: 0, Yaw: 75 } }],
  'sin rostro': [],
  /** The same pose as in "bien", but another person's face. */
  'otra persona': [FRENTE],
  /** The service answers with an error 503. */
  caido: undefined,
};
export type Foto = keyof typeof FOTOS;

export function leerFotos(datos: unknown): Foto[] {
  return lista(datos, 'fotos').map((foto) => {
    if (!(String(foto) in FOTOS)) throw new PeticionIlegible(`Photos are ${Object.keys(FOTOS)}`);
    return foto as Foto;
  });
}

interface Respuesta {
  estado: number;
  cuerpo: unknown;
}

export function mirarRostro(req: IncomingMessage, cuerpo: string, mundo: Mundo): Respuesta {
  const { authorization = '', 'x-amz-date': fecha, 'x-amz-target': operacion } = req.headers;
  if (!FIRMA.test(authorization)) {
    return { estado: 403, cuerpo: { __type: 'UnrecognizedClientException' } };
  }
  const edad = Date.now() - instanteDe(String(fecha));
  if (Math.abs(edad) > VIGENCIA) {
    const message = `Signature ${edad > 0 ? 'expired' : 'not yet current'}: ${fecha}`;
    return { estado: 403, cuerpo: { __type: 'InvalidSignatureException', message } };
  }
  const peticion = comoRegistro(JSON.parse(cuerpo));
  if (operacion === 'RekognitionService.DetectFaces') {
    exigirPng(peticion, 'Image');
    return detectar(mundo);
  }
  if (operacion === 'RekognitionService.CompareFaces') {
    exigirPng(peticion, 'SourceImage');
    exigirPng(peticion, 'TargetImage');
    // Even two different people are 70 % similar, so the app must require more.
    const Similarity = mundo.fotoVista === 'otra persona' ? 70 : 99;
    const iguales = Similarity >= numero(peticion, 'SimilarityThreshold');
    return { estado: 200, cuerpo: { FaceMatches: iguales ? [{ Similarity }] : [] } };
  }
  throw new PeticionIlegible(`The face service has no ${operacion}`);
}

/** Reads a time such as "20260102T030405Z", a format that `Date.parse` doesn't accept. */
function instanteDe(fecha: string): number {
  return Date.parse(fecha.replace(/(....)(..)(..T..)(..)/, '$1-$2-$3:$4:'));
}

function detectar(mundo: Mundo): Respuesta {
  mundo.fotoVista = mundo.fotos.shift() ?? (mundo.fotoVista === 'bien' ? 'otro gesto' : 'bien');
  const caras = FOTOS[mundo.fotoVista];
  return caras
    ? { estado: 200, cuerpo: { FaceDetails: caras } }
    : { estado: 503, cuerpo: { __type: 'ServiceUnavailableException' } };
}

function exigirPng(peticion: unknown, campo: string): string {
  const foto = texto(registro(peticion, campo), 'Bytes');
  if (!foto.startsWith('iVBORw0KGgo')) throw new PeticionIlegible(`"${campo}" is no PNG picture`);
  return foto;
}
