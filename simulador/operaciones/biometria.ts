/*
 * Answers the requests of the face-recognition screen and gives other operations a customer's
 * enrolment state. The enrolment request stores a photo on the customer, and `enrolamientoDe`
 * reads it back for later replies. The block flag travels the same way: one request writes it and
 * the opening request returns it.
 */
import type { Cliente } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, PeticionIlegible, texto } from '../peticion';
import { LLAVE } from '../rostro';

const PNG = 'data:image/png;base64,';
/** A single grey pixel: the photo of customers who are enrolled from the start. */
const FOTO_ANTERIOR = `${PNG}iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR42mOYCQAAmwCaAKYyOQAAAABJRU5ErkJggg==`;

/**
 * Someone who isn't enrolled gets null even if a photo is stored.
 */
export function enrolamientoDe({ enrolado, fotoEnrolada }: Cliente) {
  return {
    existeEnrolamiento: enrolado,
    fotoEnrolamiento: enrolado ? (fotoEnrolada ?? FOTO_ANTERIOR) : null,
  };
}

export const biometria: Operaciones = {
  '/api/general/abrir-pantalla-biometria-facial': (_peticion, mundo, cliente) => {
    mundo.fotoVista = undefined;
    return {
      accessKeyId: LLAVE,
      secretAccessKey: 'secreto-de-rostro',
      apiVersion: '2016-06-27',
      regionAmazon: 'demo',
      timeout: '15000',
      connectTimeout: '5000',
      bloqueoAccesoAmazon: cliente.bloqueoBiometria,
      biometriaFacialFotoWidth: '640',
      biometriaFacialFotoHeigth: '480',
      biometriaFacialFotoQuality: '85',
      biometriaFotoTemporizador: '3',
    };
  },

  '/api/general/realizar-enrolamiento': (peticion, _mundo, cliente) => {
    const foto = texto(peticion, 'fotoEnrolamiento');
    // Comes before both assignments, so a rejected photo leaves the customer's enrolment as it
    // was.
    if (!foto.startsWith(PNG)) throw new PeticionIlegible('The photo must be a PNG picture');
    cliente.enrolado = true;
    cliente.fotoEnrolada = foto;
    return {};
  },

  '/api/general/actualiza-control-amazon-rekognition': (peticion, _mundo, cliente) => {
    exigir(peticion, 'numeroIntentos');
    // Any text other than "S" removes the block.
    cliente.bloqueoBiometria = texto(peticion, 'bloqueoAccesoAmazon') === 'S';
    return {};
  },
};
